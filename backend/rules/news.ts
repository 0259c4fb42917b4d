import type { TimelineCard } from '../../app/core/records';
import type { Member, State } from '../state';
import { isBlockBetween } from './relations';

/** The application knows the default face by the end of its address. */
export const defaultFace = '/pictures/avatar.png';

export interface News {
  name: string;
  title: string;
  body: string;
  /** A path of this server, or a key of the application's own pictures. */
  image: string;
  label: string;
  /** Where it leads within the application. */
  link: string;
}

const deepLinkTo = (link: string) => `yorbel://yorbel/${link}`;

export function cardOf(
  state: State,
  { label, link, ...news }: News,
  more: Partial<TimelineCard> = {},
): TimelineCard {
  return {
    id: state.newId(),
    ...news,
    imageType: news.image.startsWith('/') ? 'Image@Izq' : 'Icon@Izq',
    action: { label, deepLink: deepLinkTo(link) },
    urc: true,
    read: false,
    ...more,
  };
}

/** Takes the cards that lead to what is no more off all decks. */
export function dropCards(state: State, link: string) {
  for (const member of state.members) {
    member.cards = member.cards.filter(({ action }) => action?.deepLink !== deepLinkTo(link));
  }
}

/**
 * Tells a member what another one did: a card of the home deck and a notice of the feed. Between two
 * who are blocked there is nothing to tell.
 */
export function tell(
  state: State,
  member: Member,
  author: Member,
  news: Omit<News, 'title' | 'image'>,
) {
  if (isBlockBetween(state, member.id, author.id)) return;
  const image = author.picture ?? defaultFace;
  const card = cardOf(state, { ...news, title: author.name, image });
  const { id, action } = card;
  member.cards.unshift(card);
  member.notices.unshift({ id, read: false, image, text: `${author.name} ${news.body}`, action });
}

/** The first cards of a new member, the latest first. */
export const firstCards: News[] = [
  {
    name: 'invite',
    title: 'Invita a tus amigos',
    body: 'Ganas una llave por cada amigo que se una con tu código, y tres más con el tercero.',
    image: 'megaphone',
    label: 'Invitar',
    link: 'invite',
  },
  {
    name: 'notifications',
    title: 'Que no se te escape nada',
    body: 'Activa las notificaciones y sabrás al momento quién quiere tus regalos.',
    image: 'bell',
    label: 'Activar',
    link: 'notifications/config',
  },
  {
    name: 'location',
    title: 'Regalos a la vuelta de la esquina',
    body: 'Comprueba que tu dirección está al día para ver lo más cercano.',
    image: 'location',
    label: 'Revisar',
    link: 'address/edit',
  },
  {
    name: 'points',
    title: 'Tienes llaves para gastar',
    body: 'Pide algo que te haga falta: cada semana recargamos tu saldo.',
    image: 'points-+',
    label: 'Mis llaves',
    link: 'points',
  },
  {
    name: 'welcome',
    title: '¡Te damos la bienvenida!',
    body: 'Empieza con algo fácil: regala una cosa que no hayas usado en un año.',
    image: 'yorbel',
    label: 'Publicar',
    link: 'publish',
  },
];
