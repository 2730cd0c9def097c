import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];
const MAC = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

/** The browser for tests: CHROMIUM_PATH, or one that is installed. */
export function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const installed = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [process.env.CHROMIUM_PATH, ...installed, MAC].find((path) => path && existsSync(path));
}

const hasFont = (name) => !!spawnSync('fc-list', [name], { encoding: 'utf8' }).stdout?.trim();

const isDebian = existsSync('/usr/bin/apt-get');
const canInstall = isDebian && process.getuid() === 0;

function install(...packages) {
  console.log(`Installing ${packages.join(', ')} for the tests …`);
  const apt = (...args) =>
    execFileSync('apt-get', args, {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  apt('update', '-qq');
  apt('install', '-y', '-qq', ...packages);
}

/** Installs a browser and a Chinese font on Debian, if it runs as root. Elsewhere it says what to install. */
export function installBrowser() {
  if (findBrowser() && (!isDebian || hasFont(':lang=zh'))) return;
  if (canInstall) return install('chromium-headless-shell', 'fonts-noto-cjk', 'fontconfig');
  if (findBrowser()) return;
  console.error(
    'The browser tests need Chromium or Chrome. Install one, or say where it is with CHROMIUM_PATH.',
  );
  process.exit(1);
}

/** Installs the fonts that phones have. Elsewhere `phone-journeys/` says what to install. */
export function installFonts() {
  if (canInstall && !(hasFont('Roboto') && hasFont('Noto Sans CJK SC')))
    install('fonts-roboto-unhinted', 'fonts-noto-cjk', 'fontconfig');
}
