export type EventProperties = Record<string, string | number | boolean | null | undefined>;

/** An outside service that counts what members do. */
export interface EventService {
  setUser(id: string, properties?: EventProperties): void;
  track(name: string, properties: EventProperties): void;
}
