import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Colors } from '../../theme/colors';
import { Input } from './Input';
import { InputCheckBox } from './InputCheckBox';
import { InputEmail } from './InputEmail';
import { InputPassword } from './InputPassword';
import { TextArea } from './TextArea';

test.each([
  [{}, 'Tu nombre', Colors.darkgray],
  [{ error: true }, 'Tu nombre', Colors.red],
  [{ error: 'Falta' }, 'Falta', Colors.red],
  [{ withoutError: true, error: 'Falta' }, undefined, undefined],
])('under a field with %j stands "%s"', (props, text, color) => {
  render(<Input label="Nombre" helper="Tu nombre" {...props} />);
  const line = text && screen.getByText(text);
  expect(line && StyleSheet.flatten(line.props.style).color).toBe(color);
  expect(screen.queryAllByText(/Tu nombre|Falta/)).toHaveLength(text ? 1 : 0);
});

test('the blank that keyboards put behind an e-mail address is left out', () => {
  const onChangeText = jest.fn();
  render(<InputEmail label="Email" onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByLabelText('Email'), 'ana@yorbel.test ');
  expect(onChangeText).toHaveBeenCalledWith('ana@yorbel.test');
});

test('a password shows while its eye is open', () => {
  render(<InputPassword label="Contraseña" value="secreta" />);
  const isHidden = () => screen.getByDisplayValue('secreta').props.secureTextEntry;
  expect(isHidden()).toBe(true);
  fireEvent.press(screen.getByLabelText('Mostrar la contraseña'));
  expect(isHidden()).toBe(false);
});

test.each([
  [{ error: true }, 'Máximo 320', Colors.darkgray],
  [{ error: 'Demasiado corto' }, 'Demasiado corto', Colors.red],
])('under a text area with %j stands "%s"', (props, text, color) => {
  render(<TextArea helper="Máximo 320" {...props} />);
  expect(StyleSheet.flatten(screen.getByText(text).props.style).color).toBe(color);
});

test('a box that is switched off takes no tick', () => {
  const onChange = jest.fn();
  const box = (disabled: boolean) => (
    <InputCheckBox aria-label="Acepto" checked disabled={disabled} onChange={onChange} />
  );
  render(box(true));
  fireEvent.press(screen.getByRole('checkbox'));
  expect(onChange).not.toHaveBeenCalled();
  screen.rerender(box(false));
  fireEvent.press(screen.getByRole('checkbox', { checked: true }));
  expect(onChange).toHaveBeenCalledTimes(1);
});
