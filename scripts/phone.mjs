import { installFonts } from './browser.mjs';
import { buildForHandsets } from './build.mjs';
import { installPackages, run } from './install.mjs';

installPackages();
installFonts();
buildForHandsets();
run('npx', ['node', 'phone-journeys/show.ts', ...process.argv.slice(2)]);
