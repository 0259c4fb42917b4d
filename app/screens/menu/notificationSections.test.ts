/*
 * Checks that rows of one section are gathered even when another section stands between them.
 */
import type { NotificationSetting } from '../../core/records';
import { sectionsOf } from './notificationSections';

test('a section that comes up again goes on where it began', () => {
  // The index becomes the id, which tells the two A rows apart.
  const rows = ['A', 'B', 'A'].map((section, id) => ({ id, section }) as NotificationSetting);
  const [first, second, third] = rows;
  expect(sectionsOf(rows)).toEqual([
    { title: 'A', data: [first, third] },
    { title: 'B', data: [second] },
  ]);
});
