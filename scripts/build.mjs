// Exports the application: `node scripts/build.mjs web` into dist/ or the folder
// WEB_BUILD, `android ios` into dist-phones/.
import { spawnSync } from 'node:child_process';
import { rmSync } from 'node:fs';

const platforms = process.argv.slice(2);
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
      // The local back-end serves the browser's build, so its address is the page's own.
      ...(isWeb && { EXPO_PUBLIC_API: 'origin' }),
      ...process.env,
      CI: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
    },
  },
);
process.exit(status ?? 1);
