/*
 * Pins down the texts and choices of the viewing helpers: how numbers are masked, when a change is
 * refused, how rooms are named and which rooms count. Small builders supply only the fields that
 * these helpers read, hence the casts.
 */
import type { BandLookTodo } from '../../domain/viewings/bandLookTodos';
import type { BandLookRoom } from '../../domain/viewings/viewings';
import { cancelledRooms, changeFault, customerText, roomsOf, roomsText } from './viewingFacts';

const HOUR = 3_600_000;

// The third number has eleven digits too but stays whole, so length alone doesn't make a mobile
// number. The empty one shows that no space trails the name.
it.each([
  ['13812345678', '林知行 1381234****'],
  ['0755-88880000', '林知行 0755-88880000'],
  ['12812345678', '林知行 12812345678'],
  ['', '林知行'],
])('shows the number %s as %s', (callerNumber, shown) =>
  expect(customerText({ customerName: '林知行', callerNumber })).toBe(shown),
);

// The last two cases differ only in the limit: 0 lifts the refusal even for a viewing that has
// begun.
it.each([
  [3 * HOUR, 2 * HOUR, ''],
  [HOUR, 2 * HOUR, '当前时间过短，请勿变更'],
  [-1, 2 * HOUR, '已过期,不允许变更'],
  [-1, 0, ''],
])('a viewing in %d ms with a limit of %d ms: "%s"', (lead, limit, fault) =>
  expect(changeFault(lead, limit)).toBe(fault),
);

/**
 * The garden has two names with a comma between them, of which the texts below expect the first.
 */
const room = (roomId: string, more = {}) =>
  ({ roomId, gardenName: '国贸中心,国贸', buildingName: 'A座', roomNumber: '1203', ...more }) as BandLookRoom;

const viewing = (rent: string[], sale: string[], share: string[]) =>
  ({
    bandLookRoomDetailVOS: rent.map((id) => room(id)),
    bandLookSaleRoomDetailVOS: sale.map((id) => room(id)),
    bandLookShareRoomDetailVOS: share.map((id) => room(id)),
  }) as Partial<BandLookTodo['jsonStr']> as BandLookTodo['jsonStr'];

it('names the first house of a viewing and counts the others', () => {
  expect(roomsText([])).toBe('');
  expect(roomsText([room('1'), room('2'), room('3')])).toBe('国贸中心\u00a0A座\u00a01203等3套');
  const floors = { roomNumber: '整层', floors: [{ name: '8层' }, { name: '9层' }] };
  expect(roomsText([room('1', floors)])).toBe('国贸中心\u00a0A座\u00a0整层(8层,9层)');
  const product = { roomNumber: null, websiteName: '云谷', shareName: '4人间' };
  expect(roomsText([room('1', product)])).toBe('国贸中心\u00a0A座\u00a0云谷4人间');
});

it('prefers shared offices when it shows a viewing, and houses for sale when it cancels one', () => {
  // The room with an empty id must drop out of both results.
  const both = viewing(['r', ''], ['s'], ['w']);
  expect(roomsOf(both).map(({ roomId }) => roomId)).toEqual(['r', 'w']);
  expect(cancelledRooms(both)).toEqual(['r', 's']);
  expect(cancelledRooms(viewing([], [], ['w']))).toEqual(['w']);
});
