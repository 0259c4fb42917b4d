import { useState } from 'react';
import { Box } from '../../../app/components/basics/Box';
import { Card } from '../../../app/components/basics/Card';
import { Carousel, Panel } from '../../../app/components/basics/FootPanel';
import { HeaderBand } from '../../../app/components/basics/HeaderBand';
import { IconRing } from '../../../app/components/basics/IconRing';
import { PillTabs } from '../../../app/components/basics/PillTabs';
import { SText } from '../../../app/components/basics/SText';
import { CardRows } from '../../../app/components/lists/CardRows';
import { ListItemV2 } from '../../../app/components/lists/ListItemV2';
import { ListSectionHeader } from '../../../app/components/lists/ListSectionHeader';
import { Avatar } from '../../../app/components/members/Avatar';
import { Figure } from '../../../app/components/members/Figures';
import { KarmaBadge } from '../../../app/components/members/KarmaBadge';
import { faces } from './photos';

const nothing = () => {};
const long = 'Una mesa de comedor extensible con seis sillas tapizadas, todas de la misma casa';

/** What stands on the grey ground of a page, and at its edges. */
export function Surfaces() {
  const [tab, setTab] = useState('gifts');
  const [isOn, setOn] = useState(true);
  const toggle = () => setOn(!isOn);
  return (
    <Box types="mh-minus-spacing" style={{ gap: 16, backgroundColor: '#F4F5F7' }}>
      <HeaderBand style={{ gap: 12 }}>
        <KarmaBadge karmaLevel="Karma 4" availableBalance={12} />
        <Card style={{ padding: 16 }}>
          <SText cls="size18 semibold center">Card, en HeaderBand</SText>
        </Card>
      </HeaderBand>
      <Box types="padded-horizontal" style={{ gap: 16 }}>
        <Card style={{ padding: 10 }}>
          <PillTabs
            tabs={[
              { key: 'gifts', content: <Figure dark of="gifts" now={8} done={14} />, badge: 3 },
              { key: 'wishes', content: <Figure dark of="wishes" now={0} done={0} /> },
            ]}
            selected={tab}
            onPress={setTab}
          />
        </Card>
        <CardRows>
          <ListItemV2 noWrapperStyle title="Nombre" text="Tetera" icon="gift" onPress={nothing} />
          <ListItemV2 noWrapperStyle title="Nombre" text={long} icon="feed" onPress={nothing} />
          <ListItemV2 noWrapperStyle title="Categoría" icon="list" onPress={nothing} />
        </CardRows>
      </Box>
      <ListSectionHeader title="Quién lo ve" uppercase />
      <Box types="padded-horizontal" style={{ gap: 16 }}>
        <CardRows>
          <ListItemV2
            noWrapperStyle
            title="Que lo vea todo el mundo"
            checkbox
            checked={isOn}
            onPressCheckbox={toggle}
          />
          <ListItemV2 noWrapperStyle title="Tus amigos" checkbox checked disabled />
          <ListItemV2
            noWrapperStyle
            title="Regalo urgente"
            checkbox
            onPressCheckbox={toggle}
            rightIcon="question-circle"
            rightIconLabel="Ayuda"
            onPressRightIcon={nothing}
          />
        </CardRows>
        <CardRows inset={64}>
          {['Ana', long].map((name) => (
            <Box key={name} types="row push-left" style={{ gap: 12, height: 52, paddingLeft: 12 }}>
              <Avatar image={faces[0]} />
              <SText cls="grow" numberOfLines={1}>
                {name}
              </SText>
            </Box>
          ))}
          <Box types="row push-left" style={{ gap: 12, height: 60, paddingLeft: 12 }}>
            <IconRing name="addfriend" height={40} />
            <SText cls="semibold accent">Añadir participantes</SText>
          </Box>
        </CardRows>
      </Box>
      <Panel
        title="Con esta solicitud podrás ganar 3 llaves, que no es poco para un regalo así"
        text="Tienes 2 días para aceptarla, por cierto."
        onClose={nothing}
        buttons={[
          { text: 'Ver perfil en detalle', onPress: nothing },
          { text: 'Regalar', onPress: nothing, isMain: true },
        ]}
      />
      <Carousel text="Opciones" onPress={nothing} onRight={nothing} />
    </Box>
  );
}
