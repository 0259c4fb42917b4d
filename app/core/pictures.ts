import type { PhotoVariant, UserSummary } from './records';
import { getFullUrl } from './utilities';

/** An address that came alone has no measures. */
type Variant = Pick<PhotoVariant, 'url'> & Partial<PhotoVariant>;
export type Variants = { image: Variant; thumbnail: Variant };
type Given = string | Variant | Partial<Variants> | null | undefined;

/** Depending on the answer, the photo of an item is an address, a list, a flat record or absent. */
interface Pictured {
  photos?: Given | readonly Given[];
  photo?: Given | readonly Given[];
}

function read(given: Given): Variants | undefined {
  if (!given) return undefined;
  const single = typeof given === 'string' ? { url: given } : 'url' in given ? given : undefined;
  const { image = single, thumbnail = image } = given as Partial<Variants>;
  return thumbnail && { image: image ?? thumbnail, thumbnail };
}
const readAll = (given: Pictured['photo']) =>
  ([given].flat() as Given[]).flatMap((photo) => read(photo) ?? []);

/** The photos of a gift or a wish, however the back-end wrote them. */
export function photosOf({ photos, photo }: Pictured) {
  const all = readAll(photos);
  return all.length ? all : readAll(photo);
}
export const photoOf = (item: Pictured) => photosOf(item)[0];

interface Faced {
  picture?: string | null;
  avatar?: Partial<UserSummary['avatar']> | null;
}
const noFace = getFullUrl('assets/img/face3.png');

/** The address of a member's picture. */
export const faceOf = ({ avatar, picture }: Faced) => avatar?.image || picture || noFace;
/** The same for small circles. */
export const smallFaceOf = (member: Faced) => member.avatar?.thumbnail || faceOf(member);
