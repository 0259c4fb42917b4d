import { errand } from '../platform/errands';
import { updates } from '../platform/updates';
import codePush from '../state/codePush';
import { updater } from './updates';

jest.mock('../platform/updates', () => ({
  updates: { check: jest.fn(), download: jest.fn(), install: jest.fn() },
}));
const { check, download, install } = jest.mocked(updates);

function start() {
  const sent: { type: string; status?: string }[] = [];
  const look = updater((action) => {
    sent.push(action as never);
    return action;
  });
  return { look, lastStatus: () => sent.findLast(({ type }) => type === codePush.setStatus.type) };
}
beforeEach(() => jest.resetAllMocks());

test('an update starts when the member comes back after minutes, not from a look elsewhere', async () => {
  const { look } = start();
  check.mockResolvedValue({ isMandatory: false });
  for (const secondsAway of [undefined, undefined, 60]) await look(secondsAway);
  expect([download.mock.calls.length, install.mock.calls.length]).toEqual([1, 0]);
  await look(600);
  expect([download.mock.calls.length, install.mock.calls.length]).toEqual([1, 1]);
});

test('one that must starts at once, but never while the camera is open', async () => {
  check.mockResolvedValue({ isMandatory: true });
  await start().look();
  expect(install).toHaveBeenCalledTimes(1);

  const { look } = start();
  await errand(look)();
  expect(install).toHaveBeenCalledTimes(1);
  await look(5);
  expect(install).toHaveBeenCalledTimes(2);
});

test('a look that failed is taken again, and one at a time', async () => {
  const { look, lastStatus } = start();
  check.mockRejectedValueOnce(new Error('offline')).mockResolvedValue(null);
  await Promise.all([look(), look()]);
  expect(check).toHaveBeenCalledTimes(1);
  expect(lastStatus()).toMatchObject({ status: 'FAILED' });
  await look();
  expect(lastStatus()).toMatchObject({ status: 'UP_TO_DATE' });
});
