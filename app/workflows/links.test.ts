import { analytics } from '../core/analytics/analytics';
import { navigate } from '../core/navigator/navigator';
import system from '../core/system';
import auth from '../state/auth';
import invitationCode from '../state/invitationCode';
import navigation from '../state/navigation';
import { linksWorkers } from './links';
import { withWorkers } from './testing';

const { signIn, startPhone } = withWorkers(linksWorkers);
const follow = (path: string) => navigation.followLink(`yorbel://yorbel/${path}`);
/** The phone of a member whose start has ended. */
async function openHome() {
  const phone = await signIn('lucia@yorbel.test');
  phone.dispatch(navigate('Home'));
  phone.dispatch(system.rehydratated());
  return phone;
}

test('a link waits for the end of the start and for a member, and the last one counts', async () => {
  const phone = await startPhone();
  const chats = () => phone.sent(navigation.notificationToChat);
  await phone.run(follow('chat/8'));
  await phone.run(follow('chat/9'));
  phone.dispatch(system.rehydratated());
  await phone.run(navigation.followParkedLink());
  expect(chats()).toEqual([]);

  phone.dispatch(auth.setToken({ access_token: 'x' } as never));
  phone.dispatch(navigate('Home'));
  await phone.run(navigation.followParkedLink());
  await phone.run(navigation.followParkedLink());
  expect(chats()).toMatchObject([{ action: { target: { id: '9' } } }]);
});

test.each([
  ['VerifyEmail', false],
  ['PostWelcome', false],
  ['IntroduceInvitationCode', false],
  ['SelectAddress', false],
  ['SystemUpdateApp', false],
  ['NoConnectionFound', false],
  ['MyAddress', true],
  ['Home', true],
] as const)('a link leads a member away from %s: %s', async (routeName, isLed) => {
  const phone = await openHome();
  phone.dispatch(navigate(routeName as 'Home'));
  await phone.run(follow('chat/9'));
  expect(phone.sent(navigation.notificationToChat)).toHaveLength(isLed ? 1 : 0);

  phone.dispatch(navigate('Home'));
  await phone.run(navigation.followParkedLink());
  expect(phone.sent(navigation.notificationToChat)).toHaveLength(1);
});

test('an invitation is checked for a visitor and applied for a member', async () => {
  const visitor = await startPhone();
  await visitor.run(follow('invite/ABC'));
  expect(visitor.sent(invitationCode.check)).toEqual([]);
  visitor.dispatch(system.rehydratated());
  await visitor.run(navigation.followParkedLink());
  expect(visitor.sent(invitationCode.check)).toMatchObject([{ code: 'ABC' }]);

  const lucia = await openHome();
  await lucia.run(follow('invite/XYZ?e=Promo'));
  expect(lucia.sent(invitationCode.apply)).toMatchObject([{ code: 'XYZ' }]);
});

test('a link reports the event that it names in full', async () => {
  const track = jest.spyOn(analytics, 'trackEvent');
  const lucia = await openHome();
  await lucia.run(follow('product/123?e=Promo'));
  await lucia.run(follow('product/123?e=Promo&p=Open%20it'));
  expect(track.mock.calls).toEqual([[{ category: 'Promo', action: 'Open it' }]]);
  expect(lucia.sent(navigation.notificationToProduct)).toHaveLength(2);
});
