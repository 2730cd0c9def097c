/*
 * Checks which floors may be chosen together and which ones a shared office may take.
 */
import { isOpen, objectionTo } from './floorPicker';

const floors = (...uses: string[]) => uses.map((actualUse, at) => ({ id: String(at), name: '', actualUse }));

// The first three uses all count as BUILDING, so they make one kind. An empty use is a kind of its
// own: it clashes with BUILDING but not with another empty one. 30 floors pass and 31 don't.
it.each([
  [floors('BUILDING', 'LIVINGBUILDING', 'STOREHOUSE'), undefined],
  [floors('BUILDING', 'SHOP'), '楼层用途不一致，请重新选择楼层'],
  [floors('BUILDING', ''), '楼层用途不一致，请重新选择楼层'],
  [floors('', ''), undefined],
  [floors(...Array.from({ length: 30 }, () => 'SHOP')), undefined],
  [floors(...Array.from({ length: 31 }, () => 'SHOP')), '最多选择30个！'],
])('combines only floors of the same kind (%#)', (chosen, objection) => {
  expect(objectionTo(chosen, true)).toBe(objection);
});

it('offers only office floors to a shared office', () => {
  const house = { title: '', type: 'floor', url: '/openapi/combo/garden/queryFloorList' } as const;
  const shared = { ...house, roomPropertyRightTypeEnum: 'SHAEWDOFFICE' } as const;
  expect(isOpen({ actualUse: 'SHOP' }, house)).toBe(true);
  expect(isOpen({ actualUse: 'SHOP' }, shared)).toBe(false);
  expect(isOpen({ actualUse: '' }, shared)).toBe(false);
  // The empty use of the floor falls back to that of the house.
  expect(isOpen({ actualUse: '' }, { ...shared, actualUseEnum: 'BUILDING' })).toBe(true);
});
