import { isCharged } from '../platform/cardService';
import { secrets } from '../platform/secrets';
import { kept } from './kept';
import { type Id, sameId } from './records';

/** What a card may have been charged for a request, while the back-end may not know of it yet. */
export interface Charge {
  /** The back-end's id of the payment. */
  id: Id;
  /** By which the card service knows it. */
  token: string;
  publishableKey: string;
  subjectId: Id;
  payerId: Id;
  triedAt: number;
  /** Left out as long as nobody can tell. */
  isCharged?: boolean;
}

const { read: all, change } = kept<Charge[]>(secrets, 'CHARGES', []);

type Purpose = Pick<Charge, 'subjectId' | 'payerId'>;
const isFor = (one: Purpose, other: Purpose) =>
  sameId(one.subjectId, other.subjectId) && sameId(one.payerId, other.payerId);

let underWay: Promise<unknown> = Promise.resolve();

/**
 * The charges that are still to be settled. The phone keeps them, lest its member pays twice when
 * the application has started anew meanwhile.
 */
export const charges = {
  all,
  find: async (purpose: Purpose) => (await all()).find((one) => isFor(one, purpose)),
  /** In the place of the one before it, which has come to nothing. */
  keep: (charge: Charge) =>
    change((held) => [...held.filter((one) => !isFor(one, charge)), charge]),
  forget: (paymentId: Id) => change((held) => held.filter(({ id }) => id !== paymentId)),
  /** Asks the card service where that isn't known yet. */
  isCharged: async (charge: Charge) => charge.isCharged ?? isCharged(charge),
  /**
   * Charges a card, or looks charges up, one after the other: who has left the page of a charge may
   * be back before it ends.
   */
  inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
    const end = underWay.then(work);
    underWay = end.catch(() => undefined);
    return end;
  },
};
