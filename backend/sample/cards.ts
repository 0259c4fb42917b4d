import type { News } from '../rules/news';

/** What the service itself has to say to members who have been there for a while. */
export const cardsAt = (karma: number): News[] => [
  {
    name: 'karma',
    title: 'Tu karma está creciendo',
    body: 'Mira qué te falta para llegar al siguiente nivel.',
    image: `karma-${karma}`,
    label: 'Ver',
    link: 'levels-and-badges',
  },
  {
    name: 'reactivate',
    title: 'Un regalo ha caducado',
    body: 'Si lo sigues teniendo, vuelve a publicarlo con un toque.',
    image: 'reactivate',
    label: 'Reactivar',
    link: 'products/expired',
  },
  {
    name: 'ranking',
    title: 'El ranking de tus amigos se mueve',
    body: 'Mira quién ha compartido más este año.',
    image: 'home.star',
    label: 'Ver',
    link: 'friend-ranking',
  },
  {
    name: 'promotion',
    title: 'Operación trastero',
    body: 'Tres cosas que no usas, tres vecinos contentos.',
    image: 'gifts',
    label: 'Me apunto',
    link: 'promotion/1',
  },
  {
    name: 'groups',
    title: 'Hay grupos cerca de ti',
    body: 'Encuentra a la gente que comparte lo que te gusta.',
    image: 'friends',
    label: 'Buscar',
    link: 'searchgroups',
  },
  {
    name: 'donation',
    title: 'Yorbel vive de ti',
    body: 'Una pequeña donación ayuda a que el barrio siga compartiendo.',
    image: 'premium.donationsHeart3',
    label: 'Donar',
    link: 'donations',
  },
];
