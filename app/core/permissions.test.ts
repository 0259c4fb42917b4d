import { permissions } from '../platform/permissions';
import { analytics } from './analytics/analytics';
import { devicePermissions } from './permissions';

const { check, request, requestIfDenied, TYPES } = devicePermissions;
const checks = jest.spyOn(permissions, 'check');
const requests = jest.spyOn(permissions, 'request');
beforeEach(() => jest.clearAllMocks());

it('asks nothing that the system has no permission for', async () => {
  expect(await check(TYPES.PUSH_NOTIFICATIONS)).toBe('authorized');
  expect(await request(TYPES.PUSH_NOTIFICATIONS)).toBe('authorized');
  expect(checks).not.toHaveBeenCalled();
  expect(requests).not.toHaveBeenCalled();
});

it('reports the question and the answer', async () => {
  const track = jest.spyOn(analytics, 'trackEvent');
  requests.mockResolvedValue('denied');
  expect(await request(TYPES.LOCATION, analytics)).toBe('denied');
  expect(track.mock.calls.map(([{ action }]) => action)).toEqual([
    'Solicitud de permisos - location',
    'Solicitud de permisos - location - denied',
  ]);
});

it.each([
  ['undetermined', 0, ['undetermined']],
  ['authorized', 0, ['authorized']],
  ['denied', 1, []],
] as const)('with the permission %s asks %i times', async (status, times, told) => {
  const onResult = jest.fn();
  checks.mockResolvedValue(status);
  requests.mockResolvedValue('authorized');
  await requestIfDenied(TYPES.LOCATION, onResult);
  expect(requests).toHaveBeenCalledTimes(times);
  expect(onResult.mock.calls).toEqual([told]);
});

it('goes on when the phone fails', async () => {
  checks.mockRejectedValue(new Error('no service'));
  expect(await check(TYPES.LOCATION)).toBe('denied');
});
