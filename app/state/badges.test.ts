import { watchBadge } from './badges';

test('the icon counts unread chats and, away from home, unread cards', () => {
  const shown: (number | string)[] = [];
  const watch = watchBadge((count) => shown.push(count));
  const steps: [isRehydrated: boolean, route: string, chats: number, cards: number][] = [
    [false, 'Chat', 5, 3], // not before the start has ended
    [true, 'Chat', 5, 3],
    [true, 'Chat', 5, 3],
    [true, 'HomeIndex', 5, 3],
    [true, 'HomeIndex', 6, 3],
    [true, 'Chat', 6, 3], // leaving home waits for the next change
    [true, 'Chat', 0, 3],
  ];
  for (const [isRehydrated, routeName, numPendingsV2, notifications] of steps) {
    watch({
      system: { isRehydrated },
      routeName: { routeName },
      chat: { numPendingsV2 },
      home: { notifications },
    });
    shown.push(routeName);
  }
  expect(shown).toEqual([
    ...['Chat', 8, 'Chat', 'Chat', 5, 'HomeIndex', 6, 'HomeIndex', 'Chat', 3, 'Chat'],
  ]);
});
