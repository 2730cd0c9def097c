import type { OrderFollowStatus } from '../../app/domain/customers/customers.ts';
import type { BandLookRecord, BandLookStatus, StoredBandLook } from '../../app/domain/viewings/viewings.ts';
import { nameOf, type Person } from '../account/persons.ts';
import { minuteOf } from '../calendar.ts';
import type { Order } from '../customers/order.ts';
import { isCustomerOf, customerWith } from '../customers/whose.ts';
import { masked } from '../houses/masked.ts';
import type { Office } from '../office.ts';
import { isReported } from './reports.ts';
import { roomRecord, roomWith } from './rooms.ts';

export type Viewing = {
  bandLookId: string;
  orderId: string;
  bandLookStatus: BandLookStatus;
  time: number;
  bookedAt: number;
  /** The broker who booked it. */
  operatorId: string;
  companionIds: readonly string[];
  /** Companions who have said whether they came along. */
  answeredIds: string[];
  roomIds: readonly string[];
  meetLocation: string;
  latitude: number | null;
  longitude: number | null;
  remark: string;
  /** The customer's status before the booking. It comes back if the viewing is cancelled. */
  statusBefore: OrderFollowStatus | null;
};

/** What stands among the follow-ups of the customer. */
export const bookingWords = ({ time, roomIds }: Pick<Viewing, 'time' | 'roomIds'>) =>
  `预约带看：${minuteOf(time)}，${roomIds.length}套房源`;
export const finishWords = ({ time }: Pick<Viewing, 'time'>) => `完成带看：${minuteOf(time)}`;

/** The customer's own record shows that a viewing is booked. */
export function markBooked(order: Order, viewing: Viewing) {
  viewing.statusBefore = order.orderFollowStatusEnum;
  order.bandLookStatusEnum = 'APPOINT_BAND_LOOK';
  order.orderFollowStatusEnum = 'DATE_TO_TAKE_SEE';
}

export function markEnded(order: Order, status: OrderFollowStatus | null) {
  order.bandLookStatusEnum = null;
  order.orderFollowStatusEnum = status;
}

/** As lists show it. The phone number is masked for everybody who neither works with the customer nor comes along. */
export function viewingRecord(office: Office, viewing: Viewing, person: Person): BandLookRecord {
  const order = customerWith(office, viewing.orderId);
  const number = order.contacts.find(({ major }) => major)!.phone;
  const isHis = isCustomerOf(order, person) || viewing.companionIds.includes(person.id);
  return {
    bandLookId: viewing.bandLookId,
    orderId: viewing.orderId,
    bandLookStatus: viewing.bandLookStatus,
    bandLookTime: minuteOf(viewing.time),
    customerName: order.customerName,
    customerPhone: isHis ? number : masked(number),
    meetLocation: viewing.meetLocation,
    latitude: viewing.latitude,
    longitude: viewing.longitude,
    remark: viewing.remark,
    bandLookRoomDetailVOS: viewing.roomIds.map((roomId) => ({
      ...roomRecord(roomWith(office, roomId)),
      reported: isReported(office, viewing.orderId, roomId),
    })),
    bandLookOperatorVOS: viewing.companionIds.map((id) => ({ id, name: nameOf(office, id) })),
  };
}

export function storedViewing(office: Office, viewing: Viewing, person: Person): StoredBandLook {
  const {
    customerName: clientName,
    customerPhone: clientPhone,
    ...facts
  } = viewingRecord(office, viewing, person);
  return { ...facts, clientName, clientPhone, bandLookTimeDesc: facts.bandLookTime };
}
