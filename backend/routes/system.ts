import { randomUUID } from 'node:crypto';
import { config } from '../../app/core/config';
import type { PreWelcomeCard } from '../../app/core/records';
import { type Routes, refuse, textOf, type Visit } from '../http';

const preWelcomeCards = (address: Visit['address']): (PreWelcomeCard & { testType: string })[] => [
  {
    message: 'Marcos necesita esto:',
    title: 'Patinete para ir al trabajo',
    description:
      'Mi oficina está a veinte minutos andando. Si tienes uno parado en casa, le doy uso.',
    image: address('/pictures/gifts/scooter.jpg'),
    label: 'Ver más',
    testType: 'A',
  },
  {
    message: 'Lucía regala esto:',
    title: 'Tetera para las tardes de invierno',
    description: 'Me regalaron otra y esta sigue como nueva. Me gustaría que alguien la disfrute.',
    image: address('/pictures/gifts/teapot.jpg'),
    label: 'Ver un poco más',
    testType: 'A',
  },
  {
    message: 'Olga acaba de crear:',
    title: 'El grupo Huertos de balcón',
    description: 'Semillas, macetas y esquejes que pasan de un balcón a otro.',
    image: address('/pictures/gifts/seedlings.jpg'),
    label: 'Ver todavía más',
    testType: 'A',
  },
];

/** What the application asks before anybody has signed in. */
export const openRoutes: Routes<Visit> = {
  'GET /status-server/api/system/status': ({ state }) => {
    const { active, message } = state.service;
    return { active, message };
  },
  'POST /api/system/version': ({ state }) => ({
    allowed: state.service.versionAllowed,
    config: { bid: { defaultPoints: { friends: 0, noFriends: 1 } } },
    apiEndpoint: null,
  }),
  'GET /api/onboarding/cards': ({ address }) => preWelcomeCards(address),
  'POST /short-links': ({ state, body, address, caller }) => {
    // Members and items have their pages here, and the website's address on phones.
    const link = textOf(body.link).replace(address('/yb/'), config.links.universal);
    if (!/^https?:\/\//.test(link)) refuse(422);
    const code = randomUUID().slice(0, 8);
    // No phone is there to open it, so the browser starts the application by it.
    state.shortLinks.set(code, `${caller}/?link=${encodeURIComponent(link)}`);
    return { shortLink: address(`/short-links/${code}`) };
  },
  'DELETE /api/user/device/:token': ({ state, params }) => {
    state.devices = state.devices.filter(({ token }) => token !== params.token);
  },
};

export const deviceRoutes: Routes = {
  'POST /api/user/device': ({ state, me, body }) => {
    const [token, uniqueId] = [textOf(body.token), textOf(body.uniqueId)];
    if (!state.service.deviceAllowed) {
      const hint = {
        title: 'Este dispositivo no puede usar Yorbel',
        body: 'Escríbenos si crees que es un error.',
        action: 'Entendido',
      };
      return { allowed: false, hint };
    }
    state.devices = state.devices.filter((device) => device.uniqueId !== uniqueId);
    state.devices.push({ token, uniqueId, memberId: me.id });
    return { allowed: true };
  },
};
