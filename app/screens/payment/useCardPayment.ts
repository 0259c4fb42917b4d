import { useCommand } from '../../components/basics/useCommand';
import { roleIn } from '../../core/exchange';
import global from '../../core/global';
import { run } from '../../core/kit/runner';
import type { RouteParams } from '../../core/navigator/params';
import { type Id, type ProductRequest, sameId } from '../../core/records';
import { useNavigation } from '../../navigation/screen';
import { payments as cards } from '../../platform/payments';
import chat from '../../state/chat';
import { errorModals } from '../../state/dialogs/errors';
import { useStore } from '../../state/hooks';
import payments from '../../state/payments';
import { amountDue } from '../chats/chatRules';

interface Charge {
  id: Id;
  token: string;
  end: Promise<unknown>;
}
/**
 * The last charge for each request, until the back-end knows that it's paid: the answer of the card
 * service may get lost, and nobody shall pay twice.
 */
const charges = new Map<string, Charge>();

/** Gives what pays for a request by card, and then tells whether it's paid. */
export function useCardPayment({ subjectId, amount }: RouteParams['Payment']) {
  const { dispatch, getState } = useStore();
  const { isFocused, setParams } = useNavigation<'Payment'>();
  const [send] = useCommand();
  const key = String(subjectId);

  /** What the member has to pay by now, as the chat below tells it. */
  async function loadDue() {
    const isIt = (request: ProductRequest | null) => sameId(request?.id, subjectId);
    const { chat: before, auth } = getState();
    // Developers open the page without its chat.
    if (!before.request || !isIt(before.request)) return amount;
    if (!(await send(chat.fetchMessages(before.request.chat.id)))) return 0;
    const { request } = getState().chat;
    return request && isIt(request) ? amountDue(request, roleIn(request, auth.user?.id)) : 0;
  }
  function tell(reason?: string) {
    if (isFocused()) dispatch(global.error(errorModals.PAYMENT_ERROR(reason)));
  }

  async function charge(savedCardId: string | null) {
    const earlier = charges.get(key);
    if (earlier) {
      await earlier.end;
      const isCharged = await cards.isCharged(earlier.token);
      if (isCharged !== false) return { ...earlier, isCharged, error: '' };
    }
    const due = await loadDue();
    if (due !== amount) {
      if (due) setParams({ amount: due });
      return tell();
    }
    const payment = await send(payments.createPayment(subjectId));
    if (!payment) return undefined;
    const end = cards.confirm(payment.token, savedCardId);
    charges.set(key, { ...payment, end });
    return { ...payment, ...(await end) };
  }
  async function keepCard() {
    const id = await cards.cardId();
    if (id) dispatch(payments.attachPaymentMethod(id));
  }
  return async function pay(savedCardId: string | null, keepsCard: boolean) {
    dispatch(payments.setFetching());
    const payment = await charge(savedCardId);
    dispatch(payments.unsetFetching());
    if (!payment) return false;
    const { id, isCharged, error } = payment;
    if (!isCharged) {
      if (error !== undefined) tell(error);
      return false;
    }
    run(dispatch, payments.syncPayment(id)).then((isKnown) => isKnown && charges.delete(key));
    if (keepsCard) keepCard();
    return true;
  };
}
