import { lightingOffsets, litTab } from './litTab';

// Four sections of a page that scrolls by 400: the last two never reach the bar.
const tops = [150, 300, 700, 900];

it.each([
  [0, 0],
  [299, 1],
  [298, 0],
  [349, 2],
  [348, 1],
  [400, 3],
])('at %i lights tab %i', (offset, tab) => expect(litTab(lightingOffsets(tops, 400), offset)).toBe(tab));

it('lights every section under the bar where the page is long enough', () =>
  expect(lightingOffsets(tops, 900)).toEqual([0, 300, 700, 900]));
