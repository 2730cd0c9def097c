import { joined } from '../../core/tool/texts';
import { floorNames } from '../../domain/houses/names';
import type { ListedHouse } from '../../domain/houses/olderLists';
import type { ListedHouses } from '../lists/houseKinds';

type Where = Pick<ListedHouses, 'lease' | 'use' | 'isBrief'>;

/** The grey lines of a house: its place and kind, then its region and the date of the entry. */
export function houseLines(house: ListedHouse, { lease, use, isBrief }: Where) {
  const { buildingName, floors, roomNumber } = house;
  const place = joined([buildingName, floorNames(floors), roomNumber], '/');
  const isBare = use === 'FACTORY' && (lease === 'SALE' || isBrief);
  const region = joined([house.regionName, house.businessAreaName], '-');
  const date = house.auditTimeDesc || house.expandTimeDesc || '';
  return [
    joined([place, isBare ? '' : house.decorationEnumDesc, signOf(house, use)], '\u2003'),
    // The distance to the metro leaves no room for the date.
    ...(isBrief ? [joined([region, wayToMetro(house)], '\u2002'), date] : [joined([region, date], '\u2003')]),
  ];
}

function signOf(house: ListedHouse, use: Where['use']) {
  if (use === 'SHOP') return house.shopTypeEnumDesc;
  if (use !== 'FACTORY') return '';
  return house.factoryUseTypeEnum === 'DEPOSITORY' ? house.factoryUseTypeEnumDesc : '生产厂房';
}

function wayToMetro({ metroRelationalVos }: ListedHouse) {
  const { stationName, siteDistance } = metroRelationalVos?.[0] ?? {};
  if (!stationName) return '';
  const away = Math.trunc(siteDistance ?? 0);
  return away ? `距[${stationName}]站${away}m` : `近${stationName}站`;
}

/** The nearest metro station. The server sends it as JSON, which may be invalid. */
export function nearStation(distance?: string | null) {
  try {
    const { uid, name } = JSON.parse(distance || '{}') ?? {};
    return uid && name ? `近${name}站` : '';
  } catch {
    return '';
  }
}
