import { useState } from 'react';
import { useCommand } from '../../components/basics/useCommand';
import { charges } from '../../core/charges';
import { roleIn } from '../../core/exchange';
import global from '../../core/global';
import type { RouteParams } from '../../core/navigator/params';
import { type ProductRequest, sameId } from '../../core/records';
import { useNavigation } from '../../navigation/screen';
import { payments as cards } from '../../platform/payments';
import chat from '../../state/chat';
import { errorModals } from '../../state/dialogs/errors';
import { useStore } from '../../state/hooks';
import payments from '../../state/payments';
import { amountDue } from '../chats/chatRules';

/**
 * Gives what pays for a request by card, and then tells whether it's paid; and whether it's at it.
 * Where the end of a charge got lost, it is looked up before there is another one.
 */
export function useCardPayment({ subjectId, amount }: RouteParams['Payment']) {
  const { dispatch, getState } = useStore();
  const { isFocused, routeKey: key, routeName, setParams } = useNavigation<'Payment'>();
  const [send] = useCommand();
  const [isPaying, setPaying] = useState(false);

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
    const { user } = getState().auth;
    const left = { key, routeName, params: { subjectId, amount } };
    if (isFocused()) dispatch(global.error(errorModals.PAYMENT_ERROR(reason)));
    else if (user) dispatch(payments.tellUnpaid(user.id, left, reason));
  }

  async function charge(savedCardId: string | null) {
    const { auth, payments: service } = getState();
    const { publishableKey } = service;
    if (!auth.user || !publishableKey) return undefined;
    const purpose = { subjectId, payerId: auth.user.id };
    const earlier = await charges.find(purpose);
    if (earlier) {
      const isCharged = await charges.isCharged(earlier);
      if (isCharged !== false) return { ...earlier, isCharged, error: '' };
    }
    const due = await loadDue();
    if (due !== amount) {
      if (due) setParams({ amount: due });
      return tell();
    }
    const payment = await send(payments.createPayment(subjectId));
    // What the back-end refuses here has been told.
    if (!payment) return isFocused() ? undefined : tell();
    const kept = { ...payment, ...purpose, publishableKey, triedAt: Date.now() };
    await charges.keep(kept);
    return { ...kept, ...(await cards.confirm(kept, savedCardId)) };
  }
  async function keepCard() {
    const id = await cards.cardId();
    if (id) dispatch(payments.attachPaymentMethod(id));
  }
  async function settle(savedCardId: string | null) {
    const payment = await charge(savedCardId);
    if (!payment) return false;
    const { error, ...charged } = payment;
    if (charged.isCharged) await charges.keep(charged);
    else if (error !== undefined) tell(error);
    return charged.isCharged === true;
  }
  async function pay(savedCardId: string | null, keepsCard: boolean) {
    setPaying(true);
    try {
      const isPaid = await charges.inTurn(() => settle(savedCardId));
      if (isPaid) {
        dispatch(payments.settleCharges());
        if (keepsCard) keepCard();
      }
      return isPaid;
    } finally {
      setPaying(false);
      dispatch(payments.unsetFetching());
    }
  }
  return [pay, isPaying] as const;
}
