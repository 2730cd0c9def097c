/*
 * Checks what else changes in the form for a house when a broker fills in a field. `enter` replays
 * his entries one by one through `withEffects`, so each step sees what the earlier ones caused.
 * The tests cover the arithmetic of seats and prices first, then the fields that are cleared when
 * a place, use, owner or lease type changes. `placed` is the filled-in house that several of them
 * start from.
 */
import type { HouseLease } from '../houses/houses';
import { stationsIn } from './arithmetic';
import { withEffects } from './changes';
import type { HouseForm } from './houseForm';
import { newHouse } from './newHouse';

/**
 * Each part is one step. `now` is the form before it, against which `withEffects` decides whether
 * a field has really changed.
 */
const enter = (form: HouseForm, ...parts: Partial<HouseForm>[]) =>
  parts.reduce<HouseForm>((now, part) => withEffects({ ...now, ...part }, part, now), form);

// Without a rate, half the area counts: 100 ㎡ leave 50, and 50 / 6 = 8.33 gives 8 while 50 / 4 =
// 12.5 gives 13. An empty rate and "0" are treated alike, but an unfinished "12." gives no result,
// so that the old seats stay.
it.each([
  ['100', null, { minStation: '8', maxStation: '13' }],
  ['100', '80', { minStation: '13', maxStation: '20' }],
  ['150', '', { minStation: '13', maxStation: '19' }],
  ['100', '0', { minStation: '8', maxStation: '13' }],
  ['', null, { minStation: '0', maxStation: '0' }],
  ['12.', null, {}],
])('seats people on %s ㎡ with %s percent in use', (area, rate, seats) => {
  expect(stationsIn(area, rate)).toEqual(seats);
});

// Rounding loses precision on the way back: 2.5 万元 for 80 ㎡ is 312.5, so 313 元 each, and 313 × 80
// / 10000 = 2.504 becomes 3. With no area, or an unfinished number, the other price keeps its old
// value.
it.each<[HouseLease, string, Partial<HouseForm>, Partial<HouseForm>]>([
  ['RENT', '100', { price: '10000' }, { unitPrice: '100' }],
  ['RENT', '12.5', { unitPrice: '45' }, { price: '563' }],
  ['SALE', '80', { price: '2.5' }, { unitPrice: '313' }],
  ['SALE', '80', { unitPrice: '313' }, { price: '3' }],
  ['RENT', '100', { unitPrice: '' }, { price: '0' }],
  ['RENT', '0', { price: '10000' }, { unitPrice: '7' }],
  ['RENT', '', { unitPrice: '9' }, { price: '5' }],
  ['RENT', '100', { price: '12.' }, { unitPrice: '7' }],
])('keeps the prices of a house together (%s, %s ㎡, %j)', (lease, coveredArea, typed, follows) => {
  const house = { ...newHouse(lease), coveredArea, price: '5', unitPrice: '7' };
  expect(enter(house, typed)).toMatchObject({ ...typed, ...follows });
});

it('works out the seats from the area until the broker types them', () => {
  const house = enter(newHouse('RENT'), { coveredArea: '100' });
  expect(house).toMatchObject({ minStation: '8', isCountStation: true });
  // Typing one limit leaves the other as it was worked out. A new rate then overwrites both: 80 /
  // 6 = 13.33 gives 13.
  const typed = enter(house, { minStation: '10' });
  expect(typed).toMatchObject({ minStation: '10', maxStation: '13', isCountStation: false });
  expect(enter(typed, { usageRate: '80' })).toMatchObject({ minStation: '13', isCountStation: true });
});

/**
 * The order of the steps matters, since choosing a place clears what lies below it. The fields of
 * the shop come after `actualUseEnum`, because its effect would clear them within the same step.
 */
