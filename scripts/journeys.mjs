/*
 * Prepares packages, browser and web build, then runs the browser journeys. Further arguments go
 * on to Playwright.
 */
import { findBrowser, installBrowser } from './browser.mjs';
import { buildWeb } from './build.mjs';
import { installPackages, run } from './install.mjs';

installPackages();
installBrowser();
buildWeb();
run('npx', ['playwright', 'test', '--config', 'journeys', ...process.argv.slice(2)], {
  CHROMIUM_PATH: findBrowser(),
});
