import { stripEmoji } from '../../core/tool/texts';
import type { PersonRecord } from '../../domain/persons';
import { viewedRoomName } from '../../domain/viewings/viewedRooms';
import type { BandLookRecord, BandLookRoomItem, PeopleRef } from '../../domain/viewings/viewings';
import type { Check } from '../../widgets/forms/checks';
import { isMissing } from '../../widgets/forms/faults';
import { DAY, timeFault } from '../timeWindow';
import type { BookingParams, BookingType } from './bookingTypes';

export type Booking = {
  /** Whom the broker meets, and how he is reached. A stored viewing keeps what was booked. */
  clientName: string;
  clientPhone?: string;
  /** "2026-01-31 09:30" */
  dateTime: string;
  houseList: BandLookRoomItem[];
  /** Where broker and customer meet. Only a place from the map has coordinates. */
  location: string;
  latitude: number | null;
  longitude: number | null;
  accompanys: PeopleRef[];
  remark: string;
};

/** Whether the viewing still lies ahead. */
export const isAhead = (type: BookingType) => type === 'ADD' || type === 'EDIT';

/** The stored viewing, or an empty form on which the broker himself is the first companion. */
export function startOf(
  order: BookingParams['orderDetail'],
  person: Partial<PersonRecord>,
  viewing?: BandLookRecord | null,
): Booking {
  if (!viewing) {
    const self = {
      peopleId: person.id!,
      peopleName: person.name ?? '',
      peopleOrgId: person.orgId,
      peopleOrgName: person.orgName,
      peoplePositionId: person.positionId,
    };
    const accompanys = person.id ? [self] : [];
    return {
      clientName: order.customerName,
      clientPhone: order.showOrderContactModels?.find(({ major }) => major)?.phone,
      dateTime: '',
      houseList: [],
      location: '',
      latitude: null,
      longitude: null,
      accompanys,
      remark: '',
    };
  }
  return {
    clientName: viewing.clientName,
    clientPhone: viewing.clientPhone,
    dateTime: viewing.bandLookTimeDesc,
    houseList: (viewing.bandLookRoomDetailVOS ?? []).map(({ shareName, reported, ...room }) => ({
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
  };
}

export const withPerson = (people: PeopleRef[], person: PeopleRef) =>
  people.some(({ peopleId }) => peopleId === person.peopleId) ? people : [...people, person];

/** A place that is edited by hand is no longer the one on the map. */
export const followBooking = (form: Booking, changed: Partial<Booking>): Booking =>
  'location' in changed && !('latitude' in changed) ? { ...form, latitude: null, longitude: null } : form;

export const cleanText = (typed: string) => stripEmoji(typed.trim());

/** `finishTime`: how long ago a viewing may be that is written down afterwards, in ms; 0 sets no limit. */
export function bookingTimeFault(type: BookingType, dateTime: string, finishTime: number) {
  if (isAhead(type)) return timeFault(dateTime, { earliest: Date.now() });
  if (!finishTime) return;
  const tooEarly = `选择的时间不能小于${finishTime / DAY}天`;
  return timeFault(dateTime, { earliest: Date.now() - finishTime, latest: Date.now(), tooEarly });
}

export const needsHouses = ({ businessSegmentsEnum }: BookingParams['orderDetail']) =>
  businessSegmentsEnum === 'LEASE' || businessSegmentsEnum === 'TRANSACTION';

export const bookingChecks = ({ type, orderDetail }: BookingParams): Check<Booking>[] => [
  ['dateTime', isMissing, '请选择带看时间'],
  [({ houseList }) => needsHouses(orderDetail) && !houseList.length, '请添加带看房源'],
  [({ location }) => isAhead(type) && !location, '请输入见面地点'],
  ['accompanys', isMissing, '请选择带看人'],
];

const paths = {
  ADD: '/security/order/order/appointBandLook',
  EDIT: '/security/order/order/updateBandLook',
  FINISH: '/security/order/order/completeBandLook',
  REPLENISH: '/security/order/order/completeBandLook',
} as const;

/** What is sent to save the viewing. `reports` is what the hand-off of its reports has answered. */
export function bookingRequest(
  { type, orderDetail, bandLookId }: BookingParams,
  form: Booking,
  reports = {},
) {
  const { accompanys, houseList } = form;
  const stored = bandLookId ? { bandLookId } : {};
  const own = isAhead(type)
    ? { clientName: form.clientName }
    : {
        bandLookPeopleForms: accompanys.map(({ peopleId, peopleOrgId, peoplePositionId }) => ({
          peopleId,
          peopleOrgId,
          peoplePositionId,
        })),
      };
  const body = {
    bandLookTime: form.dateTime,
    orderId: orderDetail.orderId,
    remark: form.remark,
    roomIds: houseList.map(({ roomId }) => roomId),
    bandLookRoomNames: houseList.map(viewedRoomName),
    meetLocation: form.location,
    latitude: form.latitude,
    longitude: form.longitude,
    ...reports,
    clientPhone: form.clientPhone,
    bandLookOperatorIds: accompanys.map(({ peopleId }) => peopleId),
    ...stored,
    ...own,
  };
  return { path: paths[type], body };
}