const placed = enter(
  newHouse('RENT'),
  { cityId: '1', cityCode: 'SHENZHEN', cityName: '深圳' },
  { gardenId: '2', gardenName: '云澜国际中心' },
  { buildingId: '3', buildingName: '裙楼', actualUseEnum: 'SHOP' },
  { floors: [{ id: '4', name: '1层' }], floorName: '1层' },
  { roomNumber: '101', coveredArea: '80', shopTypeEnum: 'ROAD_SIDE', shopFeaturesTypeEnum: ['FLAME'] },
);

// Levels above the changed one stay, as `gardenId` does for another tower. Entering the same value
// again clears nothing, which lets the shop type survive a move to another tower with the same
// use.
it.each<[string, Partial<HouseForm>, Partial<HouseForm>]>([
  [
    'city',
    { cityId: '9' },
    { gardenId: '', buildingId: '', floors: [], actualUseEnum: null, roomNumber: '' },
  ],
  ['tower', { buildingId: '9' }, { gardenId: '2', floors: [], floorName: '', roomNumber: '' }],
  [
    'use',
    { actualUseEnum: 'FACTORY' },
    { shopTypeEnum: undefined, shopFeaturesTypeEnum: [], roomStructureEnum: undefined, coveredArea: '80' },
  ],
  ['same use', { buildingId: '9', actualUseEnum: 'SHOP' }, { shopTypeEnum: 'ROAD_SIDE' }],
  ['same tower', { buildingId: '3' }, { floorName: '1层', roomNumber: '101' }],
  ['way', { roomRentWayEnum: 'BUILDING' }, { buildingId: '', floors: [], roomNumber: '整栋' }],
])('clears what no longer fits another %s', (_, chosen, left) => {
  expect(enter(placed, chosen)).toMatchObject(left);
});

// Each place is still empty when it is first chosen, so there is no earlier place that the number
// could belong to.
it('keeps a room number that was typed before its place was chosen', () => {
  const numbered = enter(newHouse('RENT'), { roomNumber: '702' }, { gardenId: '2' }, { buildingId: '3' });
  expect(enter(numbered, { floors: [{ id: '4', name: '7层' }] }).roomNumber).toBe('702');
});

// `isWhole` recognises the text, and `noRoom` then leaves it alone.
it('keeps "整层" as the room number when the place changes', () => {
  const floor = enter(placed, { roomRentWayEnum: 'FLOOR' }, { cityId: '9' }, { buildingId: '8' });
  expect(floor.roomNumber).toBe('整层');
});

it('clears the owner when its kind changes, but the remark about the key only with the key', () => {
  // The company has to follow the kind of owner and the brand the company, as each of these
  // choices clears the next.
  const shared = enter(
    newHouse('RENT'),
    { roomPropertyRightTypeEnum: 'SHAEWDOFFICE' },
    { rentalCompanyId: '5', rentalCompanyName: '栖云办公' },
    { brandId: '6', brandName: '栖云' },
  );
  expect(enter(shared, { roomPropertyRightTypeEnum: 'RENTAL' })).toMatchObject({
    rentalCompanyId: '5',
    brandId: null,
  });
  // The key is put in directly, without effects. `as const` keeps `'KEY'` from widening to
  // `string`.
  const withKey = { ...shared, keyTypeEnum: 'KEY', keyRemark: 'A1' } as const;
  expect(enter(withKey, { roomPropertyRightTypeEnum: 'COMPANY' })).toMatchObject({
    rentalCompanyId: '',
    keyTypeEnum: 'KEY',
    keyRemark: 'A1',
  });
  expect(enter(withKey, { keyTypeEnum: null }).keyRemark).toBe('');
});

// `toEqual` ignores keys that are `undefined`. That matters here, because the effect sets the old
// fields to `undefined` instead of removing them.
it('clears the form for the other lease type, except the city and the broker', () => {
  expect(enter({ ...placed, expandId: '7' }, { leaseTypeEnum: 'SALE' })).toEqual({
    ...newHouse('SALE'),
    cityId: '1',
    cityCode: 'SHENZHEN',
    cityName: '深圳',
    expandId: '7',
  });
});
