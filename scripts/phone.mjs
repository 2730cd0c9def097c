/*
 * Shows one screen of the app on phones, as the command line asks. The options are read and
 * checked first, so a typing mistake ends the script before the slow installing and building. They
 * then go to show.ts as a single JSON argument.
 */
import { parseArgs } from 'node:util';

import { installFonts } from './browser.mjs';
import { buildForHandsets } from './build.mjs';
import { installPackages, run } from './install.mjs';

const HELP = `npm run phone HouseDetails      shows a screen as an Android phone and an iPhone do

npm run phone HouseDetails -- and any of these:
  --system android              only this phone, or ios
  --size 360x640x24x48          width and height, and what the bars above and below take
  --params '{"roomId":"100002"}'  in place of a record from the practice office
  --tap 更多 --tap 分享          taps this afterwards
  --keyboard                    with the focus in the first text box`;

function readOptions() {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: {
      system: { type: 'string' },
      size: { type: 'string' },
      params: { type: 'string' },
      tap: { type: 'string', multiple: true, default: [] },
      keyboard: { type: 'boolean' },
    },
  });
  const { system, size, params } = values;
  if (system && !['android', 'ios'].includes(system)) throw new Error(`There is no phone "${system}"`);
  // All four numbers are needed: 360x640x24x48 passes, 360x640 doesn't.
  if (size && !/^\d+x\d+x\d+x\d+$/.test(size)) throw new Error(`"${size}" is no size`);
  // The parsed params must come after the spread, or their raw text would win. Broken JSON throws
  // here and ends in the help text, like any wrong option.
  return { ...values, route: positionals[0], params: params && JSON.parse(params) };
}

let options;
try {
  options = readOptions();
} catch (error) {
  console.error(`${error.message}\n\n${HELP}`);
  process.exit(1);
}
// Without a screen the help is the answer, not an error, so the exit code is 0.
if (!options.route) {
  console.log(HELP);
  process.exit();
}

installPackages();
installFonts();
buildForHandsets();
run('npx', ['node', 'phone-journeys/show.ts', JSON.stringify(options)]);
