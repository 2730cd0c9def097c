/*
 * Words the price, the remaining amount and the last update of a shared-office product for list
 * rows. `unitsOf` maps the product's type to its units, which `remainsLine` and `shareRoomPrice`
 * share. `isLet` looks just at the whole part of the remaining amount.
 */
import { formatDate } from '../../../core/time/dates';
import { isSome, rangeText, wholePart } from '../../../core/tool/numbers';
import { joined } from '../../../core/tool/texts';
import type { ShareRoomListRecord } from '../../../domain/houses/houseRecords';

/**
 * `total` follows the price of the whole product, `unit` the price per seat or square metre, and
 * `amount` the number that is left.
 */
type Units = { total: string; unit: string; amount: string };

const seats: Units = { total: '元/月', unit: '元/工位·月', amount: '工位' };
const none: Units = { total: '', unit: '', amount: '' };

function unitsOf({ type, customWay }: ShareRoomListRecord): Units {
  if (type === 'OPEN_STATION') return seats;
  if (type === 'PRIVATE_OFFICE') return { ...seats, amount: '间' };
  if (type !== 'CUSTOMIZABLE' || !customWay) return none;
  // `total` is empty for both made-to-order ways, so a platform price on such a product appears
  // without a unit.
  return customWay === 'AREA' ? { total: '', unit: '元/平米·月', amount: '平米' } : { ...seats, total: '' };
}

/** Nothing of it is left. */
export const isLet = ({ productAmount }: { productAmount?: number | null }) =>
  wholePart(productAmount) === '0';

/**
 * `??` keeps a remaining amount of 0 visible; a missing one leaves just the label and the unit.
 */
export const remainsLine = (room: ShareRoomListRecord) =>
  joined(
    [room.buildingName, room.typeDesc, `剩余数量:${room.productAmount ?? ''}${unitsOf(room).amount}`],
    ' | ',
  );

export const updateLine = ({ businessName, updateTime }: ShareRoomListRecord) =>
  (businessName ?? '') + (updateTime ? `\u2003${formatDate(updateTime, 'yyyy-MM-dd')} (更新)` : '');

/** The platform's own price replaces that of the outlet. Made-to-order spaces have no price yet. */
export function shareRoomPrice(room: ShareRoomListRecord) {
  const { total, unit } = unitsOf(room);
  const { minPrice, maxPrice, minUnitPrice, maxUnitPrice, vmrUnitPrice } = room;
  // Has to come before the check for made-to-order spaces, so that a platform price wins there
  // too. It is rounded: 1500.4 becomes "1500".
  if (isSome(vmrUnitPrice))
    return { amount: String(Math.round(vmrUnitPrice)), unit: total, isPlatformPrice: true };
  if (room.type === 'CUSTOMIZABLE') return { amount: '价格面议' };
  const perSeat = rangeText(minUnitPrice, maxUnitPrice, Math.round, '~');
  // Prices from 5000 to 10000 and from 500 to 600 give "5000~10000" and "500~600元/工位·月", with
  // `isLong` true. Equal ends collapse to one number, "5000". Without unit prices `perUnit` stays
  // empty, so that no unit stands alone.
  return {
    amount: rangeText(minPrice, maxPrice, Math.round, '~'),
    unit: total,
    perUnit: perSeat && perSeat + unit,
    /** Total and unit price are both ranges, so each needs its own line. */
    isLong: minPrice !== maxPrice && minUnitPrice !== maxUnitPrice,
  };
}
