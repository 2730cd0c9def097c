/*
 * Checks two steps on the way from the form to the server: how a form is cut into the records that
 * are sent, and how the contacts are compared with those stored before. Both work on plain
 * objects.
 */
import { newHouse } from './newHouse';
import { contactChanges, saveFormOf, withoutBlanks } from './saveForm';

it('sends prices and outlet as records of their own, and no texts', () => {
  const house = {
    ...newHouse('SALE'),
    gardenName: '云澜',
    price: '500',
    freeDays: '3',
    brandId: '6',
    usageRate: '',
  };
  // `withoutBlanks` goes first, as `saveFormOf` passes `usageRate` on as it finds it; '' would
  // otherwise be sent instead of null.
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

// `second` leads the new list but ends the old one, so a comparison by position would report a
// false rename.
it('reports new, renamed and removed contacts, whatever their order', () => {
  const first = {
    contactId: '1',
    name: '林先生',
    phone: '138****1234',
    roomContactRelationEnum: 'OWNER',
    roomContactRelationEnumDesc: '产权人',
    major: true,
  };
  const second = { ...first, contactId: '2', name: '秦女士' };
  // Taking `contactId` out makes this a contact that was never saved, which is why its phone
  // serves as `id` below.
  const { contactId, ...added } = { ...first, name: '许先生', phone: '13900000000' };
  expect(contactChanges([second, added], [first, second])).toEqual({
    contactForSave: [{ name: '许先生', id: '13900000000', more: 'OWNER', major: true }],
    contactForEdit: [],
    contactForDelete: [{ name: '林先生', id: '138****1234', more: 'OWNER' }],
  });
  expect(contactChanges([{ ...second, name: '秦总' }], [first, second]).contactForEdit).toEqual([
    { id: '2', name: '秦总', major: true },
  ]);
});
