import { crashes } from '../../platform/crashes';
import { restart } from '../../platform/restart';
import { config } from '../config';
import { session } from './session';

export const crashlytics = {
  start: () => crashes.start(!config.isDev),
  /** Takes whatever was thrown. */
  logCrash(value: unknown) {
    if (!value) return;
    const { stack, message } = value as Partial<Error>;
    if (stack) crashes.log(String(stack));
    if (message) crashes.log(String(message));
    if (value instanceof Error) crashes.record(value);
    else crashlytics.captureCrashMessage(String(message ?? value));
  },
  captureCrashMessage: (text: string) => crashes.record(new Error(`RN Fatal: ${text}`)),
};

/** After a thrown value that is no error the application starts again from a clean store. */
export const crashlyticsErrorHandler = () =>
  crashes.onUncaught((value) => {
    if (value instanceof Error) return; // The service records these itself.
    crashlytics.logCrash(value || 'Unknown');
    session.cleanStore();
    setTimeout(restart, 1000);
  });
