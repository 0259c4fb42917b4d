import { arcsOf } from './ringArcs';

const ring = (...shares: number[]) =>
  arcsOf(shares.map((percentage, at) => ({ percentage, color: String(at) })));

test('arcs follow each other with a gap, and what is too small leaves the ring to the others', () => {
  expect(ring(0.25, 0.75)).toEqual([
    { color: '0', start: -82.5, length: 0.2 },
    { color: '1', start: 7.5, length: 0.7 },
  ]);
  expect(ring(1 / 20, 19 / 20)).toEqual([{ color: '1', start: -64.5, length: 1 }]);
  expect(ring(0, 1)).toEqual([{ color: '1', start: -82.5, length: 1 }]);
});
