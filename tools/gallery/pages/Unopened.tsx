import { configureStore } from '@reduxjs/toolkit';
import { Provider } from 'react-redux';
import { ModalKarmaLevel } from '../../../app/components/dialogs/ModalKarmaLevel';
import { ModalLegal } from '../../../app/components/dialogs/ModalLegal';
import { PromoModal } from '../../../app/components/dialogs/PromoModal';
import { MenuFakeScreen } from '../../../app/screens/menu/MenuFakeScreen';
import { SettingsScreen } from '../../../app/screens/menu/SettingsScreen';
import { Screen } from './Dialogs';
import { Notices } from './Notices';
import { OldOffer } from './OldOffer';

const store = configureStore({ reducer: () => ({}) });
const nothing = () => {};

/** Screens and dialogs that nothing in the application opens yet. */
export const Unopened = () => (
  <Provider store={store}>
    <Screen>
      <SettingsScreen />
    </Screen>
    <Screen>
      <MenuFakeScreen />
    </Screen>
    <OldOffer />
    <Notices />
    <Screen>
      <ModalKarmaLevel visible />
    </Screen>
    <Screen>
      <ModalLegal visible dismiss={nothing} accept={nothing} />
    </Screen>
    <Screen>
      <PromoModal
        dismiss={nothing}
        slide={{
          title: 'Operación trastero',
          text: 'Regala',
          modal: '<h1>Tres cosas</h1><p>Elige tres cosas y regálalas esta semana.</p>',
          action: { label: 'Publicar un regalo', deepLink: 'yorbel://yorbel/publish' },
        }}
      />
    </Screen>
  </Provider>
);
