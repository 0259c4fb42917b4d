import { isInReach, isMet, nextLevel } from './levels';

test.each([
  [{ type: 'givenHandshakes', amount: 5 }, 7, true],
  [{ type: 'givenHandshakes', amount: 5 }, 3, false],
  [{ type: 'givenHandshakes', amount: 5 }, undefined, false],
  [{ type: 'givenHandshakes', amount: 0 }, undefined, true],
  [{ type: 'generosityColor', color: 'yellow' }, 'green', true],
  [{ type: 'generosityColor', color: 'yellow' }, 'orange', false],
  [{ type: 'generosityColor', color: 'yellow' }, 'purple', false],
  [{ type: 'respectColor', color: 'purple' }, 'green', false],
  [{ type: 'validName', tick: true }, true, true],
  [{ type: 'validName', tick: true }, undefined, false],
])('%j is met by %j: %j', (requirement, current, met) => {
  expect(isMet(requirement, current)).toBe(met);
});

test('the page opens on the next level, and tells the progress up to there', () => {
  const status = { levels: Array(11).fill({ requirements: [] }) };
  expect([0, 3, 10].map((mine) => nextLevel(mine, status))).toEqual([1, 4, 10]);
  expect([3, 4, 5].map((level) => isInReach(level, 3))).toEqual([true, true, false]);
});
