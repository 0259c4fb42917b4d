import type { Photo, PhotoVariant, UserSummary } from './records';
import { getFullUrl } from './utilities';

/** An address alone comes without its measures. */
type Variant = Pick<PhotoVariant, 'url'> & Partial<PhotoVariant>;
type Given = string | Partial<Photo> | Variant | null | undefined;
/** Depending on the answer, an item's photo is an address, a list, a flat record or absent. */
export interface Pictured {
  photos?: Given | readonly Given[];
  photo?: Given | readonly Given[];
}

function read(given: Pictured['photo']) {
  const first = [given].flat()[0] as Given;
  if (!first) return undefined;
  if (typeof first === 'string') return { image: { url: first }, thumbnail: { url: first } };
  const flat = 'url' in first ? (first as Variant) : undefined;
  const { image = flat, thumbnail = image } = first as Partial<Photo>;
  return thumbnail && { image: image ?? thumbnail, thumbnail };
}

/** The first photo of a gift or a wish, however the back-end wrote it. */
export const photoOf = ({ photos, photo }: Pictured = {}): Record<'image' | 'thumbnail', Variant> | undefined =>
  read(photos) ?? read(photo);

type Face = Partial<Pick<UserSummary, 'picture'>> & { avatar?: Partial<UserSummary['avatar']> };
const noFace = getFullUrl('assets/img/face3.png');

/** The address of a member's picture. */
export const faceOf = ({ avatar, picture }: Face = {}) => avatar?.image || picture || noFace;
/** The same for small circles. */
export const smallFaceOf = (member: Face = {}) => member.avatar?.thumbnail || faceOf(member);
