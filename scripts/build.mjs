// Exports the application: for the browser into dist/, which the back-end serves, or the folder
// WEB_BUILD; `node scripts/build.mjs android ios` into dist-phones/.
import { spawnSync } from 'node:child_process';
import { rmSync } from 'node:fs';

const platforms = process.argv.length > 2 ? process.argv.slice(2) : ['web'];
const isWeb = platforms.includes('web');
const folder = isWeb ? (process.env.WEB_BUILD ?? 'dist') : 'dist-phones';
rmSync(folder, { recursive: true, force: true });
const { status } = spawnSync(
  'node',
  [
    'node_modules/expo/bin/cli',
    'export',
    '--output-dir',
    folder,
    ...platforms.flatMap((platform) => ['--platform', platform]),
  ],
  {
    stdio: 'inherit',
    env: {
      // Served by the local back-end, it calls the page's own address, and no other of a release.
      ...(isWeb && { EXPO_PUBLIC_API: 'origin', EXPO_NO_DOTENV: '1' }),
      ...process.env,
      CI: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
    },
  },
);
process.exit(status ?? 1);
