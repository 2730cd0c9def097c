import { momentOf } from '../../core/time/dates';
import { firstName } from '../../domain/houses/names';
import { isMobile } from '../../domain/persons/phoneNumbers';
import type { BandLookTodo } from '../../domain/viewings/bandLookTodos';
import { knownRooms, roomInBuilding } from '../../domain/viewings/viewedRooms';
import type { BandLookRoom } from '../../domain/viewings/viewings';

type Viewing = BandLookTodo['jsonStr'];

/** The card shows houses for rent, and shared offices or, if there are none, houses for sale. */
export function roomsOf(viewing: Viewing) {
  const shared = knownRooms(viewing.bandLookShareRoomDetailVOS);
  const others = shared.length ? shared : knownRooms(viewing.bandLookSaleRoomDetailVOS);
  return [...knownRooms(viewing.bandLookRoomDetailVOS), ...others];
}

/** A cancellation takes houses for rent, and houses for sale or, if there are none, shared offices. */
export function cancelledRooms(viewing: Viewing) {
  const sold = knownRooms(viewing.bandLookSaleRoomDetailVOS);
  const others = sold.length ? sold : knownRooms(viewing.bandLookShareRoomDetailVOS);
  return [...knownRooms(viewing.bandLookRoomDetailVOS), ...others].map(({ roomId }) => roomId);
}

const GAP = '\u00a0';

/** Such as "国贸中心 A座 1203等3套". */
export function roomsText(rooms: readonly BandLookRoom[]) {
  if (!rooms.length) return '';
  const [first] = rooms;
  const place = [firstName(first.gardenName) || '-', first.buildingName || '-', roomInBuilding(first)];
  return place.join(GAP) + (rooms.length > 1 ? `等${rooms.length}套` : '');
}

/** The customer's name and number. The end of a mobile number is hidden on the home page. */
export function customerText({ customerName, callerNumber }: Pick<Viewing, 'customerName' | 'callerNumber'>) {
  const number = String(callerNumber ?? '');
  const shown = isMobile(number) ? `${number.slice(0, 7)}****` : number;
  return `${customerName || '-'} ${shown}`.trim();
}

/** Why a viewing that begins in `lead` ms can't be changed. A `limit` of 0 allows every change. */
export function changeFault(lead: number, limit: number) {
  if (!limit || lead > limit) return '';
  return lead > 0 ? '当前时间过短，请勿变更' : '已过期,不允许变更';
}

/** In ms. 0 if the server doesn't send it. */
export const startOf = ({ bandLookTime }: Viewing) => momentOf(bandLookTime?.time);

/** A viewing that has begun can be finished, but not changed. */
export const isAhead = (viewing: Viewing, now: number) => startOf(viewing) >= now;
