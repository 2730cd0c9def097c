/*
 * Runs the rules of the entry form from the first choice to the record that is sent. The first
 * tests work out seats and prices and replay a broker's choices through `enter`, to see which
 * other fields follow or are emptied. The later ones load a stored house, check its locks and
 * build what is sent. `placed` and `stored` are shared between tests, which spread them into new
 * objects and don't change them.
 */
import type { HouseLease } from '../houses/houses';
import type { RoomRecord } from '../houses/roomRecord';
import { stationsIn } from './arithmetic';
import { follow } from './changes';
import type { HouseForm } from './houseForm';
import { locksOf, newStage, stageOf } from './locks';
import { newHouse } from './newHouse';
import { contactChanges, saveFormOf, withoutBlanks } from './saveForm';
import { houseFrom } from './storedHouse';

/**
 * Replays choices one after another. `follow` gets the form with the choice merged in, the choice
 * alone and the form before it, so it can tell a real change from the same value chosen again.
 */
const enter = (form: HouseForm, ...parts: Partial<HouseForm>[]) =>
  parts.reduce<HouseForm>((now, part) => follow({ ...now, ...part }, part, now), form);

// The seats fit one for each 12 to 8 ㎡, rounded: 100 / 12 = 8.33 gives 8, and 100 / 8 = 12.5 gives
// 13. With 80 percent in use, the 80 ㎡ are divided by 6 and 4. A rate of '0' counts as none. An
// empty area seats nobody, but a half-typed '12.' gives no answer at all.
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

// To let, 12.5 ㎡ × 45 = 562.5 becomes 563. For sale the total is in 万元: 2.5 is 25000元, and 25000 /
// 80 = 312.5 becomes 313. The way back gives 25040元, rounded to 3, so the two directions don't
// undo each other.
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
  // '5' and '7' don't fit together for any area used here, so a row that expects one of them shows
  // that this price was left alone.
  const house = { ...newHouse(lease), coveredArea, price: '5', unitPrice: '7' };
  expect(enter(house, typed)).toMatchObject({ ...typed, ...follows });
});

// A typed minimum stops the count but leaves the maximum at 13. A new usage rate starts it again
// and replaces the typed 10.
it('works the seats out from the area until somebody knows better', () => {
  const house = enter(newHouse('RENT'), { coveredArea: '100' });
  expect(house).toMatchObject({ minStation: '8', isCountStation: true });
  const typed = enter(house, { minStation: '10' });
  expect(typed).toMatchObject({ minStation: '10', maxStation: '13', isCountStation: false });
  expect(enter(typed, { usageRate: '80' })).toMatchObject({ minStation: '13', isCountStation: true });
});

/**
 * The steps go from the city inwards, because a new city or tower empties the floors and room
 * chosen under it.
 */
const placed = enter(
  newHouse('RENT'),
  { cityId: '1', cityCode: 'SHENZHEN', cityName: '深圳' },
  { gardenId: '2', gardenName: '云澜国际中心' },
  { buildingId: '3', buildingName: '裙楼', actualUseEnum: 'SHOP' },
  { floors: [{ id: '4', name: '1层' }], floorName: '1层' },
  { roomNumber: '101', coveredArea: '80', shopTypeEnum: 'ROAD_SIDE' },
);

// Each row makes one more choice on `placed` and lists only the fields it checks. Choosing the
// same tower or the same use again must not empty anything below it.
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
    { shopTypeEnum: undefined, roomStructureEnum: undefined, coveredArea: '80' },
  ],
  ['same use', { buildingId: '9', actualUseEnum: 'SHOP' }, { shopTypeEnum: 'ROAD_SIDE' }],
  ['same tower', { buildingId: '3' }, { floorName: '1层', roomNumber: '101' }],
  ['way', { roomRentWayEnum: 'BUILDING' }, { buildingId: '', floors: [], roomNumber: '整栋' }],
])('clears what no longer fits another %s', (_, chosen, left) => {
  expect(enter(placed, chosen)).toMatchObject(left);
});

// The text stands for the way of renting and not for a place, so a new city or tower must not
// clear it as it would a real number.
it('keeps "整层" wherever the floors are', () => {
  const floor = enter(placed, { roomRentWayEnum: 'FLOOR' }, { cityId: '9' }, { buildingId: '8' });
  expect(floor.roomNumber).toBe('整层');
});

// A rental company fits both 'SHAEWDOFFICE' and 'RENTAL', so it survives that change while the
// brand goes. 'COMPANY' has neither.
it('forgets the owner of another kind, and the key with its type', () => {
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
  expect(enter(shared, { roomPropertyRightTypeEnum: 'COMPANY' }).rentalCompanyId).toBe('');
  expect(enter({ ...shared, keyTypeEnum: 'KEY', keyRemark: 'A1' }, { keyTypeEnum: null }).keyRemark).toBe('');
});

// `toEqual` ignores undefined fields but no others, so a garden, floor or area left over from
// `placed` would fail here.
it('begins anew for the other lease, in the same city and with the same broker', () => {
  expect(enter({ ...placed, expandId: '7' }, { leaseTypeEnum: 'SALE' })).toEqual({
    ...newHouse('SALE'),
    cityId: '1',
    cityCode: 'SHENZHEN',
    cityName: '深圳',
    expandId: '7',
  });
});

