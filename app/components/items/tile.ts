import type { ReactNode } from 'react';
import { formatDistance } from '../../core/format';
import { faceOf, photoOf, smallFaceOf } from '../../core/pictures';
import type { ProductSummary, UserSummary, WishSummary } from '../../core/records';

/** What a tile shows: a gift or a wish, or the member who asks for one. */
export interface Tile {
  name: string;
  /** The second line; a member's karma level stands there otherwise. */
  detail?: ReactNode;
  karmaLevel?: string;
  /** The item's photo, or a member's picture. */
  picture?: string;
  avatar?: Partial<UserSummary['avatar']>;
  /** The small picture at the corner: the owner's. */
  thumbnail?: string;
  /** The item has no photo: its owner's picture stands in. */
  defaultImage?: boolean;
  /** In euros. */
  price?: number;
  completed?: boolean;
  reserved?: boolean;
  /** There are several pieces, so it can be reserved and still be had. */
  multiple?: boolean;
  offering?: boolean;
  keysLess?: boolean;
  urgent?: boolean;
  /** About a request: its chat, which knows the gift. */
  chat?: { subject: { product: Parameters<typeof photoOf>[0] } };
}

/** What may stand on the picture, the most important first. */
const labels = [
  { status: 'completed', color: 'green' },
  { status: 'reserved', color: 'darkgray' },
  { status: 'offering', color: 'green' },
  { status: 'keysLess', color: 'orange' },
  { status: 'urgent', color: 'orange' },
] as const;

export const labelOf = (tile: Omit<Tile, 'name'>) =>
  labels.find(({ status }) => tile[status] && !(status === 'reserved' && tile.multiple));

export function pictureOf(tile: Tile, showProductPhoto = false) {
  const gift = showProductPhoto && photoOf(tile.chat?.subject.product ?? {});
  if (gift) return gift.thumbnail.url;
  const { avatar, defaultImage, thumbnail, picture } = tile;
  return faceOf({ avatar, picture: defaultImage ? thumbnail : picture });
}

/** The tile of a gift or a wish in a feed. */
export function tileOf(item: ProductSummary | WishSummary): Tile {
  const { user } = item;
  // One's own gifts lie at no distance.
  const distance = user.distance ? [formatDistance(user.distance)] : [];
  return {
    ...item,
    name: 'title' in item ? item.title : item.name,
    detail: [...distance, user.name].join(' · '),
    karmaLevel: user.karmaLevel,
    picture: photoOf(item)?.thumbnail.url,
    avatar: item.defaultImage ? user.avatar : undefined,
    thumbnail: smallFaceOf(user),
  };
}
