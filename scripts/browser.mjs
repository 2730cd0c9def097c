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

const hasChineseFont = () => {
  const { stdout } = spawnSync('fc-list', [':lang=zh'], { encoding: 'utf8' });
  return !!stdout?.trim();
};

/** Installs a browser and a Chinese font on Debian, if it runs as root. Elsewhere it says what to install. */
export function installBrowser() {
  const isDebian = existsSync('/usr/bin/apt-get');
  if (findBrowser() && (!isDebian || hasChineseFont())) return;
  if (!isDebian || process.getuid() !== 0) {
    if (findBrowser()) return;
    console.error(
      'The browser tests need Chromium or Chrome. Install one, or say where it is with CHROMIUM_PATH.',
    );
    process.exit(1);
  }
  console.log('Installing a browser and Chinese fonts for the tests …');
  const apt = (...args) =>
    execFileSync('apt-get', args, {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  apt('update', '-qq');
  apt('install', '-y', '-qq', 'chromium-headless-shell', 'fonts-noto-cjk', 'fontconfig');
}
