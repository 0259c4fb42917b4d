interface Payment {
  token: string;
  /** With which the card service knows the application. */
  publishableKey: string;
}

const patience = 10_000;
/** Nothing is charged so far, though a bank may still agree. */
const uncharged = [
  'requires_payment_method',
  'requires_confirmation',
  'requires_action',
  'canceled',
];

/**
 * Whether the card has been charged for a payment; undefined as long as nobody can tell. The card
 * service is asked directly: on Android the library's own question ends the application when no
 * answer comes, and it can't be put before the first card field shows.
 */
export async function isCharged({ token, publishableKey }: Payment): Promise<boolean | undefined> {
  const [id] = token.split('_secret_');
  const control = new AbortController();
  const timer = setTimeout(() => control.abort(), patience);
  try {
    const answer = await fetch(
      `https://api.stripe.com/v1/payment_intents/${id}?client_secret=${token}`,
      { headers: { Authorization: `Bearer ${publishableKey}` }, signal: control.signal },
    );
    const { status } = await answer.json();
    return status === 'succeeded' || (uncharged.includes(status) ? false : undefined);
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}
