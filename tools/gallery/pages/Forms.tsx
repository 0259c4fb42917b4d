/*
 * Shows the text inputs, search bars, check boxes, text areas and radio buttons in their variants.
 * Most of the underlined inputs have fixed values, while the rest share three pieces of state in
 * Forms: typing in either search bar or in the first text area changes all three, the first two
 * check boxes mirror each other, and both radio groups follow the same choice.
 */
import { useState } from 'react';
import { Box } from '../../../app/components/basics/Box';
import { GradientInputBar } from '../../../app/components/forms/GradientInputBar';
import { Input } from '../../../app/components/forms/Input';
import { InputBar } from '../../../app/components/forms/InputBar';
import { InputCheckBox } from '../../../app/components/forms/InputCheckBox';
import { InputPassword } from '../../../app/components/forms/InputPassword';
import { TextArea } from '../../../app/components/forms/TextArea';
import { FormComment } from '../../../app/unused/FormComment';
import { RadioButton } from '../../../app/unused/RadioButton';
import { Sample } from './Sample';

/**
 * The const assertion keeps each id as a literal, 'private' or 'public', so that the options agree
 * with the type of the access state. As plain strings they would be too wide for it.
 */
const options = [
  { id: 'private', label: 'Privado', helper: 'Sólo entra a quien invites.' },
  { id: 'public', label: 'Público', helper: 'Cualquiera puede unirse y ver sus regalos.' },
] as const;

export function Forms() {
  // Also drives the counter under the text area: "hola" has length 4, so the helper says 316
  // letters are left. The length counts UTF-16 units, so a simple emoji takes two. The 320 there
  // has to match maxLength.
  const [text, setText] = useState('');
  // The "Sí" box shows this value and the "No" box its opposite; both toggle it, so exactly one of
  // the two is checked.
  const [isOn, setOn] = useState(true);
  // The second radio group reads this too but is disabled and has no onChange, so it just follows
  // the first.
  const [access, setAccess] = useState<'private' | 'public'>('public');
  // Props spread into both search bars. The icon depends on the text: a magnifier while it is
  // empty, a delete sign once there is something to clear. The const assertion keeps the icon
  // names as literals instead of widening them to string.
  const search = {
    icon: text ? 'delete' : 'magnifier',
    value: text,
    onChangeText: setText,
    // With the magnifier showing, the text is already empty, so a press then changes nothing.
    onPressIcon: () => setText(''),
  } as const;
  return (
    <>
      <Input types="underlined" label="Nombre" value="Ana" helper="Como te llaman tus amigos" />
      <Input types="underlined" label="Correo" placeholder="tu@correo.es" />
      <Input types="underlined" label="Correo" value="ana@" error="El correo no es válido" />
      <InputPassword types="underlined" label="Contraseña" value="secreta" />
      <Input
        types="underlined"
        label="Sobre ti (crece con el texto)"
        multiline
        value="Me gusta arreglar bicicletas, y regalo las que ya no uso."
        withoutError
      />
      <Input types="underlined right" label="underlined right" value="28013" withoutError />
      <Box types="mh-minus-spacing">
        <InputBar label="Buscar" {...search} iconSize={text ? 22 : 27} />
        <GradientInputBar label="¿Qué necesitas?" {...search} />
      </Box>
      <Sample name="InputCheckBox: checked, not, disabled, size={40}">
        <Box types="row-top" style={{ gap: 20 }}>
          <InputCheckBox aria-label="Sí" checked={isOn} onChange={() => setOn(!isOn)} />
          <InputCheckBox aria-label="No" checked={!isOn} onChange={() => setOn(!isOn)} />
          <InputCheckBox aria-label="Fijo" checked disabled />
          <InputCheckBox aria-label="Grande" checked size={40} />
        </Box>
      </Sample>
      <TextArea
        placeholder="Cuéntale por qué lo necesitas"
        helper={`Quedan ${320 - text.length} letras`}
        innerHelper
        maxLength={320}
        value={text}
        onChangeText={setText}
      />
      <TextArea placeholder="Motivo" error="Escribe un motivo" textAreaStyle={{ height: 50 }} />
      <FormComment text="Tu dirección exacta nunca se mostrará a nadie." />
      <RadioButton
        label="Acceso al grupo"
        options={options}
        value={access}
        onChange={setAccess}
        withCollapsibleHelpers
      />
      <RadioButton label="Acceso al grupo" options={options} value={access} disabled />
    </>
  );
}
