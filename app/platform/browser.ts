import type { EventService } from './eventService';

/**
 * How development and browser tests talk with the twins of the phone's services: events on `window`
 * named "yorbel:…". A push message arrives by
 * `dispatchEvent(new CustomEvent('yorbel:push', { detail: { notification, data } }))`.
 */
export function listen<Detail>(name: string, listener: (detail: Detail) => void) {
  const hear = (event: Event) => listener((event as CustomEvent<Detail>).detail);
  globalThis.addEventListener?.(`yorbel:${name}`, hear);
  return () => globalThis.removeEventListener?.(`yorbel:${name}`, hear);
}

export function tell(name: string, detail: unknown) {
  globalThis.dispatchEvent?.(new CustomEvent(`yorbel:${name}`, { detail }));
}

/** Tells the page instead of the outside service. */
export const eventTwin = (service: string): EventService => ({
  setUser: (id, properties) => tell('analytics', { service, id, properties }),
  track: (name, properties) => tell('analytics', { service, name, properties }),
});

/** What the page's address says: `?link=yorbel://yorbel/chat/9` starts the application by a link. */
export const startedWith = (name: string) =>
  new URLSearchParams(globalThis.location?.search).get(name);

/** What a network would give the application to prove whose account it is. */
export const testTokenOf = (account: string) => `test:${account}`;

/** Stands in for a social network's own page: any e-mail address is an account there. */
export function askForTestAccount(network: string) {
  const email = globalThis.prompt?.(`Cuenta de prueba de ${network} (correo electrónico):`)?.trim();
  if (!email) return null;
  const [name = ''] = email.split('@');
  return { id: email, email, name, accessToken: testTokenOf(email) };
}
