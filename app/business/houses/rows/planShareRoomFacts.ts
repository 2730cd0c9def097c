/*
 * Words the price and the offer of a shared-office product for customers. `planPrice` gives the
 * main price and `planOffer` the lines beneath it; both take their units from `unitsOf`. They have
 * to agree on private offices: the total is the main price there, so the price per seat moves into
 * the offer.
 */
import { isSome, rangeText } from '../../../core/tool/numbers';
import type { ShareRoomListRecord } from '../../../domain/houses/houseRecords';
import { showType, showTypeText } from '../../shared-facts/shareOfficeFormat';

/** The fields of a product that customers may know. */
export type OfferedShareRoom = Pick<
  ShareRoomListRecord,
  | 'shareRoomId'
  | 'name'
  | 'imgUrlList'
  | 'type'
  | 'customWay'
  | 'shareRoomCustomWayEnum'
  | 'customIntervalMin'
  | 'customIntervalMax'
  | 'rentLeast'
  | 'patternOpen'
  | 'patternOffice'
  | 'productAmount'
  | 'minPrice'
  | 'maxPrice'
  | 'minUnitPrice'
  | 'maxUnitPrice'
  | 'vmrUnitPrice'
>;

type Units = { amount: string; price: string };

const none: Units = { amount: '', price: '' };
const perSeat = '元/工位/月';

/**
 * The way a space is made to order can come in either field. `||` also passes over an empty text
 * in the first one.
 */
const wayOf = ({ shareRoomCustomWayEnum, customWay }: OfferedShareRoom) =>
  shareRoomCustomWayEnum || customWay;

function unitsOf(room: OfferedShareRoom): Units {
  const { type } = room;
  const customWay = wayOf(room);
  if (type === 'OPEN_STATION') return { amount: '工位', price: perSeat };
  if (type === 'PRIVATE_OFFICE') return { amount: '间', price: perSeat };
  if (customWay === 'AREA') return { amount: '平米', price: '元/平米/月' };
  // Without a known way there is no unit, so the remaining amount is written as a bare number,
  // such as 剩余数量: 0.
  return customWay === 'STATION' ? { amount: '工位', price: perSeat } : none;
}

/** The price as it is shown to customers. */
export function planPrice(room: OfferedShareRoom): { amount: string; unit?: string } {
  const { type, vmrUnitPrice, minPrice, maxPrice, minUnitPrice, maxUnitPrice } = room;
  // Comes before the check of the type, so a made-to-order product with a platform price shows
  // that price instead of 价格面议.
  if (isSome(vmrUnitPrice)) return { amount: String(vmrUnitPrice), unit: '元/月' };
  if (type === 'CUSTOMIZABLE') return { amount: '价格面议' };
  // A missing `minPrice` hides the price even if unit prices are known.
  if (minPrice == null) return { amount: '' };
  // A private office is priced as a whole, for example 5000~8000元/月. An open seat is priced
  // singly, for example 800~900元/工位/月.
  return type === 'PRIVATE_OFFICE'
    ? { amount: rangeText(minPrice, maxPrice, String, '~'), unit: '元/月' }
    : { amount: rangeText(minUnitPrice, maxUnitPrice, String, '~'), unit: unitsOf(room).price };
}

/** How much is offered, and what has to be taken at least. */
export function planOffer(room: OfferedShareRoom) {
  const { amount } = unitsOf(room);
  const { type } = room;
  // The three texts are built for any product, and `type` picks one at the end, so each has to
  // cope with missing fields. `showType` gets the way that `wayOf` has found, in place of the
  // record's own `customWay`.
  const offers = {
    OPEN_STATION: `${room.rentLeast ?? 0}个工位起租`,
    PRIVATE_OFFICE: `格局：${room.patternOpen ?? 0}工位+${room.patternOffice ?? 0}个办公室`,
    CUSTOMIZABLE: `${showTypeText(room)}：${showType({ ...room, customWay: wayOf(room) }) || '---'}`,
  };
  // An office at 5000~8000 with seats at 900~950 gets 900~950元/工位/月 as its first entry. A platform
  // price replaces the total, and the outlet's price per seat is then left out as well.
  const isPricedBySeat = type === 'PRIVATE_OFFICE' && !isSome(room.vmrUnitPrice) && isSome(room.minUnitPrice);
  return [
    isPricedBySeat ? rangeText(room.minUnitPrice, room.maxUnitPrice, String, '~') + perSeat : '',
    `剩余数量: ${room.productAmount ?? ''}${amount}`,
    offers[type],
  ];
}
