/*
 * Runs the web build only if a source has changed since the last one. The time of a stamp file in
 * the output folder stands for that build. A failed build ends the process inside run, so it
 * leaves no new stamp.
 */
import { existsSync, readdirSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { run } from './install.mjs';

const SOURCES = ['app', 'phone', 'public', 'index.ts', 'app.json', 'package-lock.json'];
const STAMP = 'dist-web/.built';

function newest(path) {
  const stat = statSync(path);
  if (!stat.isDirectory()) return stat.mtimeMs;
  // A folder's own time counts too: deleting a file changes nothing else.
  return Math.max(stat.mtimeMs, ...readdirSync(path).map((name) => newest(join(path, name))));
}

/** Builds the browser version if a source file is newer than the last build. */
export function buildWeb() {
  if (existsSync(STAMP) && statSync(STAMP).mtimeMs >= Math.max(...SOURCES.map(newest))) return;
  const started = Date.now();
  console.log('Building the browser version …');
  run('npm', ['run', '--silent', 'build:web']);
  writeFileSync(STAMP, '');
  console.log(`Built in ${Math.round((Date.now() - started) / 1000)} s`);
}
