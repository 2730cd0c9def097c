/*
 * Checks how a broker's unsaved changes are merged with what a colleague has saved, by the rules
 * in `shape`. Both start from `given`: the broker's parts go into a record of it, the colleague's
 * make a second house, and `renew` brings the two together. The later tests turn to contacts,
 * which must be recognised even though a new one has no id and comes back with a masked number.
 */
import { withEffects } from '../../domain/house-entry/changes';
import type { HouseContact, HouseForm } from '../../domain/house-entry/houseForm';
import { newHouse } from '../../domain/house-entry/newHouse';
import { createRecord } from '../../widgets/forms/record/createRecord';
import { shape } from './houseShape';

type Part = Partial<HouseForm>;

const owner: HouseContact = {
  contactId: '1',
  name: '陈',
  phone: '138****0001',
  roomContactRelationEnum: 'OWNER',
  roomContactRelationEnumDesc: '业主',
  major: true,
};
/**
 * Has no id, like a contact that isn't stored yet, but inherits `major: true` from the owner.
 */
const agent = { ...owner, contactId: undefined, name: '李', phone: '13900000002' };
/**
 * The prices agree at the start, 50 × 100 = 5000, so a difference in a result comes from the
 * changes.
 */
const given: HouseForm = {
  ...newHouse('RENT'),
  coveredArea: '100',
  price: '5000',
  unitPrice: '50',
  shopFeaturesTypeEnum: ['FLAME'],
  keyTypeEnum: 'PASSWORD',
  keyRemark: '1470#',
  roomContactSaveForms: [owner],
};
/**
 * Applies the parts one after the other with their effects, as if typed. A price of 8000 thus also
 * makes the unit price 80, and the colleague's house is consistent in itself.
 */
const enter = (house: HouseForm, parts: Part[]) =>
  parts.reduce<HouseForm>((now, part) => withEffects({ ...now, ...part } as HouseForm, part, now), house);

/** What the broker's form becomes after a colleague has saved the house. */
function merge(own: Part[], others: HouseForm) {
  // The broker's changes must be in the record before it is renewed, or there would be nothing to
  // merge.
  const house = createRecord(given, shape);
  own.forEach(house.change);
  house.renew(others);
  return house.now().form;
}

// Each case gives his parts, the colleague's parts and what must result. The price typed last by
// him decides: a total of 8000 on 200 ㎡ makes 40 each, a unit price of 60 makes 12000. At 12.5 on
// 88 ㎡ the total is 1100 anyway. Lists are merged item by item, so the colleague's removal of
// FLAME and his own OUT_AREA both count. The key type and its remark stay together, so his door
// code doesn't end up under the colleague's KEY.
it.each<[string, Part[], Part[], Part]>([
  [
    'a total under a new area',
    [{ price: '8000' }],
    [{ coveredArea: '200' }],
    { coveredArea: '200', price: '8000', unitPrice: '40' },
  ],
  [
    'a unit price under a new area',
    [{ unitPrice: '60' }],
    [{ coveredArea: '200' }],
    { coveredArea: '200', price: '12000', unitPrice: '60' },
  ],
  [
    'a new area under a new total',
    [{ coveredArea: '200' }],
    [{ price: '8000' }],
    { coveredArea: '200', price: '8000', unitPrice: '40' },
  ],
  [
    'a unit price that he has typed for a new area, also if the total is what a colleague has typed',
    [{ coveredArea: '88' }, { unitPrice: '12.5' }],
    [{ price: '1100' }],
    { coveredArea: '88', price: '1100', unitPrice: '12.5' },
  ],
  [
    'a unit price that both have typed, for his new area',
    [{ coveredArea: '200' }, { unitPrice: '60' }],
    [{ unitPrice: '60' }],
    { coveredArea: '200', price: '12000', unitPrice: '60' },
  ],
  [
    'a remark and nothing else',
    [{ remark: '急' }],
    [{ price: '8000' }],
    { remark: '急', price: '8000', unitPrice: '80' },
  ],
  [
    'what either has tapped on or off',
    [{ shopFeaturesTypeEnum: ['FLAME', 'OUT_AREA'] }],
    [{ shopFeaturesTypeEnum: ['UP_WATER'] }],
    { shopFeaturesTypeEnum: ['UP_WATER', 'OUT_AREA'] },
  ],
  [
    'no door code as a note about a key',
    [{ keyRemark: '2580#' }],
    [{ keyTypeEnum: 'KEY', keyRemark: '前台' }],
    { keyTypeEnum: 'PASSWORD', keyRemark: '2580#' },
  ],
])('keeps %s', (_, own, others, kept) => expect(merge(own, enter(given, others))).toMatchObject(kept));

it('has one main contact when both have named one, and nobody twice', () => {
  // He has made the new agent the main contact, while the colleague chose the shop's. His choice
  // wins, and his agent takes over the id 2 of the stored one.
  const own = { roomContactSaveForms: [{ ...owner, major: false }, agent] };
  const shop = { ...owner, contactId: '3', phone: '137****0003' };
  const now = [
    { ...owner, major: false },
    { ...agent, contactId: '2', phone: '139****0002', major: false },
    shop,
  ];
  const { roomContactSaveForms: contacts } = merge([own], { ...given, roomContactSaveForms: now });
  expect(contacts.map(({ contactId, major }) => [contactId, major])).toEqual([
    ['1', false],
    ['2', true],
    ['3', false],
  ]);
});

// The second mask has 14 characters for a number of 11, so a match can't rely on equal length.
it.each(['139****0002', '139*******0002'])(
  'knows a new contact again that the office shows as %s',
  (phone) => {
    const added = { ...agent, major: false };
    const house = createRecord(given, shape);
    house.change({ roomContactSaveForms: [owner, added] });
    const stored = { ...added, contactId: '2', phone };
    const newest = { ...given, roomContactSaveForms: [owner, stored] };
    // The second argument is the form as it was sent. The added contact must be found in the
    // newest house despite its mask, or the save would not count as arrived.
    expect(house.renew(newest, house.now().form)).toMatchObject({ hasArrived: true });
    expect(house.now()).toMatchObject({ form: newest, clashes: [] });
  },
);
