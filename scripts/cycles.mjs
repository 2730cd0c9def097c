import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

// Imports of types don't count: they are gone when the app runs.
const IMPORT = /^(?:import|export) (?!type )([^'";]*? from )?'([.][^']*)'/gm;
const onlyTypes = (names = '') => /^\{(\s*type [^,}]+,?)+\s*\} from $/.test(names);

// Written for Node 20, which some machines have.
const files = ['app', 'phone', 'back-office', 'phone-journeys']
  .flatMap((folder) => readdirSync(folder, { recursive: true }).map((name) => join(folder, name)))
  .filter((name) => /[.]tsx?$/.test(name));
const filesByName = new Map();
for (const file of files) {
  const name = file.replace(/([.](web|android|ios))?[.]tsx?$/, '');
  filesByName.set(name, [...(filesByName.get(name) ?? []), file]);
}

function importsOf(file) {
  const imports = [...readFileSync(file, 'utf8').matchAll(IMPORT)];
  return imports
    .filter(([, names]) => !onlyTypes(names))
    .flatMap(([, , path]) => filesByName.get(join(file, '..', path).replace(/[.]tsx?$/, '')) ?? []);
}

/** Finds files that import each other in a circle: the first of them to load gets an empty module. */
function findCycle() {
  const done = new Set();
  const path = [];
  function follow(file) {
    if (path.includes(file)) return [...path.slice(path.indexOf(file)), file];
    if (done.has(file)) return null;
    path.push(file);
    for (const next of importsOf(file)) {
      const cycle = follow(next);
      if (cycle) return cycle;
    }
    path.pop();
    done.add(file);
    return null;
  }
  for (const file of files) {
    const cycle = follow(file);
    if (cycle) return cycle;
  }
  return null;
}

const cycle = findCycle();
if (cycle) {
  console.error(`These files import each other in a circle:\n  ${cycle.join('\n  → ')}`);
  process.exit(1);
}
