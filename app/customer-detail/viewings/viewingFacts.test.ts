import type { BandLookRecord, BandLookRoom } from '../../domain/viewings';
import { cancelRequest, isTooLate, roomText } from './viewingFacts';

const house: BandLookRoom = {
  roomId: '1',
  gardenName: '鸿栖大厦，鸿栖中心',
  buildingName: 'A座',
  roomNumber: '801',
};
const floors = { ...house, roomNumber: '整层', floors: [{ name: '3层' }, { name: '4层' }] };
const office = { ...house, roomNumber: null, websiteName: '听潮社区', shareName: '4人间' };

it.each([
  [house, '鸿栖大厦A座801'],
  [floors, '鸿栖大厦A座整层(3层,4层)'],
  [{ ...floors, floors: null }, '鸿栖大厦A座整层'],
  [office, '鸿栖大厦A座听潮社区4人间'],
])('names what is looked at: %#', (room, text) => expect(roomText(room)).toBe(text));

it('tells the server which viewing is off, with the full names of its rooms', () => {
  const nameless = { ...house, roomId: '' };
  const viewing = {
    ...{
      orderId: '6',
      bandLookId: '7',
      bandLookTime: '2026-01-31 09:30',
      customerName: '林',
      customerPhone: '137',
    },
    bandLookRoomDetailVOS: [house, nameless, office],
  } as BandLookRecord;
  expect(cancelRequest(viewing)).toEqual({
    ...{
      orderId: '6',
      bandLookId: '7',
      bandLookTime: '2026-01-31 09:30',
      clientName: '林',
      clientPhone: '137',
    },
    roomIds: ['1', '1'],
    bandRoomNames: ['鸿栖大厦，鸿栖中心A座801', '鸿栖大厦，鸿栖中心A座听潮社区4人间'],
  });
});

it('lets viewings be changed until shortly before', () => {
  const viewing = { bandLookTime: '2026-01-31 09:30' } as BandLookRecord;
  const at = (time: string) => new Date(`2026-01-31T${time}:00`).getTime();
  const HOUR = 3_600_000;
  expect(isTooLate(viewing, HOUR, at('08:30'))).toBe(false);
  expect(isTooLate(viewing, HOUR, at('08:31'))).toBe(true);
  expect(isTooLate(viewing, HOUR, at('10:00'))).toBe(true);
  expect(isTooLate(viewing, 0, at('10:00'))).toBe(false);
});
