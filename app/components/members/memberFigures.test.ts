import { figuresOf, reportFace } from './memberFigures';

test('what a member asks for counts as wished', () => {
  const activity = { giving: 0, wishing: 1, requesting: 2 };
  expect(figuresOf({ activity })).toEqual({
    gifts: { now: 0, done: 0 },
    wishes: { now: 3, done: 0 },
  });
});

test.each([
  [0, 'smile', 'green'],
  [2, 'sad', 'orange'],
  [5, 'sad', 'red'],
])('after %d reports the face is %s and %s', (count, icon, color) => {
  expect(reportFace(count)).toEqual({ icon, color });
});
