import { findBrowser, installBrowser } from './browser.mjs';
import { buildWeb } from './build.mjs';
import { installPackages, run } from './install.mjs';

installPackages();
installBrowser();
buildWeb();
// Is built into the folder of the app's browser version, so that the same server serves both.
run('npm', ['run', '--silent', '--prefix', 'bench/bare', 'build']);
run('npx', ['playwright', 'test', '--config', 'bench'], { CHROMIUM_PATH: findBrowser() });
