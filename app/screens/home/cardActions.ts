import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../../core/analytics/analytics';
import { run } from '../../core/kit/runner';
import type { Id, TimelineCard } from '../../core/records';
import home from '../../state/home';
import navigation from '../../state/navigation';

const track = (what: string) =>
  analytics.trackEvent({ category: 'Home', action: `Home - Card - ${what}` });

/** How long a card that was swiped away can be brought back. */
export const undoTime = 3000;
/** How long the cards below take to move up: the second touch of a double tap isn't for them. */
const movingTime = 500;

/** What a member does with the cards. `setClosed` keeps those that a button has closed. */
export function cardActions(
  dispatch: (action: UnknownAction) => unknown,
  setClosed: (change: (closed: Id[]) => Id[]) => void,
) {
  let swiped: { card: TimelineCard; timer: ReturnType<typeof setTimeout> } | undefined;

  let closedAt = Number.NEGATIVE_INFINITY;
  const isMoving = () => Date.now() - closedAt < movingTime;

  /** Gives a card that was swiped away up for good. */
  function settle(isReloading = false) {
    if (!swiped) return;
    const { card, timer } = swiped;
    swiped = undefined;
    clearTimeout(timer);
    dispatch(home.setDiscardingCardId(null));
    return discard(card, 'Swipe', isReloading);
  }
  function discard({ id, name }: TimelineCard, way: string, isReloading: boolean) {
    track(`Discard - ${way}`);
    track(`Discard - ${name}`);
    return run(dispatch, home.discard(id, isReloading));
  }

  return {
    open({ name, action }: TimelineCard) {
      if (isMoving()) return;
      track(name);
      if (action?.deepLink) dispatch(navigation.followLink(action.deepLink));
    },
    swipe(card: TimelineCard) {
      dispatch(home.deleteCard(card.id));
      settle();
      dispatch(home.setDiscardingCardId(card.id));
      swiped = { card, timer: setTimeout(() => settle(true), undoTime) };
    },
    undo() {
      clearTimeout(swiped?.timer);
      swiped = undefined;
      dispatch(home.recoverDeletedCard());
    },
    async close(card: TimelineCard) {
      if (isMoving()) return;
      closedAt = Date.now();
      setClosed((closed) => [...closed, card.id]);
      const isDone = await discard(card, 'X', true);
      if (isDone === false) setClosed((closed) => closed.filter((id) => id !== card.id));
    },
    settle,
  };
}
export type CardActions = ReturnType<typeof cardActions>;
