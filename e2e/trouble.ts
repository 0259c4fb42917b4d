import { setTimeout } from 'node:timers/promises';
import type { Route } from 'playwright-core';
import type { Phone } from './browser';

/** Presses a button that leads to a text. */
export type Press = (on: Phone, button: string, text: string) => Promise<unknown>;
export const once: Press = (on, button, text) => on.press(button).then(() => on.sees(text));
/** Presses it again after each failure that the member is told about. */
export const insistently: Press = async (on, button, text) => {
  const failure = on.page().getByText('Ups...');
  await on.press(button);
  await on.page().getByText(text, { exact: true }).or(failure).last().waitFor();
  if (!(await failure.isVisible())) return;
  await on.press('Cerrar');
  await on.leaves('Ups...');
  await insistently(on, button, text);
};

const refuse = (call: Route) => call.fulfill({ status: 500 });
const delay = (call: Route) => setTimeout(400).then(() => call.continue());
/** The back-end does what it is asked, and nobody hears of it. */
const loseAnswer = (call: Route) => call.fetch().then(() => call.abort());
const faults: Record<string, ((call: Route) => Promise<void>)[]> = {
  GET: [delay],
  POST: [loseAnswer],
  PUT: [refuse, loseAnswer],
};
/** Has each call of a phone go wrong the first times that it is made. */
export async function spoilCalls(on: Phone) {
  const made: Record<string, number> = {};
  await on.page().route(/\/api\//, (call) => {
    const method = call.request().method();
    const name = method + new URL(call.request().url()).pathname.replace(/\d+/g, '*');
    const times = made[name] ?? 0;
    made[name] = times + 1;
    const answer = faults[method]?.[times] ?? ((usual) => usual.continue());
    // The test may have ended by then.
    return answer(call).catch(() => undefined);
  });
}

/** What the back-end answers to the member of a phone. */
export async function ask<Answer>(on: Phone, path: string): Promise<Answer> {
  const token = await on.page().evaluate(() => localStorage.getItem('secret:AUTH_TOKEN'));
  const headers = { Authorization: `Bearer ${token}` };
  return (await fetch(new URL(path, on.page().url()), { headers })).json();
}
