/*
 * Plays a broker who scrolls through a list while others change it, and collects whatever goes
 * wrong as text. `openList` keeps the office's array of ids beside the `LoadedList` under test and
 * loads the pages that `pagesDue` and `pagesInSight` name. The plays turn seeded dice into moves
 * and changes and compare what he sees with that array, so a seed that fails can be played again.
 */
import { type LoadedList, nothingLoaded, pagesDue, pagesInSight, type Sight, withPages } from './loadedList';
import { withMoved } from './seams';

const SIZE = 20;
const IN_SIGHT = 6;
/** Rows that come later have higher ids. */
const NEW = 1000;
let newest = NEW;

/** The same numbers for each seed. */
function diceOf(seed: number) {
  // The modulus is prime, so the state never becomes 0, and the products stay small enough to be
  // exact.
  let state = seed * 7919 + 1;
  return (sides: number) => (state = (state * 48_271) % 2_147_483_647) % sides;
}

/** The office's list, which others change, also before each request, and a broker who looks at it. */
function openList(length: number, changeBefore = (_office: number[]) => {}) {
  const office = Array.from({ length }, (_, id) => id);
  let list: LoadedList<number> = nothingLoaded;
  let sight: Sight<number> = { first: 0, last: 0 };
  /** Behind another screen the list goes on naming the place that he saw last. */
  let isBehind = false;
  /** By so many places have the rows moved that he sees, though their number was the same. */
  let furthest = 0;
  let requests = 0;

  function ask(number: number) {
    requests++;
    // The change comes before the slice, so pages may not join. If a row comes on top after page 1
    // brought ids 0 to 19, page 2 starts with 19 again; if one of those goes, it starts with 21.
    changeBefore(office);
    return {
      number,
      rows: office.slice((number - 1) * SIZE, number * SIZE),
      recordCount: office.length,
      isLast: number * SIZE >= office.length,
      loadedAt: 0,
    };
  }

  function look(place: number) {
    const first = Math.min(Math.max(place, 0), Math.max(list.rows.length - IN_SIGHT, 0));
    sight = { first, last: first + IN_SIGHT - 1, keyOf: (id) => id };
  }

  /** What he sees stays in sight, except at the top. */
  function load(numbers: number[], isAnew = false) {
    const pages = numbers.map(ask);
    const { first, last } = sight;
    const before = list.rows.slice(first, last + 1);
    const { length } = list.rows;
    list =
      list.seam && !isAnew ? withMoved(list, pages[0].rows, sight) : withPages(list, pages, sight, isAnew);
    // Follows the first row in sight that is still there. If he saw places 40 to 45 and the row
    // from 41 now lies at 44, he stands at 43.
    const kept = before.findIndex((id) => list.rows.includes(id));
    if (isBehind) return numbers.length;
    const now = first && kept >= 0 ? list.rows.indexOf(before[kept]) - kept : first;
    if (first > 0 && list.rows.length === length) furthest = Math.max(furthest, Math.abs(now - first));
    look(now);
    return numbers.length;
  }

  function loadNear() {
    let pages = 0;
    // Each load can change what is due, so that is worked out anew every time. The limit of 50
    // ends a loop that never settles.
    for (let due = pagesDue(list, sight); due.length && pages < 50; due = pagesDue(list, sight))
      pages += load(due);
    return pages;
  }

  load([1]);
  return {
    office,
    furthest: () => furthest,
    requests: () => requests,
    sees: () => list.rows.slice(sight.first, sight.last + 1),
    /** Returns false at the end of the list. */
    scroll(rows: number) {
      const { first } = sight;
      look(first + rows);
      loadNear();
      if (sight.last >= list.rows.length - 1 && !list.isLast) load([list.to + 1]);
      loadNear();
      return rows < 0 ? first > 0 : sight.last < list.rows.length - 1;
    },
    /** Returns how many pages that has taken. */
    comesBack() {
      const pages = load(pagesInSight(list, sight), true);
      loadNear();
      return pages;
    },
    /** Returns how many pages that has taken. */
    reloadsBehind() {
      isBehind = true;
      const due = pagesInSight(list, sight);
      // If 30 rows are left and page 3 is due, it would start behind 40 rows and come back empty,
      // so the list starts over with page 1.
      const hasEnded = office.length <= (due[0] - 1) * SIZE;
      if (hasEnded) list = nothingLoaded;
      const pages = load(hasEnded ? [1] : due, true) + loadNear();
      isBehind = false;
      look(sight.first);
      return pages + loadNear();
    },
  };
}

type Change = (office: number[], roll: (sides: number) => number) => void;

