/*
 * Runs the checks one after another and prints how long each took. A failing command ends the
 * process inside run, so a tick appears only after success and later steps don't start. Packages
 * and browser come first because the steps use them.
 */
import { existsSync, rmSync } from 'node:fs';

import { installBrowser } from './browser.mjs';
import { buildWeb } from './build.mjs';
import { installPackages, run } from './install.mjs';

/** Creates the Android and iOS projects, as a build for phones does, and removes them again. */
function checkNativeProjects() {
  // Must be read before prebuild creates the folders. If android is there already and ios isn't,
  // only ios is removed at the end.
  const made = ['android', 'ios'].filter((folder) => !existsSync(folder));
  run('npx', ['expo', 'prebuild', '--no-install'], { EXPO_OFFLINE: '1', CI: '1', EXPO_NO_TELEMETRY: '1' });
  run('npx', ['expo-modules-autolinking', 'verify']);
  made.forEach((folder) => rmSync(folder, { recursive: true, force: true }));
}

/** Everything that CI checks. */
const steps = [
  ['Types', () => run('npm', ['run', '--silent', 'typecheck'])],
  ['Formatting', () => run('npx', ['prettier', '--check', '--log-level', 'warn', '.'])],
  ['Lint', () => run('npm', ['run', '--silent', 'lint'])],
  ['Unit and screen tests', () => run('npm', ['run', '--silent', 'test:unit'])],
  ['Browser version', buildWeb],
  ['Journeys in the browser', () => run('npm', ['run', '--silent', 'journeys'])],
  ['Journeys on phones', () => run('npm', ['run', '--silent', 'phone-journeys'])],
  ['Android and iOS projects', checkNativeProjects],
  ['Android and iOS bundles', () => run('npm', ['run', '--silent', 'build:phones'])],
];

installPackages();
installBrowser();
// The checks are synchronous, so the time is known as soon as one returns. The browser version
// takes almost none if its build is current.
for (const [name, check] of steps) {
  const started = Date.now();
  console.log(`\n▸ ${name}`);
  check();
  console.log(`✓ ${name} (${Math.round((Date.now() - started) / 1000)} s)`);
}
