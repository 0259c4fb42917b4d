import { isCharged } from './cardService';

test.each([
  [{ status: 'succeeded' }, true],
  [{ status: 'requires_payment_method' }, false],
  [{ status: 'requires_action' }, false],
  [{ status: 'processing' }, undefined],
  [{ error: { type: 'invalid_request_error' } }, undefined],
  ['<html>', undefined],
  [undefined, undefined],
])('the answer %j on a payment', async (answer, end) => {
  const text = typeof answer === 'string' ? answer : JSON.stringify(answer);
  const ask = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    if (!answer) throw new TypeError('Network request failed');
    return new Response(text);
  });
  expect(await isCharged({ token: 'pi_1_secret_2', publishableKey: 'pk' })).toBe(end);
  expect(ask).toHaveBeenCalledWith(
    'https://api.stripe.com/v1/payment_intents/pi_1?client_secret=pi_1_secret_2',
    expect.objectContaining({ headers: { Authorization: 'Bearer pk' } }),
  );
});
