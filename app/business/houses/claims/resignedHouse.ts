/*
 * Builds the two text lines that describe a house in a list of resigned brokers' houses. The first
 * line joins the place with whatever suits the use of the list, and the second joins the area with
 * a time. The same record can therefore read differently from list to list, because `listUse` and
 * not the house itself decides between decoration, stations and sign.
 */
import { joined } from '../../../core/tool/texts';
import type { RoomListRecord } from '../../../domain/houses/houseRecords';
import type { ActualUse } from '../../../domain/houses/houses';
import { floorNames } from '../../../domain/houses/names';

/** A house of a broker who has left the company. */
export type ResignedHouse = RoomListRecord & {
  /** `BUSINESS_AREA` for a part of a business centre. */
  roomRentTypeEnum?: string;
  businessCenterName?: string;
  decorationEnumDesc?: string;
  minStation?: number | string | null;
  maxStation?: number | string | null;
  factoryUseTypeEnum?: string;
  auditTimeDesc?: string;
  expandTimeDesc?: string;
};

/** `listUse` is the use that the list is about. */
export function resignedHouseLines(house: ResignedHouse, listUse?: ActualUse) {
  const { buildingName, floors, roomNumber, minStation, maxStation } = house;
  const place = joined([buildingName, floorNames(floors), roomNumber], '/');
  // Only the factory list drops the decoration. Without a `listUse` it is kept.
  const decoration = listUse === 'FACTORY' ? '' : house.decorationEnumDesc;
  // Both ends must be truthy, so null, an empty string or the number 0 at either end drops the
  // whole range. In a `BUILDING` list, 10 and 20 give "10-20".
  const stations = listUse === 'BUILDING' && minStation && maxStation ? `${minStation}-${maxStation}` : '';
  return [
    joined([place, decoration, stations, signOf(house, listUse)], '\u2003'),
    joined(
      [joined([house.regionName, house.businessAreaName], '-'), house.auditTimeDesc || house.expandTimeDesc],
      '\u2003',
    ),
  ];
}

function signOf(house: ResignedHouse, listUse?: ActualUse) {
  if (listUse === 'SHOP') return house.shopTypeEnumDesc;
  if (listUse !== 'FACTORY') return '';
  // A missing `factoryUseTypeEnum` also ends in the fixed text, since only `DEPOSITORY` uses the
  // record's own description.
  return house.factoryUseTypeEnum === 'DEPOSITORY' ? house.factoryUseTypeEnumDesc : '生产厂房';
}
