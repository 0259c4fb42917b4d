/*
 * Shows the member summary, promotional notices, a banner and the notices screen. A store of its
 * own, with just the notification slice, is filled while the module loads, so the notices are
 * there at the first render. As the store lives outside the component, changes made to it last
 * when the page is closed and opened again.
 */
import { configureStore } from '@reduxjs/toolkit';
import { useState } from 'react';
import { Provider } from 'react-redux';
import type { UserProfile } from '../../../app/core/records';
import { ScreenScope } from '../../../app/navigation/screen';
import notification, { reducer } from '../../../app/state/notification';
import { Notifications } from '../../../app/unused/Notifications';
import { NotificationsScreen } from '../../../app/unused/NotificationsScreen';
import { UserInfo } from '../../../app/unused/UserInfo';
import { Screen } from './Dialogs';
import { feed, members } from './samples';

const store = configureStore({ reducer: { notification: reducer } });
/**
 * The id also decides the rest: notice 1 is unread and notice 2 is read, so both looks appear, and
 * the picture is that of the member at the same index, or an empty string if there is none.
 */
const notice = (id: number, text: string) => ({
  id,
  text,
  read: id > 1,
  image: members[id]?.picture ?? '',
  action: { label: 'Ver solicitudes', deepLink: 'yorbel://yorbel/home' },
});
// The list gives the ids in order and the object holds the notices by id; the two have to name the
// same ids.
store.dispatch(
  notification.set([1, 2], {
    1: notice(1, 'Abel quiere tu regalo: Bicicleta de paseo roja.'),
    2: notice(2, 'Bruno te ha dado las gracias.'),
  }),
);

/**
 * Fills each sample member up to a full profile. The giving count follows from the friends, so 4
 * friends give 12, and total is the sum of the two groupshakes counts, 1 + 19. The cast to a pair
 * is needed because map returns an array of unknown length; members must therefore have at least
 * two entries.
 */
const [newcomer, member] = members.map(
  (one): UserProfile => ({
    ...one,
    activity: { giving: 3 * one.friendCount, wishing: 0, requesting: 0 },
    groupshakes: { total: 20, byWish: 1, byProduct: 19 },
    inProcess: { products: { presents: 2, wishes: 0 } },
  }),
) as [UserProfile, UserProfile];
const all = { profile: true, points: true, shortcut: true };
const background = feed[0]?.photos?.[0]?.image.url;

/** What was once to stand over the home screen, and the list of all notices. */
export function Notices() {
  // State without a setter, used to keep the same route object through all renders; a literal in
  // the JSX would be a new object each time.
  const [route] = useState({ key: 'notices', routeName: '' });
  return (
    <Provider store={store}>
      <ScreenScope route={route} focused>
        <UserInfo template={all} user={newcomer} />
        <UserInfo template={all} user={member} />
        <Notifications
          onSelectPromo={() => {}}
          notifications={[
            { title: 'Operación trastero', text: 'Elige tres cosas', background, action: {} },
            { title: 'Invita a un amigo', text: 'Os lleváis 3 llaves cada uno', icon: 'addfriend' },
          ]}
        />
        <Notifications
          onSelectPromo={() => {}}
          notifications={[
            {
              style: 'banner',
              title: 'Te damos la bienvenida',
              text: 'Regala lo que ya no usas',
              image: { internal: 'welcome' },
              action: { label: 'Empezar' },
            },
          ]}
        />
        <Screen height={400}>
          <NotificationsScreen />
        </Screen>
      </ScreenScope>
    </Provider>
  );
}
