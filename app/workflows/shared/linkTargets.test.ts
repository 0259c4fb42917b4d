import { config } from '../../core/config';
import { allCategories, categoryAll } from '../../state/categories';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import handshakes from '../../state/handshakes';
import navigation from '../../state/navigation';
import { destinationOf, readLink } from './linkTargets';

const { deep, pureDeepLink, securePureDeepLink, universal } = config.links;
const follow = (url: string) => destinationOf(readLink(url));
const home = allCategories.find(({ id }) => id === 3);

test.each([
  ['product/12abc', navigation.notificationToProduct({ target: { id: 12 } })],
  ['wish-offers/77', navigation.notificationToWishOffers({ target: { id: '77' } })],
  ['handshake/5', handshakes.get({ id: '5' })],
  ['chat', undefined],
  ['publish', navigation.publishProduct()],
  ['publish/4', navigation.publishProduct(undefined, { preSelectedGroup: { id: 4 } })],
  ['invite', navigation.resetAndNavigate({ target: 'Invite' })],
  ['products', navigation.myProducts({ target: 'all' })],
  ['wishes/expired', navigation.myWishes({ target: 'expired' })],
  ['wishes/other', navigation.myWishes({})],
  ['groups', navigation.myGroups()],
  ['groups/12/wishes', navigation.discoverGroup({ target: { groupId: 12, tab: 'wishes' } })],
  ['address/edit', navigation.addressEdit()],
  ['address', undefined],
  ['finder/other', undefined],
  ['notifications/edit', promptAllowPushNotifications],
  ['search', navigation.resetAndNavigate({ target: 'Finder' })],
  [
    'search/3/mesa-de-ba%C3%B1o',
    navigation.search({ type: 'Search', target: { category: home, text: 'mesa de baño' } }),
  ],
  [
    'search/abc/100%',
    navigation.search({ type: 'Search', target: { category: categoryAll, text: '100%' } }),
  ],
  [
    'discover/wishes',
    navigation.search({ type: 'Discover', isWish: true, target: { category: categoryAll } }),
  ],
  ['discover/friend-wishes', navigation.friendsWishes()],
  [
    'ext?url=https%3A%2F%2Fa.example%2F%3Fb%3D1',
    navigation.externalLink({ target: { url: 'https://a.example/?b=1' } }),
  ],
  ['ext?url=tel:112', undefined],
  ['ext?url=https://a.example/%', undefined],
  ['constructor', undefined],
  ['', undefined],
])('the deep link %s', (path, destination) => {
  for (const prefix of [deep, pureDeepLink, securePureDeepLink]) {
    expect(follow(prefix + path)).toEqual(destination);
  }
});

test.each([
  ['@ana?from=web', navigation.profile({ target: { username: 'ana' } })],
  ['g/123-lamp', navigation.notificationToProduct({ target: { idSlug: '123-lamp' } })],
  ['h/9-bici', handshakes.get({ idSlug: '9-bici' })],
  ['gr/2-vecinos', navigation.notificationToGroup({ target: { idSlug: '2-vecinos' } })],
  ['x/123', undefined],
  ['w', undefined],
])('the universal link %s', (path, destination) => {
  expect(follow(universal + path)).toEqual(destination);
});
