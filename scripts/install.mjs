import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

// npm writes this file at the end of each install.
const installed = 'node_modules/.package-lock.json';
const isCurrent = () =>
  existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs;

/** The machine's own Node may be too old. */
export const projectNode = 'node_modules/node/bin/node';

/** Installs the packages if package-lock.json is newer than the last install. */
export function installPackages() {
  if (isCurrent()) return;
  console.log('Installing packages (about a minute the first time) …');
  run('npm', ['ci', '--no-audit', '--no-fund']);
}

export function run(command, args, env = {}) {
  const { status } = spawnSync(command, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, ...env },
  });
  if (status !== 0) process.exit(status ?? 1);
}
