import { spawnSync } from 'node:child_process';
import { lstatSync, readFileSync } from 'node:fs';

/** The machine's own Node may be too old. */
export const projectNode = 'node_modules/node/bin/node';

const packagesIn = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;

function isCurrent() {
  try {
    const { '': project, ...wanted } = packagesIn('package-lock.json');
    // npm writes this file at the end of each install.
    const installed = packagesIn('node_modules/.package-lock.json');
    const isInstalled = (path) =>
      installed[path]?.version === wanted[path].version &&
      installed[path].integrity === wanted[path].integrity;
    return (
      Object.keys(installed).every((path) => wanted[path]) &&
      // Some optional ones are for other machines.
      Object.keys(wanted).every((path) => isInstalled(path) || (!installed[path] && wanted[path].optional))
    );
  } catch {
    return false;
  }
}

const isLink = () => lstatSync('node_modules', { throwIfNoEntry: false })?.isSymbolicLink();

/** Installs the packages unless those of package-lock.json are there. */
export function installPackages() {
  if (isCurrent()) return;
  if (isLink()) {
    console.error(
      'node_modules is a link, and what it leads to is outdated. Run npm ci there, or remove the link.',
    );
    process.exit(1);
  }
  console.log('Installing packages (about a minute the first time) …');
  run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund']);
}

export function run(command, args, env = {}) {
  const { status } = spawnSync(command, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, ...env },
  });
  if (status !== 0) process.exit(status ?? 1);
}
