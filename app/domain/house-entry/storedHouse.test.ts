/*
 * Checks how a stored record becomes a form, what happens when a closed house returns to the
 * market, and which parts of the form are locked at each stage. The tests build on one stored
 * house, changed where a case needs it.
 */
import type { RoomRecord } from '../houses/roomRecord';
import { withEffects } from './changes';
import { locksOf, newStage, stageOf } from './locks';
import { newHouse } from './newHouse';
import { houseFrom } from './storedHouse';

/**
 * The zeros and the second contact are there on purpose: 0 seats and 0 free days have to become
 * null, and the contact with an `id` has to be left out. Its `id` equals `expandId`.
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
    { contactId: '1', name: '林先生', phone: '138****1234', roomContactRelationEnum: 'OWNER', major: true },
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

it('puts a house back on the market without its former broker', () => {
  const rented = { ...stored, roomStatusEnum: 'RENTED', roomProcessStatusEnum: 'RENTED' } as const;
  const house = houseFrom(rented);
  expect(house).toMatchObject({ operationType: 2, expandId: '' });
  // `withEffects` gets the form with the choice already in it, then the choice alone, then the
  // form as it was before.
  const chosen = { roomStatusEnum: 'RENT' } as const;
  expect(withEffects({ ...house, ...chosen }, chosen, house)).toMatchObject({
    operationType: 1,
    invalidRoomEdit: true,
  });
});

// The locks are listed as expander, status, survey, outlet. The stored house is 'PUT_AWAY', which
// counts as passed, so its status is locked. The house that left the market has a free expander
// even without `isExpander`, because `isInvalid` lifts that lock.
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
  // `outlet` is a function of the form. `newHouse` has `invalidRoomEdit` false, so it is locked in
  // each case of an edit.
  const { expander, status, survey, outlet } = locksOf(entry);
  expect([expander, status, survey, outlet(newHouse('RENT'))]).toEqual(locked);
});
