/*
 * Brings the packages up to date, then runs the back office and Expo's web server side by side.
 * Both get the same office port, Expo through EXPO_PUBLIC_OFFICE_PORT.
 */
import { spawn } from 'node:child_process';

import { installPackages } from './install.mjs';

const officePort = process.env.PORT ?? '4600';

installPackages();

const start = (args, env) =>
  spawn('npx', args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, ...env },
  });

// Both follow every change and can be reached by phones on the network.
const parts = [
  start(['node', '--watch', 'back-office/main.ts'], { PORT: officePort, HOST: '0.0.0.0' }),
  start(['expo', 'start', '--web'], {
    EXPO_PUBLIC_OFFICE_PORT: officePort,
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    BROWSER: 'none',
  }),
];
// With a handler of its own, Node no longer ends on these signals, so both children must be told.
for (const signal of ['SIGINT', 'SIGTERM'])
  process.on(signal, () => parts.forEach((part) => part.kill(signal)));
