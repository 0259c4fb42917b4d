// Runs the local back-end and the web application; ends both together.
import { spawn } from 'node:child_process';

const port = process.env.API_PORT ?? '4000';
const env = {
  ...process.env,
  EXPO_PUBLIC_API: process.env.EXPO_PUBLIC_API ?? `http://localhost:${port}`,
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  // Without it a desktop debugger is downloaded in the background.
  EXPO_UNSTABLE_HEADLESS: '1',
};
const run = (args, more) => spawn('node', args, { stdio: 'inherit', env: { ...env, ...more } });
const children = [
  run(['--import', 'tsx', 'backend/main.ts'], { PORT: port }),
  run(['node_modules/expo/bin/cli', 'start', '--web', ...process.argv.slice(2)]),
];

const stop = () => {
  for (const child of children) child.kill();
};
for (const child of children) {
  child.on('exit', (code) => {
    process.exitCode ||= code ?? 0;
    stop();
  });
}
process.on('SIGINT', stop).on('SIGTERM', stop);
