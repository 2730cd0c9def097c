import { withEffects } from '../../domain/house-entry/changes';
import type { HouseContact, HouseForm } from '../../domain/house-entry/houseForm';
import { newHouse } from '../../domain/house-entry/newHouse';
import { editsOf, layOver } from '../../widgets/forms/record/edits';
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
const agent = { ...owner, contactId: undefined, name: '李', phone: '13900000002' };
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
const enter = (house: HouseForm, parts: Part[]) =>
  parts.reduce<HouseForm>((now, part) => withEffects({ ...now, ...part } as HouseForm, part, now), house);

const merge = (own: HouseForm, others: HouseForm) => layOver(others, editsOf(given, own, shape)!, shape);

it.each<[string, Part[], Part[], Part]>([
  [
    'a total under a new area',
    [{ price: '8000' }],
    [{ coveredArea: '200' }],
    { coveredArea: '200', price: '8000', unitPrice: '40' },
  ],
  [
    'a new area under a new total',
    [{ coveredArea: '200' }],
    [{ price: '8000' }],
    { coveredArea: '200', price: '8000', unitPrice: '40' },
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
])('keeps %s', (_, own, others, kept) =>
  expect(merge(enter(given, own), enter(given, others)).form).toMatchObject(kept),
);

it('tells the broker if the area under his unit price has become another', () => {
  const own = enter(given, [{ unitPrice: '60' }]);
  const { form, clashes } = merge(own, enter(given, [{ coveredArea: '200' }]));
  expect(Number(form.price)).toBe(Number(form.unitPrice) * 200);
  expect(clashes).toEqual(['unitPrice']);
});

it('has one main contact when both have named one, and nobody twice', () => {
  const own = { ...given, roomContactSaveForms: [{ ...owner, major: false }, agent] };
  const shop = { ...owner, contactId: '3', phone: '137****0003' };
  const now = [
    { ...owner, major: false },
    { ...agent, contactId: '2', phone: '139****0002', major: false },
    shop,
  ];
  const { roomContactSaveForms: contacts } = merge(own, { ...given, roomContactSaveForms: now }).form;
  expect(contacts.map(({ contactId, major }) => [contactId, major])).toEqual([
    ['1', false],
    ['2', true],
    ['3', false],
  ]);
});
