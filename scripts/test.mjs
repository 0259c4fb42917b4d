// Types, lint, layers, the browser's build and all tests; the first that fails ends it.
import { spawnSync } from 'node:child_process';

for (const command of ['npm run check', 'node scripts/build.mjs web', 'npx jest']) {
  console.log(`\n> ${command}`);
  const { status } = spawnSync(command, { shell: true, stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}
