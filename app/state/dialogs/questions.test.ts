/*
 * Runs the action behind a deletion question through a runner with a fake worker, and checks in
 * one shared list of events that the callback follows a successful deletion.
 */
import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { perform } from '../../core/dialogs/dialog';
import { createRunner } from '../../core/kit/runner';
import products from '../products';
import { modalCatalogue } from './questions';

test('a screen refreshes after its gift is gone, not after a failure', async () => {
  const events: string[] = [];
  // Success is what the worker returns: true for product 1, false for product 2, so a single
  // "refreshes" is expected, between the two deletions.
  const worker = async (_: unknown, { productId }: UnknownAction) => {
    events.push(`deletes ${productId}`);
    return productId === 1;
  };
  const runner = createRunner({}, [{ type: products.delete.type, worker }], console.error);
  const store = configureStore({ reducer: () => 0, middleware: () => [runner] as never });
  for (const id of [1, 2]) {
    const { action } = modalCatalogue.PRODUCT_DELETE({ id }, () => events.push('refreshes'));
    await perform(store.dispatch, action);
  }
  expect(events).toEqual(['deletes 1', 'refreshes', 'deletes 2']);
});
