import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { pathToFileURL } from 'node:url';

const NOTICE = /^(licen[cs]e|copying|notice)/i;

const readNotices = (folder) =>
  readdirSync(folder)
    .filter((name) => NOTICE.test(name))
    .map((name) => readFileSync(`${folder}/${name}`, 'utf8').trim());

/** A few packages bring no text of their own. */
function describe(folder) {
  const { license, author, homepage = '' } = JSON.parse(readFileSync(`${folder}/package.json`, 'utf8'));
  return `Licence: ${license}\n${author?.name ?? author ?? ''}\n${homepage}`.trim();
}

/** All that npm installs for the app itself, and the icons, which its font was made from. */
function packageFolders() {
  const { packages } = JSON.parse(readFileSync('package-lock.json', 'utf8'));
  const isShipped = (path) =>
    path.endsWith('/bootstrap-icons') || !(packages[path].dev || packages[path].devOptional);
  return Object.keys(packages).filter((path) => path && isShipped(path) && existsSync(path));
}

/** The notices that the licences of fonts, icons and packages ask for. What several share stands there once. */
function allNotices() {
  const sharers = new Map();
  const add = (name, notice) => sharers.set(notice, [...(sharers.get(notice) ?? []), name]);
  for (const folder of packageFolders()) {
    const notices = readNotices(folder);
    const name = folder.split('node_modules/').at(-1);
    for (const notice of notices.length ? notices : [describe(folder)]) add(name, notice);
  }
  for (const notice of readNotices('app/assets/fonts')) add('Typeface', notice);
  return [...sharers].map(([notice, names]) => `${[...new Set(names)].join(', ')}\n\n${notice}\n`);
}

export const writeNotices = (file) => writeFileSync(file, allNotices().join(`\n${'-'.repeat(72)}\n\n`));

if (import.meta.url === pathToFileURL(process.argv[1]).href) writeNotices(process.argv[2]);
