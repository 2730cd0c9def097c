import { joined } from '../../../../core/tool/texts';
import { firstName, floorNames } from '../../../../domain/houses/names';
import type { BandLookRoomRow } from '../../../../domain/viewings/viewings';

/** What the row of a found room shows. */
export type RowFacts = {
  picture?: string | null;
  /** In the corner of the picture */
  use?: { text: string; color: string };
  title: string;
  area?: string;
  lines: string[];
  price: { amount: string; unit?: string; note?: string };
};

const useColors: Record<string, string> = { SHOP: '#FB9252', FACTORY: '#5080EF' };
const GREEN = '#26C636';

export const areaOf = ({ regionName, businessAreaName }: { regionName: string; businessAreaName: string }) =>
  joined([regionName, businessAreaName], '-');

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
