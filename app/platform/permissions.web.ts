import type { permissions as phone } from './permissions';

const asStatus = { granted: 'authorized', denied: 'denied', prompt: 'undetermined' } as const;

/** A browser asks for the position only; the others need nobody's leave. */
export const permissions: typeof phone = {
  async check(name) {
    if (name !== 'location') return 'authorized';
    const answer = await navigator.permissions?.query({ name: 'geolocation' });
    return answer ? asStatus[answer.state] : 'denied';
  },
  async request(name) {
    if (name === 'location' && navigator.geolocation) {
      await new Promise<unknown>((done) => navigator.geolocation.getCurrentPosition(done, done));
    }
    return permissions.check(name);
  },
  // Only the member can open a browser's settings.
  openSettings: async () => undefined,
};
