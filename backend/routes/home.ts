import type { Promotion, ServerDialog, WizardContent } from '../../app/core/records';
import { type Call, listOf, metaOf, pageOf, type Routes, refuse, type Visit } from '../http';

const link = (path: string) => `yorbel://yorbel/${path}`;
const event = (category: string, action: string) => ({ category, action });

const dialog: ServerDialog = {
  id: 1,
  title: 'El barrio se mueve',
  description: 'Este mes tus vecinos han regalado más de cien cosas. ¿Te animas con la tuya?',
  illustration: 'gifts',
  opening_event: event('CMS', 'Dialogo del mes - Abierto'),
  accept: {
    text: 'Publicar un regalo',
    event: event('CMS', 'Dialogo del mes - Aceptado'),
    action: { deepLink: link('publish') },
  },
  cancel: { text: 'Ahora no', event: event('CMS', 'Dialogo del mes - Cerrado') },
};

const promotions = (address: Visit['address']): Record<string, Promotion> => ({
  1: {
    title: 'Operación trastero',
    text: 'Elige tres cosas que lleven un año sin salir del armario y regálalas esta semana. Quien las reciba las estrenará, y tú ganarás espacio y llaves.',
    image: address('/pictures/gifts/suitcase.jpg'),
    action: { label: 'Publicar un regalo', deepLink: link('publish') },
  },
  2: {
    title: 'Vuelta al cole sin comprar',
    text: 'Mochilas, libros y estuches que ya tienen casa buscan otra. Mira lo que regalan tus vecinos antes de pasar por la tienda.',
    image: address('/pictures/gifts/school-bag.jpg'),
    action: { label: 'Ver regalos', deepLink: link('discover/products/6') },
  },
});

const wizard = (address: Visit['address']): { list: string[]; content: WizardContent } => ({
  list: [
    'MOTIVATION',
    'ADDRESS',
    'USERNAME',
    'AVATAR',
    'PUBLISH',
    'TUTORIAL',
    'SUCCESS',
    'INTERESTS',
  ],
  content: {
    MOTIVATION: [
      {
        text: 'En casa guardamos cosas que no usamos.<br>Otra persona las está buscando ahora mismo.',
        image: { uri: address('/pictures/gifts/bookcase.jpg'), width: 280, height: 210 },
        event: event('Onboarding', 'Motivation 1'),
      },
      {
        text: 'Regálalas a quien quieras.<br>Cada regalo te da llaves para pedir lo que necesites.',
        image: { uri: address('/pictures/gifts/bicycle.jpg'), width: 280, height: 210 },
        event: event('Onboarding', 'Motivation 2'),
      },
    ],
    INTERESTS: [
      { text: 'Regalar lo que no uso', event: event('Onboarding', 'Give'), illustration: 'GIVE' },
      { text: 'Conseguir lo que necesito', event: event('Onboarding', 'Get'), illustration: 'GET' },
      { text: 'Compartir con amigos', event: event('Onboarding', 'Share'), illustration: 'SHARE' },
      { text: 'Cumplir deseos', event: event('Onboarding', 'Grant'), illustration: 'GRANTING' },
      { text: 'Echar un vistazo', event: event('Onboarding', 'Look'), illustration: 'YORBEL' },
    ],
    PUBLISH: {
      mainSkipText: 'Lo haré más tarde',
      publishSkipText: 'Recuérdamelo en unos días',
      fulfillOthersWishes: 'Cumplir el deseo de otra persona',
    },
  },
});

/** A page of cards or notices. Their pictures are addresses, or keys of the application's own. */
function newsPage<News extends { image: string }>(call: Call, all: News[], usual: number) {
  const data = pageOf(all, call.query, usual).map((news) => ({
    ...news,
    image: news.image.startsWith('/') ? call.address(news.image) : news.image,
  }));
  return { data, meta: metaOf(all.length, call.query, usual) };
}
function markRead(all: { id: number; read: boolean }[], read: unknown) {
  const ids = new Set(listOf(read).map(String));
  for (const news of all) if (ids.has(String(news.id))) news.read = true;
}
const countUnread = (all: { read: boolean }[]) => all.filter(({ read }) => !read).length;

export const homeRoutes: Routes = {
  'GET /api/user/timeline': (call) => newsPage(call, call.me.cards, 30),
  'GET /api/user/timeline/cards/summary': ({ me }) => ({ notifications: countUnread(me.cards) }),
  'PUT /api/user/timeline/cards/read': ({ me, body }) => markRead(me.cards, body.cards),
  'DELETE /api/user/timeline/cards/:id': ({ me, params }) => {
    me.cards = me.cards.filter(({ id }) => String(id) !== params.id);
  },

  'GET /api/feed': (call) => newsPage(call, call.me.notices, 10),
  'GET /api/feed/unread/count': ({ me }) => ({ unreadCount: countUnread(me.notices) }),
  'POST /api/feed/flag-as-read': ({ me, body }) => markRead(me.notices, body.ids),

  'GET /api/user/flags': ({ me }) => ({ data: me.flags }),
  'PUT /api/user/flags/:id': ({ me, params }) => {
    me.flags = me.flags.filter(({ id }) => String(id) !== params.id);
  },
  'GET /api/cms/modals': ({ me }) => (me.hasDialog ? dialog : null),
  'POST /api/cms/modals/:id': ({ me }) => {
    me.hasDialog = false;
  },
  'GET /api/promotions/:id': ({ address, params }) =>
    promotions(address)[params.id ?? ''] ?? refuse(404),
  'GET /api/wizard/requirements': ({ address }) => wizard(address),
};
