/*
 * Checks what a broker takes along when the house he is entering turns out to be stored already.
 * goOnWith puts what he had begun into a record of the stored house by putBack, and the last test
 * sends that record through begunIn, as if he went on to yet another house. The contacts have
 * masked numbers on the stored side and full ones on the entered side, so the tests also cover how
 * persons are recognised.
 */
import type { HouseContact, HouseForm } from '../../domain/house-entry/houseForm';
import { newHouse } from '../../domain/house-entry/newHouse';
import type { EntrustRoomRecord } from '../../domain/houses/claimRecords';
import { createRecord } from '../../widgets/forms/record/createRecord';
import type { HouseEntryParams } from '../params';
import { type Begun, begunIn, putBack } from './begunHouse';
import { shape } from './houseShape';
import { followOwner } from './ownersPrice';

const entry: HouseEntryParams = { pageType: 'add', leaseType: 'RENT', title: '' };
/**
 * The owner asks 65.5 for each ㎡, so with these params the unit price has to outlast the total.
 */
const claim: HouseEntryParams = {
  ...entry,
  putRoom: true,
  roomItem: { roomId: '500001', priceUnit: 'UNIT_ONE', unitPrice: 65.5 } as EntrustRoomRecord,
};

const person = (name: string, phone: string, more: Partial<HouseContact> = {}): HouseContact => ({
  ...{ name, phone, roomContactRelationEnum: 'OWNER', roomContactRelationEnumDesc: '产权人', major: false },
  ...more,
});
const former = person('陈女士', '138*******01', { contactId: '1', major: true });
const known = person('林先生', '139*******78', { contactId: '2' });
const stored: HouseForm = {
  ...newHouse('RENT'),
  ...{ roomId: '100127', roomStatusEnum: 'RENTED', remark: '朝南', propertyFee: '12' },
  ...{ coveredArea: '100', price: '5000', unitPrice: '50' },
  roomContactSaveForms: [former, known],
};

/**
 * Lays the begun fields over a blank house, because in the app a new form arrives whole, with its
 * empty fields. The record gets the same rules for dependent prices as the params call for.
 */
function goOnWith(begun: Begun, params = entry) {
  const { change, now } = createRecord(stored, { ...shape, follow: followOwner(params) });
  const house = { change, now, latest: () => now().form };
  putBack({ ...newHouse('RENT'), ...begun }, params, house);
  return house;
}

// In the first case 72 × 138 would make 9936, so 10000 survives because the total is entered after
// the unit price. In the second the order is reversed: 65.5 × 101 = 6615.5, which replaces 6500 by
// 6616. In the third, empty text, null and a price of 0 count as not entered and leave the stored
// values alone.
it.each<[string, HouseEntryParams, Begun, Begun]>([
  [
    'the total that he has typed',
    entry,
    { coveredArea: '138', price: '10000', unitPrice: '72' },
    { price: '10000', unitPrice: '72' },
  ],
  [
    'the price for each ㎡ that the owner asks',
    claim,
    { coveredArea: '101', price: '6500', unitPrice: '65.5', roomSourceEnum: 'VMRA_ENTRUST' },
    { price: '6616', unitPrice: '65.5', roomSourceEnum: 'VMRA_ENTRUST' },
  ],
  [
    'what is stored where nothing was filled in',
    entry,
    { remark: '', propertyFee: null, price: '0', unitPrice: '' },
    { remark: '朝南', propertyFee: '12', price: '5000', roomSourceEnum: 'ONESELF' },
  ],
])('puts a stored house back on the market with %s', (_, params, begun, has) => {
  expect(goOnWith(begun, params).latest()).toMatchObject({ roomStatusEnum: 'RENT', ...has });
});

const mainOf = ({ roomContactSaveForms: contacts }: HouseForm) =>
  contacts.map(({ name, phone, major }) => [name, phone, major]);

it('makes the owner the main contact of the stored house, and has nobody twice', () => {
  // Not marked as main, but the only contact of a claim, so he becomes it. His number fits the
  // masked one of the stored 林先生, whose entry is kept.
  const owner = person('林先生', '13912345678');
  expect(mainOf(goOnWith({ roomContactSaveForms: [owner] }, claim).latest())).toEqual([
    ['陈女士', '138*******01', false],
    ['林先生', '139*******78', true],
  ]);
  // 秦女士 has the number of 林先生 but another name, so she counts as another person. As the main
  // contact she is added last, after 许先生, though she was entered first.
  const others = [person('秦女士', '13912345678', { major: true }), person('许先生', '13700000000')];
  expect(mainOf(goOnWith({ roomContactSaveForms: others }).latest())).toEqual([
    ['陈女士', '138*******01', false],
    ['林先生', '139*******78', false],
    ['许先生', '13700000000', false],
    ['秦女士', '13912345678', true],
  ]);
});

it('takes nothing of a stored house along to another one, but all that was entered', () => {
  const owner = person('林先生', '13912345678', { major: true });
  const begun = { propertyFee: '18', roomContactSaveForms: [owner] };
  const wrong = goOnWith(begun);
  wrong.change({ coveredArea: '200' });
  // The unit price has followed the area, 5000 / 200 = 25, but he has typed no price, so it must
  // not go along.
  expect(begunIn(wrong.now(), begun)).not.toHaveProperty('unitPrice');
  wrong.change({ price: '8000' });
  const { price, remark, propertyFee, roomContactSaveForms } = begunIn(wrong.now(), begun);
  // Now that a price is typed, it goes along. The remark is merely the stored one and stays
  // behind, while the fee that he had brought is kept.
  expect({ price, remark, propertyFee }).toEqual({ price: '8000', remark: undefined, propertyFee: '18' });
  // The stored contact is exchanged for the entry that he had brought, with its full number. 陈女士
  // matches nobody he brought and is dropped.
  expect(roomContactSaveForms).toEqual([owner]);
});
