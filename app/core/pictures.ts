import type { Photo, PhotoVariant, UserSummary } from './records';
import { getFullUrl } from './utilities';

/** An address that came alone has no measures. */
type Variant = Pick<PhotoVariant, 'url'> & Partial<PhotoVariant>;
type Variants = { image: Variant; thumbnail: Variant };
type Given = string | Variant | Partial<Photo> | null | undefined;

/** Depending on the answer, the photo of an item is an address, a list, a flat record or absent. */
interface Pictured {
  photos?: Given | readonly Given[];
  photo?: Given | readonly Given[];
}

function read(given: Pictured['photo']): Variants | undefined {
  const [first] = [given].flat() as Given[];
  if (!first) return undefined;
  const single = typeof first === 'string' ? { url: first } : 'url' in first ? first : undefined;
  const { image = single, thumbnail = image } = first as Partial<Photo>;
  return thumbnail && { image: image ?? thumbnail, thumbnail };
}

/** The first photo of a gift or a wish, however the back-end wrote it. */
export const photoOf = ({ photos, photo }: Pictured) => read(photos) ?? read(photo);

interface Faced {
  picture?: string | null;
  avatar?: Partial<UserSummary['avatar']> | null;
}
const noFace = getFullUrl('assets/img/face3.png');

/** The address of a member's picture. */
export const faceOf = ({ avatar, picture }: Faced) => avatar?.image || picture || noFace;
/** The same for small circles. */
export const smallFaceOf = (member: Faced) => member.avatar?.thumbnail || faceOf(member);
