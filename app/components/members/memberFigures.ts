import type { IconName } from '../../assets/glyphs';
import type { UserSummary } from '../../core/records';

type Member = Partial<Pick<UserSummary, 'activity' | 'handshakes'>>;

/** What a member gives and wishes now, and how often it came to a handshake. */
export function figuresOf({ activity, handshakes }: Member) {
  const { giving = 0, wishing = 0, requesting = 0 } = activity ?? {};
  const { byProduct = 0, byWish = 0 } = handshakes ?? {};
  return {
    gifts: { now: giving, done: byProduct },
    wishes: { now: wishing + requesting, done: byWish },
  };
}

interface Face {
  icon: IconName;
  color: 'green' | 'yellow' | 'orange' | 'red';
}
const faces: Face[] = [
  { icon: 'smile', color: 'green' },
  { icon: 'neutral', color: 'yellow' },
  { icon: 'sad', color: 'orange' },
  { icon: 'sad', color: 'red' },
];
/** The more often others reported a member, the sadder. */
export const reportFace = (count: number) => faces[Math.min(count, 3)] as Face;
