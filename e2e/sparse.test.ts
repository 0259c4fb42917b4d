import { setTimeout } from 'node:timers/promises';
import type { ActivityItem, Group, UserProfile, Wish } from '../app/core/records';
import { withBrowser } from './browser';
import { signIn } from './signIn';
import { ask } from './trouble';

const phone = withBrowser();

test('records that tell no more than they must fill every main page', async () => {
  await phone.answerSparsely(true);
  await signIn(phone);
  const marcos = await ask<UserProfile>(phone, '/api/user/marcos/show');
  const groups = await ask<{ data: Group[] }>(phone, '/api/user/groups');
  const groupId = groups.data[0]?.id;
  const ofMarcos = { id: marcos.id };
  const [gift] = await ask<ActivityItem[]>(phone, `/api/user/${marcos.id}/give-list`);
  const [wish] = await ask<ActivityItem[]>(phone, `/api/user/${marcos.id}/wishes/list`);
  const pages: [name: string, params?: object][] = [
    ['Profile'],
    ['Profile', { profile: ofMarcos }],
    ['ProfileHandshakes'],
    ['ProfileHandshakes', ofMarcos],
    ['ProfileRatings', ofMarcos],
    ['ProfileThanks', ofMarcos],
    ['ProfileReports', ofMarcos],
    ['Ranking'],
    ['UserFriends', { user: marcos }],
    ['FriendRequests'],
    ['FriendsSuggestions'],
    ['MyGroups'],
    ['GroupFinder'],
    ['Group', { groupId }],
    ['DiscoverGroupGifts', { groupId }],
    ['DiscoverProducts'],
    ['DiscoverWishes'],
    ['MyProducts'],
    ['MyFavoritesProducts'],
    ['ProductsChatsV2'],
    ['Product', { product: { id: gift?.id } }],
    ['Wish', { wish: { id: wish?.id } }],
    ['ProfessionalInfo', { profileId: marcos.id }],
    ['Payment', { subjectId: 1, amount: 18.5 }],
    ['Levels'],
    ['MyPoints'],
    ['MyProfile'],
    ['MenuIndex'],
  ];
  for (const [name, params] of pages) {
    await phone.openRoute(name, params);
    await phone.page().getByTestId(name).last().waitFor();
    await setTimeout(400); // until its records are there
    const text = await phone.page().locator('body').innerText();
    expect([name, /Ups\.\.\.|\{\{|undefined|NaN/.exec(text)]).toEqual([name, null]);
  }
}, 60_000);

test('a gift that comes with a title alone is offered for a wish', async () => {
  await phone.answerSparsely(true);
  await signIn(phone, 'marcos@yorbel.test');
  const { data } = await ask<{ data: Wish[] }>(phone, '/api/wish/search?text=Gafas de lupa');
  await phone.openRoute('OfferFromMyList', { wish: data[0] });
  await phone.touch('Caja de herramientas');
  await phone.fill('¿Algo que decirle a Rosa?', 'La lupa va dentro');
  await phone.press('Continuar');
  await phone.sees('Así se verá tu oferta');
  await phone.press('Continuar');
  await phone.sees('Retirar');
});
