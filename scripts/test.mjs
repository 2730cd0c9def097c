import { installBrowser } from './browser.mjs';
import { buildWeb } from './buildWeb.mjs';
import { installPackages, run } from './install.mjs';

/** Everything that must hold before a change lands. */
const steps = [
  ['Types', () => run('npm', ['run', '--silent', 'typecheck'])],
  ['Formatting', () => run('npx', ['prettier', '--check', '--log-level', 'warn', '.'])],
  ['Lint', () => run('npm', ['run', '--silent', 'lint'])],
  ['Unit and screen tests', () => run('npm', ['run', '--silent', 'test:unit'])],
  ['Browser version', buildWeb],
  ['Journeys in the browser', () => run('npm', ['run', '--silent', 'journeys'])],
  ['Android and iOS bundles', () => run('npm', ['run', '--silent', 'build:phones'])],
];

installPackages();
installBrowser();
for (const [name, check] of steps) {
  const started = Date.now();
  console.log(`\n▸ ${name}`);
  check();
  console.log(`✓ ${name} (${Math.round((Date.now() - started) / 1000)} s)`);
}
