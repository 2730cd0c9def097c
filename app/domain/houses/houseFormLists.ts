/*
 * Prepares the choices of the house forms by passing the label tables of houses.ts through
 * `items`, sometimes with the codes that a form needs. Questions with two answers use boolean ids
 * instead of codes. The lists are built once, when the module loads, and are shared by whatever
 * imports them.
 */
import { type EnumItem, items } from '../enumItems.ts';
import {
  factoryUseTypes,
  keyTypes,
  leaseStates,
  leaseTypes,
  managementStatuses,
  propertyRightStatuses,
  roomContactRelations,
  roomDecorations,
  roomLeaseTaxes,
  roomPropertyRightTypes,
  roomRentWays,
  roomSaleWays,
  roomStatuses,
  roomStructures,
  shopTypes,
} from './houses.ts';

const yesNo: readonly EnumItem<boolean>[] = [
  { id: true, name: '是' },
  { id: false, name: '否' },
];

export const leaseTypeEnumList = items(leaseTypes);

/**
 * Codes are checked against the keys of `roomStatuses`, and the labels come from there, so
 * renaming a status there affects these lists too.
 */
export const roomStatusEnumData = items(roomStatuses, 'RENT', 'RENTED', 'INFORMATION');
export const roomStatusEnumSaleData = items(roomStatuses, 'SALE', 'SOLD', 'INFORMATION');
// For houses that are off the market: they can only be put back on.
export const roomStatusEnumList = items(roomStatuses, 'RENT');
export const roomStatusEnumSaleList = items(roomStatuses, 'SALE');

/**
 * The later COMPANY entry overrides the spread one, so this list says 公司业主 while the shared table
 * keeps 公司产权. OTHER isn't among the codes named here.
 */
export const propertyTypeList = items(
  { ...roomPropertyRightTypes, COMPANY: '公司业主' },
  'PERSONAL',
  'COMPANY',
  'DEVELOPER',
  'RENTAL',
  'SHAEWDOFFICE',
);
export const ropertyRightStatusEnumList = items(propertyRightStatuses);
export const roomRentWayEnumList = items(roomRentWays);
/**
 * Has the same ids as the list for letting; only the label of ROOM differs.
 */
export const roomSaleWayEnumList = items(roomSaleWays);
export const hasLeaseList = items(leaseStates);
export const roomLeaseTaxEnumList = items(roomLeaseTaxes);
export const recordList = yesNo;

export const roomDecorationEnumList = items(roomDecorations, 'NORMAL', 'WORKBLANK');
export const roomStructureEnumList = items(roomStructures);
export const elevatorList = yesNo;
export const waterList = yesNo;

export const shopTypeEnumList = items(shopTypes);
export const transferShopList = yesNo;
export const managementStatusEnumList = items(managementStatuses);
/**
 * The ids are the same booleans as in `yesNo`, but the labels say whether something is there.
 */
export const fireControlList: readonly EnumItem<boolean>[] = [
  { id: true, name: '有' },
  { id: false, name: '无' },
];

export const factoryUseTypeEnumList = items(factoryUseTypes);
export const divisionList = yesNo;

export const keyTypeEnumList = items(keyTypes);
export const roomContactRelationEnumList = items(roomContactRelations);
