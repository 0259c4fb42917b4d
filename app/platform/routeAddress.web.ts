import { listen, startedWith } from './browser';
import type { routeAddress as phone } from './routeAddress';

export const routeAddress: typeof phone = {
  initial() {
    const routeName = startedWith('route');
    return routeName ? { routeName, params: JSON.parse(startedWith('params') ?? '{}') } : null;
  },
  onOpen: (listener) => listen('route', listener),
};
