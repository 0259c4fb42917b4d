import type { UnknownAction } from '@reduxjs/toolkit';
import global, { type GlobalState, initialState, reducer } from './global';

const after = (...actions: UnknownAction[]) => actions.reduce(reducer, initialState) as GlobalState;

test.each([
  ['setWaiting', 'WAITING'],
  ['setLoading', 'WAITING'],
  ['setSuccess', 'SUCCESS'],
  ['setOk', 'SUCCESS'],
  ['setError', 'ERROR'],
  ['setTrue', true],
  ['setFalse', false],
] as const)('%s stores %s beside the other flags', (name, value) => {
  expect(after(global.set('chat', 'FETCH'), global[name]('form')).flag).toEqual({
    chat: 'FETCH',
    form: value,
  });
});

test('a removed flag is gone, one without a value is not', () => {
  const { flag } = after(global.setTrue('a'), global.setUndefined('b'), global.remove('a'));
  expect(Object.keys(flag)).toEqual(['b']);
  expect(after(global.remove('a'))).toEqual(initialState);
});

test('the busy switch goes with a flag where the action says so', () => {
  const busy = after(global.setWaitingWithLoading('form', 0.5));
  expect(busy).toMatchObject({ loading: true, loadingOpacity: 0.5, flag: { form: 'WAITING' } });
  const idle = { loading: false, loadingOpacity: 0.8 };
  expect(reducer(busy, global.setErrorWithLoading('form'))).toMatchObject({
    ...idle,
    flag: { form: 'ERROR' },
  });
  expect(reducer(busy, global.removeWithLoading('form'))).toEqual(initialState);
});

test.each([
  [undefined, 0.8],
  [null, 0.8],
  [0, 0.8],
  [0.5, 0.5],
])('shown with the opacity %s, the busy switch has %s', (given, opacity) => {
  expect(after(global.showLoading(given)).loadingOpacity).toBe(opacity);
});

describe('timers', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('stop when they leave the list, and only then', () => {
    const ticks: string[] = [];
    const timer = (name: string) => setInterval(() => ticks.push(name), 10);
    const [poll, version, other] = [timer('poll'), timer('version'), timer('other')];
    const running = after(...[poll, version, poll, other].map(global.addInterval));

    const left = reducer(running, global.removeInterval(poll));
    expect(left.intervals).toEqual([version, other]);
    jest.advanceTimersByTime(10);
    expect(ticks).toEqual(['version', 'other']);

    expect(reducer(left, global.clean()).intervals).toEqual([]);
    jest.advanceTimersByTime(10);
    expect(ticks).toHaveLength(4);

    expect(reducer(left, global.cleanIntervals()).intervals).toEqual([]);
    jest.advanceTimersByTime(10);
    expect(ticks).toHaveLength(4);
  });
});
