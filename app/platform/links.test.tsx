import { handleURLCallback } from '@stripe/stripe-react-native';
import { reloadAppAsync } from 'expo';
import { DeviceEventEmitter, Linking } from 'react-native';
import { links } from './links';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => {}) }));
jest.mock('./storage', () => jest.requireActual('./storage.web'));
jest.mock('@stripe/stripe-react-native', () => ({ handleURLCallback: jest.fn() }));

/** The modules as a new start of the script finds them. */
function start() {
  let modules = {} as typeof import('./links') & typeof import('./restart');
  jest.isolateModules(() => {
    modules = { ...require('./links'), ...require('./restart') };
  });
  return modules;
}

test("what comes back from a bank's page is for the payment, the rest for the application", async () => {
  jest.mocked(handleURLCallback).mockImplementation(async (url) => url.includes('safepay'));
  const opened = jest.fn();
  jest
    .spyOn(Linking, 'addEventListener')
    .mockImplementation(
      (name, listener) => DeviceEventEmitter.addListener(name, listener) as never,
    );
  links.onOpen(opened);
  for (const url of ['yorbel://safepay?ok', 'yorbel://yorbel/chat/9']) {
    DeviceEventEmitter.emit('url', { url });
  }
  await new Promise(setImmediate);
  expect(opened.mock.calls).toEqual([['yorbel://yorbel/chat/9']]);
});

test('a restart does not follow the link again that had started the application', async () => {
  const link = 'yorbel://yorbel/chat/9';
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
  const first = start();
  expect(await first.links.initial()).toBe(link);
  first.restart();
  await new Promise(setImmediate);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
  expect(await start().links.initial()).toBeNull();
  expect(await start().links.initial()).toBe(link);
});
