import { readDate } from '../../core/time/dates';
import { sameMeaning } from '../../core/tool/sameMeaning';
import type { PersonRecord } from '../../domain/persons/persons';
import { knownRooms } from '../../domain/viewings/viewedRooms';
import type {
  BandLookRecord,
  BandLookRoomItem,
  PeopleRef,
  StoredBandLook,
} from '../../domain/viewings/viewings';
import type { Check } from '../../widgets/forms/checks';
import { isMissing } from '../../widgets/forms/faults';
import type { Shape } from '../../widgets/forms/record/edits';
import { DAY, timeFault } from '../timeWindow';
import type { BookingParams, BookingType } from './bookingTypes';

export type Booking = {
  /** The person whom the broker meets. A stored viewing keeps them, even if the customer's record changes. */
  clientName: string;
  clientPhone?: string;
  /** Such as "2026-01-31 09:30". */
  dateTime: string;
  houseList: BandLookRoomItem[];
  /** The meeting place. It has coordinates only if it was chosen on the map. */
  location: string;
  latitude: number | null;
  longitude: number | null;
  accompanys: PeopleRef[];
  remark: string;
};

/** Whether the viewing is still to come. */
export const isAhead = (type: BookingType) => type === 'ADD' || type === 'EDIT';

/** The stored viewing, or an empty form with the broker as the first companion. */
export const startOf = (
  order: BookingParams['orderDetail'],
  person: Partial<PersonRecord>,
  viewing?: StoredBandLook | null,
): Booking => (viewing ? storedBooking(viewing) : newBooking(order, person));

const newBooking = (
  order: BookingParams['orderDetail'],
  { id, ...person }: Partial<PersonRecord>,
): Booking => ({
  clientName: order.customerName,
  clientPhone: order.customerNumber || order.showOrderContactModels?.find(({ major }) => major)?.phone,
  dateTime: '',
  houseList: [],
  location: '',
  latitude: null,
  longitude: null,
  accompanys: id
    ? [
        {
          peopleId: id,
          peopleName: person.name ?? '',
          peopleOrgId: person.orgId,
          peopleOrgName: person.orgName,
          peoplePositionId: person.positionId,
        },
      ]
    : [],
  remark: '',
});

const storedBooking = (viewing: StoredBandLook): Booking => ({
  clientName: viewing.clientName,
  clientPhone: viewing.clientPhone,
  dateTime: viewing.bandLookTimeDesc,
  houseList: knownRooms(viewing.bandLookRoomDetailVOS).map(({ shareName, reported, ...room }) => ({
    ...room,
    name: shareName,
  })),
  location: viewing.meetLocation ?? '',
  latitude: viewing.latitude,
  longitude: viewing.longitude,
  accompanys: (viewing.bandLookOperatorVOS ?? []).reduce<PeopleRef[]>(
    (people, { id, name }) => withPerson(people, { peopleId: id, peopleName: name }),
    [],
  ),
  remark: viewing.remark ?? '',
});

export const withPerson = (people: PeopleRef[], person: PeopleRef) =>
  people.some(({ peopleId }) => peopleId === person.peopleId) ? people : [...people, person];

type Rooms = readonly { roomId: string }[];
const idsOf = (rooms: Rooms) => rooms.map(({ roomId }) => roomId).sort();
/** Whether both are the same rooms, in whatever order. */
export const areSameRooms = (one: Rooms, other: Rooms) => sameMeaning(idsOf(one), idsOf(other));

/** Whether the stored viewing is the one in the form. A customer may see other houses at another time. */
export const isSameViewing = (stored: BandLookRecord, { dateTime, houseList }: Booking) =>
  readDate(stored.bandLookTime)?.getTime() === readDate(dateTime)?.getTime() &&
  areSameRooms(knownRooms(stored.bandLookRoomDetailVOS), houseList);

/** A typed place has no coordinates. */
export const followBooking = (form: Booking, changed: Partial<Booking>): Booking =>
  'location' in changed && !('latitude' in changed) ? { ...form, latitude: null, longitude: null } : form;

/** What of a viewing belongs together when two brokers change it at the same time. */
export const shape: Shape<Booking> = {
  follow: followBooking,
  lists: {
    houseList: (one, other) => one.roomId === other.roomId,
    accompanys: (one, other) => one.peopleId === other.peopleId,
  },
  // Only who and what is in them. The rest stands in the records of the houses and the people.
  editable: { houseList: [], accompanys: [] },
  together: [['location', 'latitude', 'longitude']],
};

/** The days that the broker can choose from. */
export function bookingDates(type: BookingType, finishTime: number, now: number) {
  if (isAhead(type)) return { minDate: new Date(now) };
  return finishTime ? { minDate: new Date(now - finishTime), maxDate: new Date(now) } : {};
}

/**
 * `finishTime` is how long ago (in ms) a viewing may have been to be recorded afterwards. 0 sets no limit.
 */
export function bookingTimeFault(type: BookingType, dateTime: string, finishTime: number) {
  if (isAhead(type)) return timeFault(dateTime, { earliest: Date.now() });
  if (!finishTime) return;
  const tooEarly = `选择的时间不能小于${finishTime / DAY}天`;
  return timeFault(dateTime, { earliest: Date.now() - finishTime, latest: Date.now(), tooEarly });
}

export const needsHouses = ({ businessSegmentsEnum }: BookingParams['orderDetail']) =>
  businessSegmentsEnum === 'LEASE' || businessSegmentsEnum === 'TRANSACTION';

export const bookingChecks = ({ type, orderDetail }: BookingParams, finishTime: number): Check<Booking>[] => [
  ['dateTime', isMissing, '请选择带看时间'],
  // Checked again on saving, because time has passed since the choice. A booked viewing can be finished
  // however late.
  ['dateTime', (time) => (type === 'FINISH' ? undefined : bookingTimeFault(type, time, finishTime))],
  ['houseList', (houses) => needsHouses(orderDetail) && !houses.length, '请添加带看房源'],
  ['location', (location) => isAhead(type) && !location, '请输入见面地点'],
  ['accompanys', isMissing, '请选择带看人'],
];
