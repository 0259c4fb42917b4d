import { eventTwin } from './browser';
import type { facebookEvents as phone } from './facebookEvents';

export const facebookEvents: typeof phone = { ...eventTwin('facebook'), start() {} };
