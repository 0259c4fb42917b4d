import { type Id, sameId, type TimelineCard } from '../../core/records';
import type { initialState } from '../../state/home';

type Deck = typeof initialState;

export interface Row {
  card: TimelineCard;
  /** Discarded; it keeps its place, so that it can come back. */
  isGone: boolean;
  /** The cards below it have been read before. */
  isLastNew: boolean;
}

/** The cards in their order, with those that are leaving: a reload may still bring them. */
export function rowsOf({ timeline, deletedCard }: Deck, closed: Id[]): Row[] {
  const cards = [...timeline];
  if (deletedCard) cards.splice(deletedCard.index, 0, deletedCard);
  const isGone = (card: TimelineCard) =>
    card === deletedCard || closed.some((id) => sameId(id, card.id));
  const shown = cards.filter((card) => !isGone(card));
  const isLastNew = (card: TimelineCard) =>
    !card.read && shown[shown.indexOf(card) + 1]?.read === true;
  return cards.map((card) => ({
    card,
    isGone: isGone(card),
    isLastNew: !isGone(card) && isLastNew(card),
  }));
}

/** Whether there is more to load, and nothing loads already. */
export const canLoadMore = ({ timeline, total, isFetching, isFetchingMore }: Deck) =>
  !isFetching && !isFetchingMore && total > timeline.length;
