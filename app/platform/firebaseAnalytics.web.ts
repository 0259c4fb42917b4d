import { eventTwin } from './browser';
import type { firebaseAnalytics as phone } from './firebaseAnalytics';

export const firebaseAnalytics: typeof phone = eventTwin('firebase');
