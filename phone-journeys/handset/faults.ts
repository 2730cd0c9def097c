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
function placeOf(errors: Error[], bundle: string) {
  const stacks = errors.map(({ stack }) => stack).join();
  const places = [...stacks.matchAll(/index-\w+[.]js:(\d+):(\d+)/g)]
    .map(([, line, column]) => mapOf(bundle).findOrigin(Number(line), Number(column)) as Origin)
    .filter(({ fileName }) => fileName);
  const place = places.find(({ fileName }) => /^[/](app|phone)[/]/.test(fileName)) ?? places[0];
  return place ? ` (${place.fileName.slice(1)}:${place.lineNumber})` : '';
}

/** The app ignores these, too, and says why. */
const harmless = /^(Non-serializable values were found in the navigation state|Clipboard has been extracted)/;
export const isHarmless = ([first]: unknown[]) => harmless.test(String(first));

const isError = (word: unknown): word is Error => !!(word as Error | undefined)?.stack;
const LONGEST = 300;

/** Says in one line what the app has written to its console, or what it threw. */
export function describeFault(words: unknown[], bundle: string) {
  // To a warning React adds an error that says nothing. Its stack tells who has rendered what the warning is about.
  const said = words.filter((word) => !isError(word) || word.message);
  const text = format(
    ...said.map((word) => (isError(word) ? [word.name, word.message].filter(Boolean).join(': ') : word)),
  );
  const line = text
    .replace(/\n +at .*/g, '')
    .replace(/\s+/g, ' ')
    .trim();
  const shown = line.length > LONGEST ? line.slice(0, LONGEST) + '…' : line;
  return shown + placeOf(words.filter(isError), bundle);
}
