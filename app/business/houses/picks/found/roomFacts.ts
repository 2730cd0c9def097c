import { bfcPrice } from '../../../../core/tool/numbers';
import { joined } from '../../../../core/tool/texts';
import type { RoomListRecord } from '../../../../domain/houses/houseRecords';
import { firstName, floorNames } from '../../../../domain/houses/names';
import type { BandLookRoomRow } from '../../../../domain/viewings/viewings';

/** What the row of a found room shows. */
export type RowFacts = {
  picture?: string | null;
  /** In the corner of the picture */
  use?: { text: string; color: string };
  /** Stands before the title. */
  badge?: string;
  title: string;
  area?: string;
  lines: string[];
  price: { amount: string; unit?: string; note?: string };
};

const useColors: Record<string, string> = { SHOP: '#FB9252', FACTORY: '#5080EF' };
const GREEN = '#26C636';

export const areaOf = ({ regionName, businessAreaName }: { regionName: string; businessAreaName: string }) =>
  joined([regionName, businessAreaName], '-');

const listColors: Record<string, string> = { SHOP: '#F3702E', FACTORY: '#4F7FEF' };
const LIST_GREEN = '#4CA963';

/** A house as the usual lists of houses have it. */
export function listedFacts(row: RoomListRecord): RowFacts {
  const { leaseTypeEnum, actualUseEnum, actualUseEnumDesc, coveredArea, price } = row;
  const place = joined([row.buildingName, floorNames(row.floors), row.roomNumber], '/');
  const isRent = leaseTypeEnum === 'RENT';
  return {
    picture: row.imgUrl,
    use: actualUseEnumDesc
      ? { text: actualUseEnumDesc, color: listColors[actualUseEnum] ?? LIST_GREEN }
      : undefined,
    badge: row.primaryAgent ? '代' : undefined,
    title: firstName(row.gardenName),
    area: coveredArea == null ? '' : `${coveredArea}平米`,
    lines: [joined([place, row.roomDecorationEnumDesc], '\u2003'), areaOf(row)],
    price: { amount: bfcPrice(price, isRent) || '-', unit: isRent ? '万元/月' : '万元' },
  };
}

/** A house as the picker of a booking lists it. */
export function roomFacts(row: BandLookRoomRow, isSale: boolean): RowFacts {
  const floors = floorNames(row.floors);
  const place = joined([row.buildingName, floors, row.roomNumber], '/');
  const unitPrice = `${row.roomUnitPrice ?? '-'}`;
  return {
    picture: row.imgUrl,
    use: row.actualUseEnumDesc
      ? { text: row.actualUseEnumDesc, color: useColors[row.actualUseEnum] ?? GREEN }
      : undefined,
    title: firstName(row.gardenName),
    area: row.coverArea == null ? '' : `${row.coverArea}平米`,
    lines: [
      joined([place, row.decorationDesc], '\u2003'),
      joined([areaOf(row), isSale ? row.expandTimeDesc : ''], ' '),
    ],
    price: isSale
      ? { amount: `${row.roomPrice ?? '-'}`, unit: '万元', note: `(${unitPrice}元/平米)` }
      : { amount: unitPrice, unit: '元/平米/月' },
  };
}
