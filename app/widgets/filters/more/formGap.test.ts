/*
 * Checks the gap that `gapIn` picks against a layout calculated separately, for windows of many
 * heights.
 */
import { gapIn } from './formGap';

/** The rows of buttons in each section. */
const forms = { customers: [1, 1, 1, 1, 1], houses: [1, 1, 4, 2, 2, 1, 2, 3] };
/**
 * Rows are 28 high and 10 apart: one gives 28, four give 142.
 */
const heightsOf = (rows: readonly number[]) => rows.map((count) => count * 38 - 10);

it('leaves a form alone that fits, or is already seen to go on', () => {
  // With a gap of 24 the last section spans 351 to 411. A window of 440 shows it whole, one of 362
  // cuts its title at half its height.
  expect(gapIn(heightsOf(forms.customers), 440)).toBe(24);
  expect(gapIn(heightsOf(forms.customers), 362)).toBe(24);
});

/** All titles and rows, from top to bottom. */
function partsOf(rows: readonly number[], gap: number) {
  let top = 15;
  return rows.flatMap((count) => {
    const title = top;
    top += 22 + 10 + count * 38 - 10 + gap;
    const lines = Array.from({ length: count }, (_, row) => ({ top: title + 32 + row * 38, height: 28 }));
    return [{ top: title, height: 22 }, ...lines];
  });
}

it.each(Object.entries(forms))('never ends a window between two parts of the form for %s', (_, rows) => {
  for (let room = 280; room < 700; room++) {
    const parts = partsOf(rows, gapIn(heightsOf(rows), room));
    const last = parts.findLast(({ top }) => top < room)!;
    // Above 1 if the window ends in the gap below that part.
    const share = (room - last.top) / last.height;
    const isAll = last === parts.at(-1) && share >= 1;
    if (!isAll) expect({ room, isCut: share > 0.3 && share < 0.7 }).toEqual({ room, isCut: true });
  }
});
