/*
 * Keeps three collections of paged results under members' ids: exchanges, ratings and thanks. Each
 * has its own setter and cleaner that work on one entry, and `clean` empties all three and resets
 * the flags. The commands ask for a first or further page, open an exchange or change a like, and
 * have no state change written here.
 */
import { defineSlice } from '../core/kit/slice';
import type { Handshakes } from '../core/pagination';
import type { Id } from '../core/records';
import { keyedLists } from './shared/lists';
import { switches, within } from './shared/tableLines';

/** By member: completed exchanges, and the ratings and thanks received. */
const initialState = {
  instances: {} as Record<Id, Handshakes>,
  ratingsInstances: {} as Record<Id, Handshakes>,
  thanksInstances: {} as Record<Id, Handshakes>,
  isFetching: false,
  isFetchingLoadmore: false,
  isFetchingRatings: false,
  isFetchingLoadmoreRatings: false,
  isFetchingThanks: false,
  isFetchingLoadmoreThanks: false,
};

const slice = defineSlice('HANDSHAKES_', initialState, (kit) => {
  // The same helper serves three keys of the state. Its `set` and `drop` are renamed below one by
  // one, as spreading the three results would let the last replace the others.
  const handshakes = within(kit, 'instances', keyedLists);
  const ratings = within(kit, 'ratingsInstances', keyedLists);
  const thanks = within(kit, 'thanksInstances', keyedLists);
  // One payload for the six commands that load lists; the name each is stored under tells them
  // apart. The flags, by contrast, aren't kept by member, so two profiles that load ratings at
  // once share the same flag.
  const ofUser = kit.command((userId: Id) => ({ userId }));
  return {
    set: handshakes.set,
    cleanHandshakes: handshakes.drop,
    setRatings: ratings.set,
    cleanRatings: ratings.drop,
    setThanks: thanks.set,
    cleanThanks: thanks.drop,
    ...switches(
      kit,
      'Fetching',
      'FetchingLoadmore',
      'FetchingRatings',
      'FetchingLoadmoreRatings',
      'FetchingThanks',
      'FetchingLoadmoreThanks',
    ),
    clean: kit.on(() => initialState),

    /** Opens one; what follows goes to its screen. */
    get: kit.command(
      (idOrSlug: { id?: Id; idSlug?: string }, isMyProfile?: boolean, myId?: Id) => ({
        idOrSlug,
        isMyProfile,
        myId,
      }),
    ),
    /** Opens those of a gift that was given several times. */
    getGiftList: kit.command((id: Id, isMyProfile?: boolean, myId?: Id) => ({
      id,
      isMyProfile,
      myId,
    })),
    getList: ofUser,
    getRatings: ofUser,
    getThanks: ofUser,
    loadMore: ofUser,
    loadMoreRatings: ofUser,
    loadMoreThanks: ofUser,
    /** Without `liked` it turns to the opposite of what the lists hold. */
    toggleLike: kit.command((handshakeId: Id, liked?: boolean) => ({ handshakeId, liked })),
  };
});
export const { types: HandshakesTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
