/*
 * Turns a shared room row into the facts that a list row shows: picture, title, lines and price.
 * `shareRoomFacts` puts the texts of `productText` and `showCount` into the lines and the price
 * note, and both take the unit of a customizable product from `unitOf`.
 */
import { areaOf, type RowFacts } from '../../business/houses/picks/found/roomFacts';
import { rangeText } from '../../core/tool/numbers';
import { joined } from '../../core/tool/texts';
import { firstName } from '../../domain/houses/names';
import type { BandLookShareRoomRow } from '../../domain/viewings/viewings';

/** Describes the product in a few words. */
export function productText(row: BandLookShareRoomRow) {
  if (row.type === 'PRIVATE_OFFICE') {
    const more = row.incStation === 'Y' ? '可新增工位' : '不可新增工位';
    return `标准工位${row.stationAmount ?? ''}人 ${more}${row.incStationNeedPay === 'Y' ? '(付费)' : ''}`;
  }
  if (row.type === 'CUSTOMIZABLE') {
    return `定制区间${row.customIntervalMin ?? ''}-${row.customIntervalMax ?? ''}${unitOf(row)}`;
  }
  return row.type === 'OPEN_STATION' ? `起租${row.rentLeast ?? ''}人` : '';
}

/**
 * A missing `customWay` counts as an area.
 */
const unitOf = ({ customWay }: BandLookShareRoomRow) => (customWay === 'STATION' ? '个' : '平米');

/** How many are left, with the unit of the product. */
export function showCount(row: BandLookShareRoomRow) {
  const { productAmount, type } = row;
  // The unit is added to an amount above zero: 3 offices give "3间", but 0 gives "0" and a missing
  // amount an empty text. A type without an entry here adds no unit.
  const units = { PRIVATE_OFFICE: '间', OPEN_STATION: '个', CUSTOMIZABLE: unitOf(row) };
  return `${productAmount ?? ''}${productAmount && type ? (units[type] ?? '') : ''}`;
}

export const shareRoomFacts = (row: BandLookShareRoomRow): RowFacts => ({
  picture: row.imgUrlList?.[0]?.imgUrl,
  title: row.name,
  lines: [
    joined([firstName(row.gardenName), row.websiteName], ','),
    joined([areaOf(row), row.buildingName], '\u2002'),
    joined([row.decorationDesc, productText(row)], '\u2002'),
  ],
  price: {
    amount: row.type === 'CUSTOMIZABLE' ? '价格面议' : rangeText(row.minPrice, row.maxPrice),
    unit: row.type === 'CUSTOMIZABLE' ? '' : '元/月',
    note: `可租数量${showCount(row)}`,
  },
});