const contact = { contactId: '1', name: '林先生', phone: '138****1234', major: true };
/**
 * Only the fields that these tests need, hence the cast. The second contact carries the `id` of
 * the broker in `expandId`.
 */
const stored = {
  roomId: '100',
  leaseTypeEnum: 'RENT',
  actualUseEnum: 'BUILDING',
  roomStatusEnum: 'RENT',
  roomProcessStatusEnum: 'PUT_AWAY',
  expandId: '7',
  keyTypeEnum: 'KEY',
  keyRemark: '**',
  coveredArea: 150,
  minStation: 0,
  roomRentInfoModel: { price: 9000, unitPrice: 60, freeDays: 0 },
  roomContactModels: [
    { ...contact, roomContactRelationEnum: 'OWNER' },
    { contactId: 'me', id: '7' },
  ],
} as unknown as RoomRecord;

it('starts from a stored house, without the broker among its contacts', () => {
  expect(houseFrom(stored)).toMatchObject({
    operationType: 1,
    coveredArea: '150',
    minStation: null,
    price: '9000',
    freeDays: null,
    increasePoint: '0',
    keyTypeEnum: 'KEY',
    roomContactSaveForms: [expect.objectContaining({ contactId: '1' })],
  });
});

// The house loads with `operationType` 2; only choosing 'RENT' again turns it into 1 and sets
// `invalidRoomEdit`.
it('gives a house that comes back a new broker and no key', () => {
  const rented = { ...stored, roomStatusEnum: 'RENTED', roomProcessStatusEnum: 'RENTED' } as const;
  const house = houseFrom(rented);
  expect(house).toMatchObject({ operationType: 2, expandId: '', keyTypeEnum: null, keyRemark: '' });
  expect(enter(house, { roomStatusEnum: 'RENT' })).toMatchObject({ operationType: 1, invalidRoomEdit: true });
});

// The four flags stand for expander, status, survey and outlet, in this order. The outlet is
// locked in each edit, since the empty form has `invalidRoomEdit` false.
it.each([
  ['a new house', { pageType: 'add', ...newStage }, [false, false, false, false]],
  ['a colleague’s house', { pageType: 'edit', ...stageOf(stored) }, [true, true, false, true]],
  [
    'the broker’s own',
    { pageType: 'edit', isExpander: true, ...stageOf(stored) },
    [false, true, false, true],
  ],
  [
    'one whose survey is looked at',
    { pageType: 'edit', isExpander: true, ...stageOf({ roomSurveyStatusEnum: 'TO_AUDIT' }) },
    [false, false, true, true],
  ],
  [
    'one that has left the market',
    { pageType: 'edit', ...stageOf({ roomProcessStatusEnum: 'RENTED' }) },
    [false, true, false, true],
  ],
] as const)('locks what can’t change of %s', (_, entry, locked) => {
  const { expander, status, survey, outlet } = locksOf(entry);
  expect([expander, status, survey, outlet(newHouse('RENT'))]).toEqual(locked);
});

it('sends prices and outlet as records of their own, and no texts', () => {
  const house = {
    ...newHouse('SALE'),
    gardenName: '云澜',
    price: '500',
    freeDays: '3',
    brandId: '6',
    usageRate: '',
  };
  // The same house is sent twice: as a sale it loses its outlet and free days, and as a let house
  // it keeps brand '6'.
  const sent = saveFormOf(withoutBlanks(house));
  expect(sent).toMatchObject({
    roomShareOfficeForm: null,
    usageRate: null,
    roomRentSaveForm: { price: '500' },
  });
  expect(Object.keys(sent)).not.toEqual(expect.arrayContaining(['gardenName']));
  expect(sent).not.toHaveProperty('roomStatusEnumDesc');
  expect(sent).not.toHaveProperty('price');
  expect(sent.roomRentSaveForm).not.toHaveProperty('freeDays');
  expect(saveFormOf({ ...house, leaseTypeEnum: 'RENT' }).roomShareOfficeForm).toMatchObject({ brandId: '6' });
});

// The second contact comes first in the new list, so only its id can show that it is unchanged.
it('tells new and renamed contacts by their ids, wherever they stand', () => {
  const [first, second] = [contact, { ...contact, contactId: '2', name: '秦女士' }].map((one) => ({
    ...one,
    roomContactRelationEnum: 'OWNER' as const,
    roomContactRelationEnumDesc: '产权人',
  }));
  // Dropping `contactId` marks the contact as not saved yet; its phone is then sent as `id`.
  const { contactId, ...added } = { ...first, name: '许先生', phone: '13900000000' };
  expect(contactChanges([second, added], [first, second])).toEqual({
    contactForSave: [{ name: '许先生', id: '13900000000', more: 'OWNER', major: true }],
    contactForEdit: [],
  });
  expect(contactChanges([{ ...second, name: '秦总' }], [first, second]).contactForEdit).toEqual([
    { id: '2', name: '秦总', major: true },
  ]);
});
