import { configureStore } from '@reduxjs/toolkit';
import { Provider } from 'react-redux';
import { MenuFakeScreen } from '../../../app/unused/MenuFakeScreen';
import { ModalKarmaLevel } from '../../../app/unused/ModalKarmaLevel';
import { ModalLegal } from '../../../app/unused/ModalLegal';
import { PromoModal } from '../../../app/unused/PromoModal';
import { SettingsScreen } from '../../../app/unused/SettingsScreen';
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
