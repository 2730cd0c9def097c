import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SOURCES = ['app', 'phone', 'index.ts', 'app.json', 'package-lock.json'];

function newest(path) {
  const stat = statSync(path);
  if (!stat.isDirectory()) return stat.mtimeMs;
  return Math.max(stat.mtimeMs, ...readdirSync(path).map((name) => newest(join(path, name))));
}

/** Builds if a source file is newer than the last build. */
function build(what, script, folder, sources) {
  const stamp = join(folder, '.built');
  const begun = Date.now();
  if (existsSync(stamp) && statSync(stamp).mtimeMs >= Math.max(...sources.map(newest))) return;
  console.log(`Building ${what} …`);
  const { status, stdout, stderr } = spawnSync('npm', ['run', '--silent', script], { encoding: 'utf8' });
  if (status !== 0) {
    console.error(stdout + stderr);
    process.exit(status ?? 1);
  }
  writeFileSync(stamp, '');
  // Somebody may have changed a file meanwhile.
  utimesSync(stamp, begun / 1000, begun / 1000);
  console.log(`Built in ${Math.round((Date.now() - begun) / 1000)} s`);
}

export const buildWeb = () => build('the browser version', 'build:web', 'dist-web', [...SOURCES, 'public']);

/** The apps for Android and iOS with all their warnings, as `phone-journeys/` plays them. */
export const buildForHandsets = () =>
  build('the Android and iOS apps', 'build:handsets', 'dist-handsets', [
    ...SOURCES,
    'phone-journeys/handset/metro.config.cjs',
    'phone-journeys/handset/animations',
  ]);
