import { useState } from 'react';
import { Box } from '../../../app/components/basics/Box';
import { RoundButton } from '../../../app/components/basics/RoundButton';
import { SText } from '../../../app/components/basics/SText';
import { Sample } from './Sample';

const onRed = ['white', 'white-outline', 'stretch white semibold light-shadow'];
const types = [
  '',
  'semibold',
  'stretch',
  'left',
  'outline',
  'outline-pink',
  'outline-orange',
  'outline-gray',
  'outline-dash',
  'outline-orange orange-secondary',
  'outline-pink pink-secondary',
  'small',
  'xsmall',
  'verysmall',
  'big-text',
  'facebook',
  'shadow',
  'outline disabled',
];

export function Buttons() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  return (
    <>
      <SText role="status">{`Presses: ${presses}`}</SText>
      {types.map((name) => (
        <Sample key={name} name={name || '(no type)'}>
          <RoundButton types={`${name} pb0`} text="Publicar regalo" onPress={press} />
        </Sample>
      ))}
      <Box types="red pa-spacing">
        {onRed.map((name) => (
          <RoundButton key={name} types={name} text={name} onPress={press} />
        ))}
      </Box>
      <RoundButton text="Con iconos" leftIcon="gift" rightIcon="chevron-right" onPress={press} />
      <RoundButton types="bigIcon" text="Icono grande" leftIcon="wish" onPress={press} />
      <RoundButton text="Desactivado" disabled onPress={press} />
      <RoundButton text="Enviando la solicitud" busy onPress={press} />
      <RoundButton
        types="stretch"
        text="Un texto demasiado largo para caber en la pantalla de un teléfono"
        leftIcon="gift"
        onPress={press}
      />
    </>
  );
}
