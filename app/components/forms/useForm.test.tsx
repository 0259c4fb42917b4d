import { fireEvent, render, screen } from '@testing-library/react-native';
import { passwordRule, requiredRule } from '../../core/validation';
import { LinkButton } from '../basics/LinkButton';
import { Input } from './Input';
import { useForm } from './useForm';

const missing = 'Este campo es necesario.';
const tooShort = 'Debe tener al menos 6 caracteres.';

const rules = { name: [requiredRule], password: [requiredRule, passwordRule] };

function Form({ onSend }: { onSend: () => void }) {
  const { field, submit } = useForm(rules, onSend, { name: 'Ana' });
  return (
    <>
      <Input label="Nombre" {...field('name')} />
      <Input label="Contraseña" {...field('password')} />
      <LinkButton text="Enviar" onPress={submit} />
    </>
  );
}
function open() {
  const send = jest.fn();
  render(<Form onSend={send} />);
  return send;
}
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

test('a field says what is wrong with it once it was left', () => {
  open();
  type('Nombre', '');
  expect(screen.queryByText(missing)).toBeNull();
  fireEvent(screen.getByLabelText('Nombre'), 'blur');
  expect(screen.getAllByText(missing)).toHaveLength(1);
});

test('a form goes out once all of it is right, also with the return key of its last field', () => {
  const send = open();
  fireEvent.press(screen.getByText('Enviar'));
  screen.getByText(missing);
  type('Contraseña', 'corta');
  screen.getByText(tooShort);
  fireEvent(screen.getByLabelText('Contraseña'), 'submitEditing');
  expect(send).not.toHaveBeenCalled();

  type('Contraseña', 'secreta1');
  fireEvent(screen.getByLabelText('Nombre'), 'submitEditing');
  expect(send).not.toHaveBeenCalled();
  fireEvent(screen.getByLabelText('Contraseña'), 'submitEditing');
  expect(send.mock.calls).toEqual([[{ name: 'Ana', password: 'secreta1' }]]);
});
