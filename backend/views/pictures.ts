import { randomBytes } from 'node:crypto';
import type { Photo } from '../../app/core/records';
import { fieldsOf, listOf, numberOf, refuse, textOf, type Visit } from '../http';
import { defaultFace } from '../rules/news';
import type { State, StoredPhoto } from '../state';

const whole = ({ address }: Pick<Visit, 'address'>, url: string) =>
  url.startsWith('/') ? address(url) : url;
/** The application knows thumbnails by the end of their address. */
const thumbnailOf = (url: string) =>
  url.replace(/^(\/(?:pictures|uploads)\/.+)\.\w+$/, '$1-thumb.jpg');

export function photoView(visit: Pick<Visit, 'address'>, photo: StoredPhoto): Photo {
  return {
    image: { ...photo, url: whole(visit, photo.url) },
    thumbnail: { ...photo, url: whole(visit, thumbnailOf(photo.url)) },
  };
}

export function faceView(visit: Pick<Visit, 'address'>, picture = defaultFace) {
  const image = whole(visit, picture);
  return {
    picture: image,
    avatar: {
      image,
      thumbnail: picture === defaultFace ? image : whole(visit, thumbnailOf(picture)),
    },
  };
}

/** The path that an address of this server stands for; other addresses stay as they are. */
export const pathOf = (url: string) =>
  url.replace(/^https?:\/\/[^/]+(?=\/(pictures|uploads)\/)/, '');

/** Reads back the photos that an upload was answered with. Another server would learn who looks. */
export const readPhotos = (photos: unknown): StoredPhoto[] =>
  listOf(photos).flatMap((photo) => {
    const image = fieldsOf(fieldsOf(photo).image ?? photo);
    const url = pathOf(textOf(image.url));
    if (!/^\/(pictures|uploads)(\/\w[\w.-]*)+$/.test(url)) return [];
    return [{ url, width: numberOf(image.width, 800), height: numberOf(image.height, 600) }];
  });

/** Width and height from the header of a PNG or JPEG; a common size for other kinds. */
function sizeOf(bytes: Buffer): { width: number; height: number } {
  if (bytes.subarray(1, 4).toString('latin1') === 'PNG' && bytes.length > 24) {
    return { width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) };
  }
  // A JPEG is a row of segments, each with its length; the one that starts a frame has the size.
  for (
    let at = 2;
    at + 9 < bytes.length && bytes[at] === 0xff;
    at += 2 + bytes.readUInt16BE(at + 2)
  ) {
    const mark = bytes[at + 1] ?? 0;
    if (mark >= 0xc0 && mark <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(mark)) {
      return { width: bytes.readUInt16BE(at + 7), height: bytes.readUInt16BE(at + 5) };
    }
  }
  return { width: 800, height: 600 };
}

/** Keeps a picture that came as a data address. */
export function keepPicture(state: State, picture: unknown): StoredPhoto {
  const [kind = '', data = ''] = typeof picture === 'string' ? picture.split(',', 2) : [];
  const type = /^data:image\/(jpe?g|png|gif|webp);base64$/.exec(kind)?.[1];
  const bytes = Buffer.from(data, 'base64');
  if (!type || !bytes.length) refuse(422, { error: 'picture', message: 'La imagen no es válida.' });
  const id = randomBytes(8).toString('hex');
  const contentType = `image/${type === 'jpg' ? 'jpeg' : type}`;
  state.uploads.set(id, { type: contentType, bytes, lifetime: 3600 });
  return { url: `/uploads/${id}.${type}`, ...sizeOf(bytes) };
}
