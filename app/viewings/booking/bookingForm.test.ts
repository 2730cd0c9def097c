/*
 * Checks the rules of the booking form without showing a screen: the limits for the time, how a
 * form starts, how two brokers' changes are merged and what is sent. Most tests build a form with
 * `startOf` and pass it to the function in question, with records cut down to the fields that
 * matter. Times are computed from the current moment, because the limits move with it.
 */
import { minuteOf } from '../../../back-office/calendar';
import type { BandLookRecord, BandLookRoom, StoredBandLook } from '../../domain/viewings/viewings';
import { firstFault } from '../../widgets/forms/checks';
import { editsOf } from '../../widgets/forms/record/edits';
import { layOver } from '../../widgets/forms/record/layOver';
import { DAY } from '../timeWindow';
import { bookingChecks, bookingTimeFault, followBooking, isSameViewing, shape, startOf } from './bookingForm';
import { bookingRequest } from './bookingRequest';
import type { BookingParams, BookingType } from './bookingTypes';
import { placeIn } from './placeIn';

const HOUR = DAY / 24;
/**
 * Only the fields that these tests need, hence the casts. `LEASE` makes houses compulsory in the
 * checks.
 */
const orderDetail = {
  orderId: '7',
  customerName: '林女士',
  businessSegmentsEnum: 'LEASE',
  customerNumber: '13700000000',
} as Partial<BookingParams['orderDetail']> as BookingParams['orderDetail'];

it.each<[string, BookingType, fromNow: number, finishTime: number, fault: string | undefined]>([
  ['the current minute, which began before now', 'ADD', 0, 0, '选择的时间不能小于当前时间'],
  ['a time ahead', 'EDIT', HOUR, 0, undefined],
  ['a time ahead of a viewing that is over', 'FINISH', HOUR, 3 * DAY, '选择的时间不能大于当前时间'],
  ['yesterday', 'REPLENISH', -DAY, 3 * DAY, undefined],
  ['four days ago', 'REPLENISH', -4 * DAY, 3 * DAY, '选择的时间不能小于3天'],
  ['a limit of half a day', 'REPLENISH', -DAY, DAY / 2, '选择的时间不能小于0.5天'],
  ['no limit', 'REPLENISH', 9 * DAY, 0, undefined],
])('checks the time of %s', (_, type, fromNow, finishTime, fault) => {
  // `minuteOf` drops the seconds, so at 09:30:20 the current minute reads as 09:30 and already
  // lies in the past. With a `finishTime` of 0 a past viewing is not checked at all, which is why
  // even nine days ahead passes.
  expect(bookingTimeFault(type, minuteOf(Date.now() + fromNow), finishTime)).toBe(fault);
});

it.each<[BookingType, string | undefined]>([
  ['ADD', '选择的时间不能小于当前时间'],
  ['FINISH', undefined],
])('checks the time of a form of type %s, left open overnight, when it is saved', (type, fault) => {
  const form = { ...startOf(orderDetail, {}), dateTime: minuteOf(Date.now() - DAY / 2) };
  // The first two checks are those of the time. The third would report the missing houses and hide
  // the result. The form is 12 hours old and the limit is 6 hours, yet `FINISH` passes because a
  // booked viewing has no such limit.
  const checks = bookingChecks({ title: '', type, orderDetail, bandLookId: '' }, DAY / 4).slice(0, 2);
  expect(firstFault(checks, form)).toBe(fault);
});

it('drops the coordinates of a place that is then typed', () => {
  const form = { ...startOf(orderDetail, {}), location: '大堂', latitude: 22, longitude: 114 };
  expect(followBooking(form, { location: '大堂东门' })).toMatchObject({ latitude: null, longitude: null });
  // Coordinates that come along with the place are kept, and the form is handed back as the same
  // object.
  expect(followBooking(form, { location: '大堂', latitude: 22, longitude: 114 })).toBe(form);
});

it('keeps the name in a stored viewing, even if the customer has been renamed', () => {
  // The name and phone differ from those of the order, so the request shows which of the two was
  // used.
  const viewing = { clientName: '林小姐', clientPhone: '13900000000' } as StoredBandLook;
  const form = startOf(orderDetail, {}, viewing);
  const { body } = bookingRequest({ title: '', type: 'EDIT', orderDetail, bandLookId: '9' }, form);
  expect(body).toMatchObject(viewing);
});

