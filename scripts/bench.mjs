import { findBrowser, installBrowser } from './browser.mjs';
import { buildWeb } from './buildWeb.mjs';
import { installPackages, run } from './install.mjs';

installPackages();
installBrowser();
buildWeb();
// Lands beside the app, so that the same server hands out both.
run('npm', ['run', '--silent', '--prefix', 'bench/bare', 'build']);
run('npx', ['playwright', 'test', '--config', 'bench'], { CHROMIUM_PATH: findBrowser() });
