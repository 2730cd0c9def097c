/*
 * Serves the built web app from disk. A request path is looked up under ROOT: a hit goes out with
 * a content type chosen by extension and a cache rule chosen by name, and a miss ends in a 404 or
 * in the app's index page. Text-like files with hashed names are also gzipped for browsers that
 * accept it, once per path, into a map that lives as long as the process.
 */
import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';

const ROOT = join(import.meta.dirname, '../../dist-web');

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
};
const SHRINKS = /\.(js|css|json|map|svg|ttf)$/;
// The build puts a hash of the content into these names, so browsers may keep the files for ever.
const HASHED = /[.-][0-9a-f]{20,}\.\w+$/;

const shrunk = new Map<string, Uint8Array<ArrayBuffer>>();

/** A path without a file extension opens the app itself. */
export async function browserVersion(request: Request) {
  const path = decodeURIComponent(new URL(request.url).pathname);
  // Joining to '/' first drops leading '..' segments, so the path can't climb above ROOT. Reading
  // a directory fails as well, which is how '/' gets to openApp.
  const file = await readFile(join(ROOT, join('/', path))).catch(() => undefined);
  if (!file) return extname(path) ? new Response('Not found', { status: 404 }) : openApp();

  const headers = new Headers({
    'content-type': TYPES[extname(path)] ?? 'application/octet-stream',
    'cache-control': HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
    vary: 'accept-encoding',
  });
  // The map never checks for newer content, so only names that change with their content may enter
  // it.
  if (
    !HASHED.test(path) ||
    !SHRINKS.test(path) ||
    !request.headers.get('accept-encoding')?.includes('gzip')
  ) {
    return new Response(file, { headers });
  }
  headers.set('content-encoding', 'gzip');
  if (!shrunk.has(path)) shrunk.set(path, gzipSync(file));
  return new Response(shrunk.get(path), { headers });
}

async function openApp() {
  const page = await readFile(join(ROOT, 'index.html')).catch(() => undefined);
  if (!page) return new Response('The browser version is not built yet: npm run build:web', { status: 503 });
  return new Response(page, { headers: { 'content-type': TYPES['.html'], 'cache-control': 'no-cache' } });
}
