import type { Id } from '../records';
import { del, get, post, postRecord, put, reading } from './endpoint';
import { type CardsToPay, cardsOf } from './readers';

export const payments = {
  getPublishableKey: reading(get<void, CardsToPay>('/api/payment/config'), cardsOf),
  createPayment: postRecord<{ subjectId: Id }, { id: Id; token: string }>('/api/payment/create'),
  syncPayment: post<{ paymentId: Id; params?: object }>('/api/payment/:paymentId/sync'),
  attachPaymentMethod: put<{ id: string }>('/api/payment/attach'),
  detachPaymentMethod: del<{ id: string }>('/api/payment/detach'),
};
