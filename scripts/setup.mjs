// Installs the packages when node_modules does not match the lock file, and what is named beside:
// `node scripts/setup.mjs chromium`.
import { execSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { findChromium } from './chromium.js';

const run = (command) => execSync(command, { stdio: ['ignore', 'inherit', 'inherit'] });

const done = 'node_modules/.package-lock.json';
if (!existsSync(done) || statSync(done).mtimeMs < statSync('package-lock.json').mtimeMs) {
  run('npm ci --no-audit --no-fund');
}

if (process.argv.includes('chromium') && !findChromium()) {
  const isDebianRoot = existsSync('/etc/debian_version') && process.getuid() === 0;
  try {
    if (isDebianRoot) {
      run('apt-get update -qq && apt-get install -y -qq chromium-headless-shell >/dev/null');
    }
  } catch {
    // What follows says it in one line.
  }
  if (!findChromium()) {
    console.error('The tests need a Chromium: install one, or give its path in CHROMIUM.');
    process.exit(1);
  }
}
