import { day, type Exchange, type Member, type State, type StoredMovement } from '../state';
import { karmaLevelOf } from './karma';

export const isLive = ({ stage, completedAt }: Exchange) =>
  stage === 'offering' || stage === 'requested' || (stage === 'accepted' && !completedAt);

/** Both sides say that the gift has changed hands. */
export const isDelivered = ({ confirmed }: Exchange) => confirmed.giver && confirmed.receiver;

/** A request's keys are set aside until the gift is handed over or the request ends. */
export const hasReservedKeys = (exchange: Exchange) =>
  exchange.bid > 0 && isLive(exchange) && !isDelivered(exchange);

export const availableKeys = ({ exchanges }: State, { id, keys }: Member) =>
  exchanges
    .filter((exchange) => exchange.receiverId === id && hasReservedKeys(exchange))
    .reduce((left, { bid }) => left - bid, keys);

/** Adds keys to a member's balance, or takes them, and notes the movement. */
export function moveKeys(
  state: State,
  member: Member,
  movement: Pick<StoredMovement, 'type' | 'amount' | 'reason'> & Partial<StoredMovement>,
) {
  if (!movement.amount) return;
  member.keys += movement.amount;
  if (movement.amount < 0) {
    member.karmaKeys = Math.max(0, member.karmaKeys + movement.amount);
  }
  state.movements.push({
    id: state.newId(),
    memberId: member.id,
    final: member.keys,
    at: state.now(),
    ...movement,
  });
}

/** Once a week the balance is filled up to the karma level. */
export function topUp(state: State, member: Member) {
  if (state.now() - member.toppedUpAt < 7 * day) return;
  member.toppedUpAt = state.now();
  const level = karmaLevelOf(state, member);
  const missing = Math.max(0, level - availableKeys(state, member));
  member.karmaKeys += missing;
  moveKeys(state, member, {
    type: 'admin-transfer',
    amount: missing,
    reason: 'Recarga semanal de karma',
    image: `karma-${level}`,
  });
}
