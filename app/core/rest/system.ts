import { config } from '../config';
import type { AppStatus, RemoteConfig } from '../system';
import { get, post, whole } from './endpoint';

interface Version {
  /** False asks for an update of the application. */
  allowed: boolean;
  config?: RemoteConfig;
  /** Where requests go from now on. */
  apiEndpoint?: string | null;
}
/** What the member thinks of the application, or that it may ask again later. */
export type AppRating = { later: true } | { rating: number; feedback: string };

export const system = {
  version: post<{ version: string }, Version>('/api/system/version'),
  rate: post<AppRating>('/api/rate'),
  status: get<void, AppStatus>('/api/system/status', whole, config.status),
};
