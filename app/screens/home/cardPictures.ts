import { imageNamed, type Picture, rankPicture } from '../../assets/images';
import { config } from '../../core/config';

type CardPicture =
  | { kind: 'reactivate' }
  | { kind: 'keys'; amount?: string }
  | { kind: 'rank'; source?: Picture }
  | { kind: 'symbol'; source?: Picture; isTinted: boolean; isLogo: boolean }
  | { kind: 'photo'; uri: string };

/** Silhouettes that take the colour of the brand. */
const tinted = ['bell', 'location'];

/** Phones load nothing over a plain connection, but for what the local back-end sends. */
const secured = (address: string) =>
  address.startsWith(config.api.url) ? address : address.replace('http://', 'https://');

/** What a card shows for the code or address that the back-end sends: "points-3", "bell". */
export function pictureOf(image: string, imageType?: string): CardPicture {
  if (image === 'reactivate') return { kind: 'reactivate' };
  const address = secured(image);
  // The service itself speaks through the address of its status server.
  const isService = address === secured(config.status.url);
  const isCode = imageType === 'Icon@Izq' || isService || !address.includes('http');
  if (!isCode) return { kind: 'photo', uri: address };

  const [name = '', value] = isService ? ['yorbel'] : image.split('-');
  if (name === 'points') return { kind: 'keys', amount: value === '+' ? undefined : value };
  if (name === 'karma') return { kind: 'rank', source: rankPicture(Number(value)) };
  return {
    kind: 'symbol',
    source: imageNamed(name),
    isTinted: tinted.includes(name),
    isLogo: name === 'yorbel',
  };
}
