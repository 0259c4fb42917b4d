import type { Locator } from 'playwright-core';
import type { Phone } from './browser';

/** What goes wrong with a call: it fails, its answer gets lost, or comes late. */
export const faults = [{ status: 500 }, { isDone: true }, { delay: 400 }];

/**
 * Does something until it leads to a text, or to what else is given. A failure tells of itself in a
 * dialog, and then the same must be possible again.
 */
export async function insist(phone: Phone, next: string | Locator, act: () => Promise<unknown>) {
  const page = phone.page();
  const there = typeof next === 'string' ? page.getByText(next, { exact: true }) : next;
  const dialog = page.getByRole('dialog').filter({ visible: true });
  await act();
  await there.filter({ visible: true }).or(dialog).first().waitFor();
  if (!(await dialog.count())) return;
  await dialog.getByRole('button').last().click();
  await dialog.first().waitFor({ state: 'hidden' });
  await insist(phone, next, act);
}
