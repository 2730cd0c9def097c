import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { format } from 'node:util';

type Origin = { fileName: string; lineNumber: number };

const maps = new Map<string, SourceMap>();
function mapOf(bundle: string) {
  if (!maps.has(bundle)) maps.set(bundle, new SourceMap(JSON.parse(readFileSync(`${bundle}.map`, 'utf8'))));
  return maps.get(bundle)!;
}

/** The place in the app's sources where an error comes from, rather than one in a package. */
function placeOf({ stack = '' }: Error, bundle: string) {
  const places = [...stack.matchAll(/index-\w+[.]js:(\d+):(\d+)/g)]
    .map(([, line, column]) => mapOf(bundle).findOrigin(Number(line), Number(column)) as Origin)
    .filter(({ fileName }) => fileName);
  const place = places.find(({ fileName }) => /^[/](app|phone)[/]/.test(fileName)) ?? places[0];
  return place ? ` (${place.fileName.slice(1)}:${place.lineNumber})` : '';
}

/** Says in one line what the app has written to its console, or what it threw. */
export function describeFault(words: unknown[], bundle: string) {
  const error = words.find((word): word is Error => !!(word as Error | undefined)?.stack);
  const [line] = (error ? `${error.name}: ${error.message}` : format(...words)).trim().split('\n');
  return error ? line + placeOf(error, bundle) : line;
}
