import type { NotificationSetting } from '../../core/records';

/** In the order in which each section first comes up. */
export function sectionsOf(settings: NotificationSetting[]) {
  const titles = new Set(settings.map(({ section }) => section));
  return [...titles].map((title) => ({
    title,
    data: settings.filter(({ section }) => section === title),
  }));
}
