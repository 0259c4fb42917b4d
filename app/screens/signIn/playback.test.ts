/*
 * Walks playedTo over both sides of its limits, for a first showing and for a repeat.
 */
import { playedTo, repeated, start } from './playback';

test('the film offers to be left before it stops, and runs through for who wants to see it again', () => {
  const seen = (seconds: number, from = start) => playedTo(seconds, from);
  expect(seen(24.4)).toEqual(start);
  expect(seen(24.5)).toMatchObject({ hasEnded: true, isPaused: false });
  expect(seen(26.5)).toMatchObject({ hasEnded: true, isPaused: true });

  // Past 26.5 a repeat stays unpaused; dropping below 1 second resets it.
  expect(seen(27, repeated)).toEqual(repeated);
  expect(seen(0.2, repeated)).toEqual(start);
});
