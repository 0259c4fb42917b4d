import { eventTwin } from './browser';
import type { mixpanel as phone } from './mixpanel';

export const mixpanel: typeof phone = { ...eventTwin('mixpanel'), start() {} };
