/*
 * Builds the path and the body for saving a viewing, without sending anything itself. The booking
 * type picks the path and, through isAhead, which extra fields go along. The rest comes from the
 * form, the order and the optional reports.
 */
import type { ReportHandOff, SentViewing } from '../../domain/viewings/sentViewings';
import { viewedRoomName } from '../../domain/viewings/viewedRooms';
import { type Booking, isAhead } from './bookingForm';
import type { BookingParams } from './bookingTypes';

const paths = {
  ADD: '/security/order/order/appointBandLook',
  EDIT: '/security/order/order/updateBandLook',
  FINISH: '/security/order/order/completeBandLook',
  REPLENISH: '/security/order/order/completeBandLook',
} as const;

/** The request that saves the viewing. `reports` comes from `GotoReport`. */
export function bookingRequest(
  { type, orderDetail, bandLookId }: BookingParams,
  form: Booking,
  reports: Partial<ReportHandOff> = {},
) {
  const { accompanys, houseList } = form;
  // Without an id the key is left out altogether instead of being sent empty.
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
  // Later keys win over earlier ones, so the order matters: a key in reports replaces the same key
  // above it, while the phone, the operators, the id and the type's own fields come after it and
  // can't be replaced.
  const body: SentViewing = {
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
