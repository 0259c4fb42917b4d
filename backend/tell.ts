import type { Member, State } from './state';

/** News for a member: a card of the home deck and a notice of the feed. */
export function tell(
  state: State,
  member: Member,
  news: { name: string; title: string; body: string; image: string; label: string; link: string },
) {
  const { name, title, body, image, label, link } = news;
  const action = { label, deepLink: `yorbel://yorbel/${link}` };
  const imageType = image.startsWith('/') ? 'Image@Izq' : 'Icon@Izq';
  const id = state.newId();
  member.cards.unshift({ id, name, title, body, image, imageType, action, urc: true, read: false });
  member.notices.unshift({ id, read: false, image, text: `${title} ${body}`, action });
}