const changes: Change[] = [
  (office) => office.unshift(++newest),
  (office, roll) => office.splice(roll(office.length), 1),
  // Whoever was changed last stands at the top.
  (office, roll) => office.unshift(...office.splice(roll(office.length), 1)),
];
const [comes, goes] = changes;

/** Plays one day. Returns what went wrong. */
function playDay(seed: number) {
  const roll = diceOf(seed);
  const { office, scroll, sees, comesBack, reloadsBehind, furthest } = openList(60 + roll(400));
  const faults: string[] = [];

  function check(doing: string) {
    const rows = sees();
    // He must see an unbroken stretch of the office's list. No rows at all pass as well, which is
    // why a list that seems empty is checked separately.
    const start = office.indexOf(rows[0]);
    if (String(rows) !== String(office.slice(start, start + rows.length))) faults.push(`${doing}: ${rows}`);
  }

  while (scroll(SIZE));
  for (let round = 0; round < 4; round++) {
    scroll(-roll(office.length));
    const before = sees();
    for (let count = roll(4); count > 0; count--) changes[roll(changes.length)](office, roll);
    // Six rows with half a page on either side cover 26 places, which touch at most three pages of
    // 20.
    if (comesBack() > 3) faults.push('loads too much');
    check('comes back');
    // At most three changes were made, so they can't have taken away all six rows that he saw.
    if (!before.some((id) => sees().includes(id))) faults.push(`lost his place: ${before}`);

    for (const way = roll(2) ? 3 : -3; scroll(way);) check('scrolls');
    check('ends');
  }
  if (furthest() > 1) faults.push(`moves by ${furthest()} rows`);

  scroll(-roll(office.length));
  office.splice(roll(office.length), roll(office.length));
  const pages = reloadsBehind();
  if (pages > 4) faults.push(`loads ${pages} pages of a shorter list`);
  if (office.length && !sees().length) faults.push('seems empty');
  check('sees a shorter list');
  return faults;
}

/** Scrolls down while others change the list, perhaps also `between` his moves. Returns what went wrong. */
function playDown(list: ReturnType<typeof openList>, between = (_above: number) => {}) {
  const { office, scroll, sees, furthest } = list;
  const seen = new Set(sees());
  const faults: string[] = [];
  for (let isMore = true; isMore;) {
    // Steps of 3 are shorter than the 6 rows in sight, so no loaded row is passed unseen.
    isMore = scroll(3);
    const rows = sees();
    if (new Set(rows).size < rows.length) faults.push(`doubles a row: ${rows}`);
    rows.forEach((id) => seen.add(id));
    between(office.indexOf(rows[0]));
  }
  // Rows that came on top while he was further down don't count as missed, nor do those that have
  // gone.
  const missed = office.filter((id) => id < NEW && !seen.has(id));
  if (missed.length) faults.push(`skips ${missed}`);
  if (furthest() > 1) faults.push(`moves by ${furthest()} rows`);
  return faults;
}

function playCalmly(seed: number) {
  const roll = diceOf(seed);
  const list = openList(60 + roll(400));
  return playDown(list, (above) => {
    if (above > 0 && !roll(4)) list.office.splice(roll(above), 1);
    if (!roll(8)) comes(list.office, roll);
  });
}

/** The list changes before each request. */
const playBusily = (change: Change, most: number) => (seed: number) => {
  const roll = diceOf(seed);
  const list = openList(375, (office) => change(office, roll));
  const faults = playDown(list);
  // If a row comes before each request, 375 rows have become 395 at the 20th, and page 20 ends the
  // list. A limit of 20 thus leaves no request to spare.
  if (list.requests() > most) faults.push(`${list.requests()} requests`);
  return faults;
};

const faultsOf = (play: (seed: number) => string[]) =>
  Array.from({ length: 300 }, (_, seed) => [`seed ${seed + 1}`, ...play(seed + 1)]).filter(
    ({ length }) => length > 1,
  );

it('finds the end of a list that has become much shorter', () => {
  const { office, scroll, comesBack, sees } = openList(81);
  while (scroll(SIZE));
  scroll(-81);
  office.splice(0, 48);
  comesBack();
  // Only 33 rows are left, but the list still holds 81 places. Around place 66 it asks for pages 3
  // to 5, which are all empty now, and has to find its way back to the real end.
  scroll(66);
  while (scroll(SIZE));
  expect(sees()).toEqual(office.slice(-IN_SIGHT));
});

it.each([
  ['he comes back to it', playDay],
  ['others change it', playCalmly],
  ['it grows before each page', playBusily(comes, 20)],
  ['it shrinks before each page', playBusily(goes, 36)],
])('loads only what he sees, and neither skips nor doubles a row: %s', (_, play) =>
  expect(faultsOf(play)).toEqual([]),
);
