import type { IconName } from '../../assets/glyphs';
import { photoOf } from '../../core/pictures';
import { type Id, type PointsMovement, sameId, type UserProfile } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';

interface Look {
  label: string;
  icon: IconName;
  /** Of the label and the amount. */
  color: string;
  /** Behind the icon. */
  ground: string;
  /** The word before the other member's name. */
  origin: 'of' | 'for' | 'by' | 'to';
}

const bonus: Look = {
  label: trans('myPoints.types.bonus'),
  icon: 'star',
  color: Colors.green,
  ground: Colors.greenFaded,
  origin: 'of',
};
const gift: Look = {
  label: trans('myPoints.types.presents'),
  icon: 'gift',
  color: Colors.orange,
  ground: Colors.orangeFaded,
  origin: 'for',
};
const wish: Look = {
  label: trans('myPoints.types.wish'),
  icon: 'gift',
  color: Colors.pink,
  ground: Colors.pinkFaded,
  origin: 'of',
};

/** What isn't here is a bonus. */
const looks: Record<string, ((amount: number) => Partial<Look>) | undefined> = {
  'request-points': (amount) =>
    amount > 0 ? gift : { ...wish, origin: amount < 0 ? 'of' : 'for' },
  'receiver-donation': () => ({ origin: 'by' }),
  'giver-donation': () => ({ origin: 'for' }),
  'user-donation': (amount) => ({
    label: trans('myPoints.types.donation'),
    origin: amount > 0 ? 'by' : 'to',
  }),
  'init-activity': () => ({ label: trans('myPoints.types.historic'), color: Colors.darkgray }),
  'user-purchase': () => ({ label: 'Compra de llaves' }),
};

export const lookOf = ({ type, amount }: PointsMovement): Look => ({
  ...bonus,
  ...looks[type]?.(amount),
});

type Sides = Pick<PointsMovement, 'type' | 'amount' | 'sourceUser' | 'destUser'>;

/** Who the keys came from or went to, where the kind of the movement tells. */
function nameOf({ type, amount, sourceUser, destUser }: Sides, myId?: Id) {
  const other = [destUser, sourceUser].find((user) => user && !sameId(user.id, myId));
  switch (type) {
    case 'init-activity':
      return destUser?.name;
    case 'request-points':
      return other?.name;
    case 'present-points':
      return sourceUser && (amount < 0 ? destUser : sourceUser)?.name;
    case 'user-donation':
    case 'receiver-donation':
      return other?.name ?? (sourceUser ? undefined : trans('myPoints.admin'));
    default:
      return undefined;
  }
}

/** "de @Bruno": nothing where no other member had a part in it. */
export function otherPartyOf(movement: PointsMovement, myId?: Id) {
  const origin = trans(`myPoints.${lookOf(movement).origin}`);
  if (movement.type === 'admin-transfer') return `${origin} ${trans('myPoints.admin')}`;
  const name = nameOf(movement, myId);
  return name && `${origin} @${name}`;
}

type Sight =
  | { kind: 'bought' | 'icon' }
  | { kind: 'keys'; count: string }
  | { kind: 'karma'; level: number }
  | { kind: 'photo'; url: string };

/** What stands beside a movement: the back-end names a badge, or sends a picture. */
export function sightOf({ type, image }: PointsMovement): Sight {
  if (type === 'user-purchase') return { kind: 'bought' };
  const [, badge, value = ''] =
    (typeof image === 'string' && image.match(/^(points|karma)-(.*)$/)) || [];
  if (badge === 'points') return { kind: 'keys', count: value === '+' ? '' : value };
  if (badge === 'karma') return { kind: 'karma', level: Number(value) };
  const url = photoOf({ photos: image })?.thumbnail.url;
  return url ? { kind: 'photo', url } : { kind: 'icon' };
}

/** "+3", "-1" */
export const signed = (amount: number) => (amount > 0 ? `+${amount}` : String(amount));

/** The keys that didn't come from the weekly top-up. */
export const earnedOf = (balance?: Partial<UserProfile['balance']>) =>
  (balance?.balance ?? 0) - (balance?.availableKarmaBalance ?? 0);
