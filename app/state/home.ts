import { keepEqual } from '../core/keepEqual';
import { defineSlice } from '../core/kit/slice';
import { type Id, sameId, type TimelineCard } from '../core/records';
import { nextPage } from './shared/lists';

/** The deck of cards that the back-end composes for the member. */
interface HomeState {
  timeline: TimelineCard[];
  /** How many cards there are in all. */
  total: number;
  pagination: { page: number; perPage: number };
  /** Taken off the deck until its removal is final or undone, with the place where it was. */
  deletedCard: (TimelineCard & { index: number }) | null;
  discardingCardId: Id | null;
  /** How many cards are unread. */
  notifications: number;
  isFetching: boolean;
  isFetchingMore: boolean;
  /** The deck could not be loaded, so that it says nothing of what the member has. */
  hasFailed: boolean;
  isScreenSpinnerVisible: boolean;
}
const initialState: HomeState = {
  timeline: [],
  total: 0,
  pagination: { page: 1, perPage: 30 },
  deletedCard: null,
  discardingCardId: null,
  notifications: 0,
  isFetching: false,
  isFetchingMore: false,
  hasFailed: false,
  isScreenSpinnerVisible: true,
};

const slice = defineSlice('HOME_', initialState, ({ on, put, patch, command }) => ({
  // The groups' feeds listen to this one too: `discover` has the same prefix.
  clean: on(() => initialState),
  setFetching: put('isFetching'),
  setFetchingMore: put('isFetchingMore'),
  setFailed: put('hasFailed'),
  toggleScreenSpinner: put('isScreenSpinnerVisible'),
  setTotal: put('total'),
  setNotifications: put('notifications'),
  incrementPage: on((state) => ({ ...state, pagination: nextPage(state.pagination) })),
  setTimeline: on(
    (timeline: TimelineCard[], isFetchingMore?: boolean) => ({ timeline, isFetchingMore }),
    (state, { timeline, isFetchingMore }) => {
      // The back-end still has the card whose removal can be undone.
      const cards = timeline.filter(({ id }) => !sameId(id, state.deletedCard?.id));
      // New cards on top have pushed others down to the next page.
      const isNew = ({ id }: TimelineCard) => !state.timeline.some((card) => sameId(card.id, id));
      const deck = isFetchingMore
        ? [...state.timeline, ...cards.filter(isNew)]
        : keepEqual(state.timeline, cards);
      // After an empty page there is no more, whatever was counted.
      const total = isFetchingMore && !timeline.length ? deck.length : state.total;
      return { ...state, timeline: deck, total };
    },
  ),

  setDiscardingCardId: put('discardingCardId', 'cardId'),
  deleteCard: on(
    (cardId: Id) => ({ cardId }),
    (state, { cardId }) => {
      const index = state.timeline.findIndex(({ id }) => sameId(id, cardId));
      const card = state.timeline[index];
      if (!card) return state;
      const timeline = state.timeline.filter((held) => held !== card);
      return { ...state, timeline, deletedCard: { ...card, index } };
    },
  ),
  recoverDeletedCard: on((state) => {
    if (!state.deletedCard) return state;
    const { index, ...card } = state.deletedCard;
    const timeline = [...state.timeline.slice(0, index), card, ...state.timeline.slice(index)];
    return { ...state, timeline, deletedCard: null, discardingCardId: null };
  }),
  ...patch({ cleanDeletedCard: { deletedCard: null } }),

  fetch: command(),
  fetchMore: command(),
  discard: command((cardId: Id, executeFetch?: boolean) => ({ cardId, executeFetch })),
  checkSummary: command(),

  // Nothing sends these yet.
  get: command((isFetchingMore?: boolean) => ({ isFetchingMore })),
  refresh: command(),
  showParametricModalIfNeeded: command(),
}));
export const { types: HomeTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
