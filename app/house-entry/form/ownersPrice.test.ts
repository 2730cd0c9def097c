/*
 * Puts the follow function from followOwner into a real record and corrects the area alone, to see
 * whether the total or the price for each ㎡ gives way.
 */
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { newHouse } from '../../domain/house-entry/newHouse';
import type { EntrustRoomRecord } from '../../domain/houses/claimRecords';
import { createRecord } from '../../widgets/forms/record/createRecord';
import { shape } from './houseShape';
import { followOwner } from './ownersPrice';

/**
 * The three figures agree at the start: 100 ㎡ at 65.5 make 6550.
 */
const told: HouseForm = { ...newHouse('RENT'), coveredArea: '100', price: '6550', unitPrice: '65.5' };

it.each<[string, object, Partial<HouseForm>]>([
  [
    'the total of a claim whose owner asks for a price for each ㎡',
    { putRoom: true, roomItem: { priceUnit: 'UNIT_ONE', unitPrice: 65.5 } },
    { price: '7860', unitPrice: '65.5' },
  ],
  [
    'the price for each ㎡ of any other claim',
    { putRoom: true, roomItem: { priceUnit: 'UNIT_SUM', unitPrice: 65.5 } },
    { price: '6550', unitPrice: '55' },
  ],
  ['the price for each ㎡ of a house without a claim', {}, { price: '6550', unitPrice: '55' }],
])('changes %s when the area is corrected', (_, claim: { roomItem?: EntrustRoomRecord }, follows) => {
  const follow = followOwner({ pageType: 'add', leaseType: 'RENT', title: '', ...claim });
  const house = createRecord(told, { ...shape, follow });
  // Empty and zero areas give no usable total, so the last one has to survive them. At 120 ㎡ the
  // owner's 65.5 makes 7860, while a kept total of 6550 gives 54.58, expected as 55.
  for (const coveredArea of ['', '0', '', '1', '12', '120']) house.change({ coveredArea });
  expect(house.now().form).toMatchObject(follows);
});
