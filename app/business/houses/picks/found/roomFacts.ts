/*
 * Turns two kinds of house records into the same `RowFacts`, so that one list can show both. The
 * records differ in the names of their fields and in how they state a price, and that is settled
 * here. Nothing is loaded or stored.
 */
import { bfcPrice } from '../../../../core/tool/numbers';
import { joined } from '../../../../core/tool/texts';
import type { RoomListRecord } from '../../../../domain/houses/houseRecords';
import { firstName, floorNames } from '../../../../domain/houses/names';
import type { BandLookRoomRow } from '../../../../domain/viewings/viewings';
import { tintOfUse } from '../../rows/tintOfUse';

export type RowFacts = {
  picture?: string | null;
  /** A tag in the corner of the picture. */
  use?: { text: string; color: string };
  /** Shown before the title. */
  badge?: string;
  title: string;
  area?: string;
  lines: string[];
  price: { amount: string; unit?: string; note?: string };
};

export const areaOf = ({ regionName, businessAreaName }: { regionName: string; businessAreaName: string }) =>
  joined([regionName, businessAreaName], '-');

/**
 * The colour follows the code of the use, not its text. Without a text there is no tag.
 */
const tagOf = (use: string, text?: string | null) => (text ? { text, color: tintOfUse(use) } : undefined);

/** For houses from the usual lists. */
export function listedFacts(row: RoomListRecord): RowFacts {
  const { leaseTypeEnum, coveredArea, price } = row;
  const place = joined([row.buildingName, floorNames(row.floors), row.roomNumber], '/');
  // Decides the unit and is also passed to `bfcPrice`. An empty result shows as '-'.
  const isRent = leaseTypeEnum === 'RENT';
  return {
    picture: row.imgUrl,
    use: tagOf(row.actualUseEnum, row.actualUseEnumDesc),
    badge: row.primaryAgent ? '代' : undefined,
    title: firstName(row.gardenName),
    area: coveredArea == null ? '' : `${coveredArea}平米`,
    lines: [joined([place, row.decorationDesc], '\u2003'), areaOf(row)],
    price: { amount: bfcPrice(price, isRent) || '-', unit: isRent ? '万元/月' : '万元' },
  };
}

/** For houses from the picker of a booking. */
export function roomFacts(row: BandLookRoomRow, isSale: boolean): RowFacts {
  const floors = floorNames(row.floors);
  const place = joined([row.buildingName, floors, row.roomNumber], '/');
  // The main price for rent, but only the note for a sale. With `roomPrice` 500 and
  // `roomUnitPrice` 40000 a sale shows 500万元 and (40000元/平米). A missing price becomes '-', while 0
  // stays 0.
  const unitPrice = `${row.roomUnitPrice ?? '-'}`;
  return {
    picture: row.imgUrl,
    use: tagOf(row.actualUseEnum, row.actualUseEnumDesc),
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
