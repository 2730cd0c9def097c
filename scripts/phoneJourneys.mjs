/*
 * Prepares packages, fonts and handset apps, then runs the phone journeys, with further arguments
 * for Playwright.
 */
import { installFonts } from './browser.mjs';
import { buildForHandsets } from './build.mjs';
import { installPackages, run } from './install.mjs';

installPackages();
installFonts();
buildForHandsets();
run('npx', ['playwright', 'test', '--config', 'phone-journeys', ...process.argv.slice(2)]);
