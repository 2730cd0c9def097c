/*
 * Checks the body of a cancellation and the limit up to which a viewing may be changed, both as
 * plain functions without a screen.
 */
import type { BandLookRecord, BandLookRoom } from '../../domain/viewings/viewings';
import { cancelRequest, isTooLate } from './viewingFacts';

const house: BandLookRoom = {
  roomId: '1',
  gardenName: '鸿栖大厦，鸿栖中心',
  buildingName: 'A座',
  roomNumber: '801',
};
const office = { ...house, roomNumber: null, websiteName: '听潮社区', shareName: '4人间' };

it('cancels a viewing with the full names of its rooms', () => {
  // Three rooms go in and two come out, as this one is dropped from the ids and the names alike.
  // The other two share the id 1 and both stay, so duplicates are not merged.
  const nameless = { ...house, roomId: '' };
  const viewing = {
    orderId: '6',
    bandLookId: '7',
    bandLookTime: '2026-01-31 09:30',
    customerName: '林',
    customerPhone: '137',
    bandLookRoomDetailVOS: [house, nameless, office],
  } as Partial<BandLookRecord> as BandLookRecord;
  expect(cancelRequest(viewing)).toEqual({
    orderId: '6',
    bandLookId: '7',
    bandLookTime: '2026-01-31 09:30',
    clientName: '林',
    clientPhone: '137',
    roomIds: ['1', '1'],
    bandRoomNames: ['鸿栖大厦，鸿栖中心A座801', '鸿栖大厦，鸿栖中心A座听潮社区4人间'],
  });
});

it('lets viewings be changed until shortly before', () => {
  const viewing = { bandLookTime: '2026-01-31 09:30' } as BandLookRecord;
  // A time without a zone is read as local time, so the test does not depend on where it runs.
  const at = (time: string) => new Date(`2026-01-31T${time}:00`).getTime();
  const HOUR = 3_600_000;
  // Exactly 3,600,000 ms are left at 08:30, which is still allowed. At 08:31 it is 3,540,000 ms.
  expect(isTooLate(viewing, HOUR, at('08:30'))).toBe(false);
  expect(isTooLate(viewing, HOUR, at('08:31'))).toBe(true);
  expect(isTooLate(viewing, HOUR, at('10:00'))).toBe(true);
  expect(isTooLate(viewing, 0, at('10:00'))).toBe(false);
});
