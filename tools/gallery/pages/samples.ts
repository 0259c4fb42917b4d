import type { Picture } from '../../../app/assets/images';
import type { Photo, ProductSummary, UserProfile, WishSummary } from '../../../app/core/records';
import { faces, gifts } from './photos';

const addressOf = (picture?: Picture) => (picture as { uri: string } | undefined)?.uri ?? '';
const photoAt = (url: string): Photo => ({
  image: { url, width: 800, height: 600 },
  thumbnail: { url, width: 800, height: 600 },
});

const names = ['Lucía Moreno', 'Abel', 'Bruno de la Fuente y Martínez de Irujo'];

/** Members with more and more behind them. */
export const members = faces.map((face, at) => {
  const picture = addressOf(face);
  return {
    id: at + 1,
    name: names[at],
    fullname: names[at],
    picture,
    avatar: { image: picture, thumbnail: picture },
    karmaLevel: `Karma ${at * 5}`,
    karmaLevelNumber: at * 5,
    handshakes: { total: at * 4, byProduct: at * 3, byWish: at },
    activity: { giving: at * 7, wishing: 0, requesting: at },
    distance: 400 + 9000 * at,
    commonFriendsCount: at,
    friendCount: 12 * at,
    isFriend: false,
    friendshipStatus: null,
    activeRecently: true,
    rating: 4.5,
    ratingCount: 12,
    thanksCount: 8,
    gratefulCount: 7,
    reports: { count: at },
    availableBalance: 5,
    bio: 'Me gusta arreglar bicicletas, y regalo las que ya no uso.',
  } as UserProfile;
});

/** As many gifts as a long feed holds, of all kinds. */
export const feed = Array.from({ length: 500 }, (_, id): ProductSummary => {
  const [name, photo] = gifts[id % gifts.length] as (typeof gifts)[number];
  return {
    id,
    name,
    photos: [photoAt(addressOf(photo))],
    user: members[id % members.length] as UserProfile,
    price: id % 9 === 8 ? 15 : 0,
    urgent: id % 5 === 4,
    reserved: id % 7 === 6,
    requiredPoints: 1,
    user_id: 1,
    multiple: false,
    completed: false,
    defaultImage: false,
    status: 10,
    requestCount: 0,
  };
});

export const wish: WishSummary = {
  id: 1,
  title: 'Un transportín para ir al veterinario',
  photo: [],
  user: members[0] as UserProfile,
  price: 0,
  urgent: false,
  reserved: false,
  completed: false,
  defaultImage: true,
};
