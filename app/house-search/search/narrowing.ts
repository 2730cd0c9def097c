import { joined } from '../../core/tool/texts';
import type { HouseSearchRecord } from './houseSearch';

export type Tower = { id: string; name: string };

/** Limits a search for buildings to a part of them. */
export type Narrowing = {
  towers?: Tower[];
  minFloor?: string;
  maxFloor?: string;
  roomNumber?: string;
};

export const narrowingLabel = ({ towers = [], minFloor, maxFloor, roomNumber }: Narrowing) =>
  joined([towers.map(({ name }) => name).join(), floorLabel(minFloor, maxFloor), roomNumber], '；');

function floorLabel(low?: string, high?: string) {
  if (low && high) return `${low}层~${high}层`;
  return (low && `${low}层及其以上`) || (high && `${high}层及其以下`);
}

/** The fields for the server. The rest of a search is only shown. */
export function searchFields(search: HouseSearchRecord, { towers = [], ...place }: Narrowing) {
  const { leaseTypeEnum, actualUseEnum, gardenIds, websiteIds, companyName, roomNo, expandName } = search;
  return {
    leaseTypeEnum,
    actualUseEnum,
    gardenIds,
    websiteIds,
    companyName,
    roomNo,
    expandName,
    ...place,
    buildingIds: towers.map(({ id }) => id),
  };
}