it('knows a stored viewing by its rooms, and not by the empty ones that come with them', () => {
  const viewing: Partial<BandLookRecord & StoredBandLook> = {
    bandLookTime: '2026-01-31 09:30',
    bandLookTimeDesc: '2026-01-31 09:30',
    bandLookRoomDetailVOS: [{ roomId: null }, { roomId: 'a' }] as unknown as BandLookRoom[],
  };
  // `knownRooms` drops the entry without an id, both here and when the stored record is compared.
  // Otherwise the two lists would never have the same rooms.
  const form = startOf(orderDetail, {}, viewing as StoredBandLook);
  expect(form.houseList.map(({ roomId }) => roomId)).toEqual(['a']);
  expect(isSameViewing(viewing as BandLookRecord, form)).toBe(true);
});

it('drops a house that he removes, though somebody has written a follow-up for it meanwhile', () => {
  const viewingWith = (latestFollow: string) =>
    startOf(orderDetail, {}, {
      bandLookRoomDetailVOS: [{ roomId: 'a', latestFollow }, { roomId: 'b' }],
    } as unknown as StoredBandLook);
  const before = viewingWith('');
  // The broker's own change is only that room a is gone.
  const own = editsOf(before, { ...before, houseList: before.houseList.slice(1) }, shape)!;
  // In the newer version, room a differs by its follow-up text. `shape` lists no editable fields
  // for houses, so that difference is no change to the viewing and can't clash with the removal.
  const { form, clashes } = layOver(viewingWith('业主同意带看'), own, shape);
  expect([form.houseList.map(({ roomId }) => roomId), clashes]).toEqual([['b'], []]);
});

it('sends each kind of booking what it needs', () => {
  const form = {
    ...startOf(orderDetail, { id: '1', name: '我', orgId: '2', positionId: '3' }),
    dateTime: '2026-01-31 09:30',
    houseList: [
      {
        roomId: 'a',
        gardenName: '澄观中心，澄观大厦',
        buildingName: 'A座',
        roomNumber: '整层',
        floors: [{ name: '8层' }],
      },
      { roomId: 'b', gardenName: '听潮大厦', buildingName: '主楼', websiteName: '栖云', name: '4人间' },
    ],
  };
  // The same form goes through each type, so any difference between the bodies comes from the type
  // alone.
  const bodyOf = (type: BookingType, bandLookId = '') =>
    bookingRequest({ title: '', type, orderDetail, bandLookId }, form).body;

  // The name of a room is joined from building, block, outlet and room, skipping what is absent.
  // The floors of room a are not part of it.
  expect(bodyOf('ADD')).toMatchObject({
    roomIds: ['a', 'b'],
    bandLookRoomNames: ['澄观中心，澄观大厦A座整层', '听潮大厦主楼栖云4人间'],
    clientName: '林女士',
    clientPhone: '13700000000',
    bandLookOperatorIds: ['1'],
  });
  // A finished viewing sends its companions with their office and position, where a new one sends
  // bare ids.
  expect(bodyOf('FINISH', '9')).toMatchObject({
    bandLookId: '9',
    bandLookPeopleForms: [{ peopleId: '1', peopleOrgId: '2', peoplePositionId: '3' }],
  });
  // The key must be absent altogether, not just empty.
  expect(bodyOf('REPLENISH')).not.toHaveProperty('bandLookId');
});

it.each([
  [
    '{"title":"大堂","latitude":22.5,"longitude":"114.1"}',
    { title: '大堂', latitude: 22.5, longitude: 114.1 },
  ],
  ['{"title":"大堂","latitude":22.5}', { title: '大堂', latitude: null, longitude: null }],
  ['{"title":{"a":1},"latitude":22.5,"longitude":114}', undefined],
  ['null', undefined],
  ['back', undefined],
])('reads a place from %s', (message, place) => {
  // A coordinate sent as text becomes a number, and one without the other drops both, since half a
  // position is useless. Text that isn't JSON, or whose title isn't a string, gives no place, and
  // the map screen then ignores the message.
  expect(placeIn(message)).toEqual(place);
});
