/*
 * Checks the pure functions behind the room rows and tab labels, with small records and no screen.
 */
import { roomKind, roomTitle, unitPriceNote } from './roomFacts';
import { centreTabs, countsByBand, gardenTabs, labelOf } from './roomTabs';

// The part named "?" belongs to no tab but still counts towards the total: 4 + 2 + 1 = 7. Sizes
// missing from the answer show 0, and labels without counts show no brackets.
it('counts the houses of a garden by size', () => {
  const counts = countsByBand([
    { partName: '100-200', amount: 4 },
    { partName: '300-500', amount: 2 },
    { partName: '?', amount: 1 },
  ]);
  expect(gardenTabs.map((tab) => labelOf(tab, counts))).toEqual([
    '全部房源(7)',
    '<100㎡(0)',
    '100-200㎡(4)',
    '200-300㎡(0)',
    '300-500㎡(2)',
    '500-1000㎡(0)',
    '1000㎡(0)',
  ]);
  expect(centreTabs.map((tab) => labelOf(tab))).toEqual(['全部房源', '开放工位', '独立办公室']);
});

it('names rooms by where they are', () => {
  const room = {
    roomId: '1',
    buildingName: 'A座',
    floors: [{ name: '3层' }, { name: '4层' }],
    roomNumber: '301',
  };
  expect(roomTitle(room, false)).toBe('A座，3层,4层，301');
  // Without floors, the title goes straight from the kind of seat to the number.
  const seat = { ...room, roomTypeEnum: 'OPEN_LOCATION', floors: null, unitPrice: 900 };
  expect(roomTitle(seat, true)).toBe('开放工位，301');
  expect(unitPriceNote(seat, true)).toBe('');
  // This room has no decoration, so its kind starts with the fallback 毛坯.
  const office = { ...room, roomTypeEnum: 'PRIVATE_OFFICE', coveredArea: 20, unitPrice: 900 };
  expect(roomKind(office)).toBe('毛坯\u00a0\u00a0独立办公室\u00a0\u00a020㎡');
  expect(unitPriceNote(office, true)).toBe('(900元/工位/月)');
});
