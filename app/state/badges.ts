import { defineSlice } from '../core/kit/slice';

/** Refreshes the counters below. The slice holds nothing and isn't part of the store. */
const slice = defineSlice('BADGES_', {}, ({ on, command }) => ({
  check: command(),
  // Nothing sends this one yet.
  clean: on(() => ({})),
}));
export const { types: BadgesTypes, reducer, handlers, initialState } = slice;
export default slice.creators;

interface Counters {
  system: { isRehydrated: boolean };
  chat: { numPendingsV2: number };
  home: { notifications: number };
  routeName: { routeName: string };
}

/**
 * Follows the store and tells the number for the application's icon: unread chats and home cards,
 * and at home, where the cards are in view, the chats alone.
 */
export function watchBadge(setBadgeNumber: (count: number) => void) {
  let seen = { route: '', chats: 0, cards: 0 };
  return ({ system, chat, home, routeName }: Counters) => {
    if (!system.isRehydrated) return;
    const now = {
      route: routeName.routeName,
      chats: chat.numPendingsV2,
      cards: home.notifications,
    };
    const isHome = now.route === 'HomeIndex';
    const isChanged = now.chats !== seen.chats || now.cards !== seen.cards;
    if (isChanged || (isHome && seen.route !== now.route)) {
      setBadgeNumber(isHome ? now.chats : now.chats + now.cards);
    }
    seen = now;
  };
}
