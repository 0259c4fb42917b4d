import type { KarmaRequirement, KarmaStatus, KarmaValue } from '../../core/records';

/** The level that the page opens on: the next one to reach, or the last. */
export const nextLevel = (mine: number, { levels }: Pick<KarmaStatus, 'levels'>) =>
  Math.min(mine + 1, levels.length - 1);

/** The member's progress shows up to the next level; further ones only tell what they ask for. */
export const isInReach = (level: number, mine: number) => level < mine + 2;

const ranks: Record<string, number | undefined> = { green: 90, yellow: 60, orange: 25, red: 10 };
const rankOf = (color?: KarmaValue) => ranks[String(color)] ?? Number.NaN;

/** What a requirement is drawn as. */
export function kindOf({ type, amount, color }: KarmaRequirement) {
  if (type === 'welldone' || type === 'welcome') return 'text';
  if (typeof amount === 'number') return 'amount';
  return color ? 'color' : 'tick';
}

/** Whether the member's value is as good as the level asks for. */
export function isMet(requirement: KarmaRequirement, current?: KarmaValue) {
  switch (kindOf(requirement)) {
    case 'amount':
      return Number(current ?? 0) >= Number(requirement.amount);
    case 'color':
      return rankOf(current) >= rankOf(requirement.color);
    default:
      return current === true;
  }
}

/** "Perfil Validado" */
export const capitalizeWords = (text: string) =>
  text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());
