import { useState } from 'react';
import { Box } from '../../../app/components/basics/Box';
import { ListItem } from '../../../app/components/lists/ListItem';
import { ListItemSelector } from '../../../app/components/lists/ListItemSelector';
import { ListItemSeparator } from '../../../app/components/lists/ListItemSeparator';
import { ListItemV2 } from '../../../app/components/lists/ListItemV2';
import { ListSectionHeader } from '../../../app/components/lists/ListSectionHeader';
import type { ProductSummary } from '../../../app/core/records';
import { ListProducts } from '../../../app/unused/ListProducts';
import { feed } from './samples';

const nothing = () => {};
const long = 'Una mesa de comedor extensible con seis sillas tapizadas';

export function Rows() {
  const [isOn, setOn] = useState(true);
  const [name, setName] = useState('Lucía');
  const toggle = () => setOn(!isOn);
  return (
    <Box types="mh-minus-spacing">
      <ListSectionHeader title="Datos personales" uppercase />
      <ListItem title="Nombre" inputData={{ value: name, onValueChange: setName }} />
      <ListItemSeparator />
      <ListItem title="Dirección" text="Calle Mayor, 1, Madrid, España" onPress={nothing} />
      <ListItemSeparator />
      <ListItem title="Descripción corta" text={long} onPress={nothing} />
      <ListItemSeparator />
      <ListItem title="Un título que no cabe entero en la fila" text={long} />
      <ListItemSeparator />
      <ListItem title="Correo" placeholder="Sin correo" onPress={nothing} />
      <ListItemSeparator />
      <ListItem title="Avisos" icon="bell" switchData={{ value: isOn, onValueChange: setOn }} />
      <ListItemSeparator />
      <ListItem title="Mi frase" multiline text={`${long}. ${long}`} />
      <ListSectionHeader title="ListItemV2" />
      <Box types="pt-spacing">
        <ListItemV2 title="Nombre del regalo" onPress={nothing} />
        <ListItemV2 title="Nombre" text={long} icon="gift" onPress={nothing} />
        <ListItemV2 title={long} checkbox checked={isOn} onPressCheckbox={toggle} />
        <ListItemV2 title="Sin estrenar" checkbox disabled onPressCheckbox={toggle} />
        <ListItemV2
          title="Para mis grupos"
          checkbox
          checked
          onPress={nothing}
          hideActionMark
          rightIcon="edit"
          rightIconLabel="Elegir"
          onPressRightIcon={nothing}
        />
      </Box>
      <ListItemSelector title="Nuevo" icon="condition-new" isSelected={isOn} onPress={toggle} />
      <ListItemSelector title="Bueno" icon="condition-good" isSelected={!isOn} onPress={toggle} />
      <ListProducts<ProductSummary>
        title="Más regalos de Lucía"
        products={feed.slice(0, 9)}
        onPress={nothing}
        onPressAll={nothing}
      />
      <ListProducts products={[]} onPress={nothing} placeholder="Publicar un regalo" />
    </Box>
  );
}
