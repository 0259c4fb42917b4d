import type { Id, PaymentMethod } from '../records';
import { del, get, post, postRecord, put } from './endpoint';

export const payments = {
  getPublishableKey: get<void, { key: string; paymentMethods: PaymentMethod[] }>(
    '/api/payment/config',
  ),
  createPayment: postRecord<{ subjectId: Id }, { id: Id; token: string }>('/api/payment/create'),
  syncPayment: post<{ paymentId: Id; params?: object }>('/api/payment/:paymentId/sync'),
  attachPaymentMethod: put<{ id: string }>('/api/payment/attach'),
  detachPaymentMethod: del<{ id: string }>('/api/payment/detach'),
};
