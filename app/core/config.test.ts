/*
 * Checks how settingsOf treats settings that are missing, in a release build and elsewhere.
 */
import { settingsOf } from './config';

it('names every setting that a release build lacks', () => {
  const build = () => settingsOf({ API: 'https://api.example', CLIENT_ID: '2' }, true);
  // Missing names are listed in the order of the development defaults, where WEB_URL precedes
  // CLIENT_SECRET.
  expect(build).toThrow(/EXPO_PUBLIC_WEB_URL.*EXPO_PUBLIC_CLIENT_SECRET/);
  expect(build).not.toThrow(/EXPO_PUBLIC_API\b|EXPO_PUBLIC_CLIENT_ID/);
});

it('fills in the local back-end for the others', () => {
  const settings = settingsOf(
    { API: 'http://localhost:5000', WEB_URL: 'https://web.example' },
    false,
  );
  expect(settings.STATUS_URL).toBe('http://localhost:5000/status-server');
  expect(settings.WEB_URL).toBe('https://web.example');
});
