/** How far the introduction film has come, and what stands below it. */
export interface Playback {
  isPaused: boolean;
  /** Offers to leave, or to see it again. */
  hasEnded: boolean;
  /** Runs on to its end for who wants to see it again. */
  isRepeated: boolean;
}
export const start: Playback = { isPaused: false, hasEnded: false, isRepeated: false };
export const repeated: Playback = { isPaused: false, hasEnded: true, isRepeated: true };

const lastWords = 24.5;
const end = 26.5;

/** After `seconds` of the film, which starts over at its end. */
export function playedTo(seconds: number, playback: Playback): Playback {
  if (seconds < 1) return start;
  if (playback.isRepeated || seconds < lastWords) return playback;
  return { ...playback, hasEnded: true, isPaused: seconds >= end };
}
