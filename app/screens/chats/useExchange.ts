import type { UnknownAction } from '@reduxjs/toolkit';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useCommand } from '../../components/basics/useCommand';
import { useQuestion } from '../../components/basics/useQuestion';
import { analytics } from '../../core/analytics/analytics';
import type { RequestHandlers, Role } from '../../core/exchange';
import global from '../../core/global';
import type { ProductRequest } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import chat from '../../state/chat';
import { useStore } from '../../state/hooks';
import requests from '../../state/requests';
import { acceptedPage, rejectedPage } from '../requests/answeredPages';
import { otherIn } from './chatRules';

/** What the two can do about the request of their chat. Nothing is told as done before it is. */
export function useExchange(request: ProductRequest, role: Role) {
  const { dispatch, getState } = useStore();
  const ask = useQuestion();
  const { isFocused, navigate, push } = useNavigation();
  const [send, isBusy] = useCommand({ tells: true });
  const [isCancelling, setCancelling] = useState(false);
  const other = otherIn(request, role);

  /** Sends a command that changes what the chat shows. */
  async function act(command: UnknownAction) {
    const isDone = await send(command);
    // An older reload that is still on its way knows the state before.
    if (isDone) dispatch(chat.fetchMessages(request.chat.id));
    return isDone;
  }

  async function accept() {
    const { id: productId } = request.chat.subject.product;
    if (!(await act(requests.accept(request.id, { productId })))) return;
    analytics.trackEvent(analytics.events.giftProcess.acceptRequest);
    if (isFocused()) dispatch(global.modalRequest(acceptedPage(request)));
  }

  function rate() {
    Keyboard.dismiss();
    navigate('RateUser', { request });
  }
  async function confirm() {
    if (!(await act(requests.confirm(request.id)))) return;
    // Who has gone on meanwhile finds the rating in the chat.
    if (!isFocused()) return;
    if (role === 'receiver') return rate();
    if (request.product.multiple) return;
    // The other may have confirmed it meanwhile.
    const isWaiting = getState().chat.request?.status === 'confirmed_by_giver';
    const texts = `chat.modals.showConfirmationModal.${
      isWaiting ? 'pendingConfirmed' : 'confirmed'
    }` as const;
    await ask({ ...titled(texts), okText: trans(`${texts}.okText`), hideCancel: true });
    rate();
  }

  const reject = (message: string, system: boolean) =>
    act(requests.reject(request.id, { message, system }));

  const handlers: RequestHandlers = {
    onBid: () =>
      navigate('RequestProduct', {
        product: request.product,
        isWish: Boolean(request.wishId),
      }),
    onAcceptRequest: accept,
    onRejectRequest: () =>
      navigate('RequestReject', {
        request,
        offering: request.status === 'offering',
        async onSubmit(message, alreadyGiven, kind, system) {
          const isDone = await reject(message, system);
          // What has been given, or has come true, is still published.
          const item = kind === 'offer' ? request.wish : request.product;
          if (isDone && alreadyGiven && item) {
            dispatch(global.modalRequest(rejectedPage(item, kind)));
          }
          return isDone;
        },
      }),
    onRejectTrateRequest: () => setCancelling(true),
    onConfirmRequest: confirm,
    onRateRequest: rate,
    onRateResult: () => push('RateResult', { request }),
  };

  /** The dialog that asks for a message before the request is taken back. */
  const cancelling = isCancelling && {
    name: other.name,
    busy: isBusy,
    onCancel: () => setCancelling(false),
    onSubmit: async (message: string) => {
      if (await reject(message, false)) setCancelling(false);
    },
    onReport() {
      setCancelling(false);
      navigate('ReportProblem', {
        profile: other,
        reject: () => reject('', true),
      });
    },
  };
  return { handlers, act, isBusy, cancelling };
}
