/*
 * Puts together the sections that a list of houses offers in its filter, one form for each
 * combination of lease type and use. Sections that are the same everywhere are taken from
 * `sections.ts` as they are, while those whose choices vary are built here from an option list.
 * The forms hold the same section objects, so changing one in place would change it in the others
 * too. `pickFilterForm` decides which form a list gets.
 */
import type { FilterForm } from './FilterForm.ts';
import { flags } from './flags.ts';
import {
  cqTypeEnum,
  factoryFilters,
  factoryRentFilterEnum,
  factorySaleFilterEnum,
  filterEnum,
  ownerAndDeveloperTypes,
  ownerTypes,
  rentRoleEnum,
  roleEnum,
  shareFeatureFilter,
  shareFilter,
  shareSource,
  shopCharacteristicEnum,
  teSeEnum,
} from './optionLists.ts';
import * as ask from './sections.ts';

/**
 * `cqTypeEnum` is the longest list of owners, with `SHAEWDOFFICE` at its end. The form for sale
 * stops at `ownerTypes`.
 */
export const BUILDING_RENT: FilterForm = [
  ask.floor,
  ask.officePattern,
  ask.screening(filterEnum),
  ask.features(teSeEnum),
  ask.roles(rentRoleEnum),
  ask.actualUse,
  ask.propertyRightTypes(cqTypeEnum),
  ask.direction,
  ask.decoration,
  ask.expandTime,
  ask.rentWay,
  ask.roomProperty,
];

/**
 * The features are listed here because `teSeEnum` also has `record` and `directRent`. This is the
 * only form that asks for a lease.
 */
export const BUILDING_SALE: FilterForm = [
  ask.actualUse,
  ask.floor,
  ask.entrustment,
  ask.lease,
  ask.propertyRightStatus,
  ask.screening(filterEnum),
  ask.features(flags('water', 'metro', 'elevator', 'doubleStructure', 'highQualityRoom')),
  ask.roles(roleEnum),
  ask.roomProperty,
  ask.propertyRightTypes(ownerTypes),
  ask.saleWay,
  ask.officePattern,
  ask.direction,
  ask.decoration,
  ask.expandTime,
];

export const SHARE: FilterForm = [
  ask.screening(shareFilter),
  ask.features(shareFeatureFilter),
  ask.source(shareSource),
  ask.sharePattern,
  ask.expandTime,
];

/**
 * Five flags and seven of the eight characteristics make twelve features. `evidence` is left to
 * the form for sale, which takes the characteristics whole.
 */
export const SHOP_RENT: FilterForm = [
  ask.screening(filterEnum),
  ask.features([
    ...flags('record', 'directRent', 'metro', 'doubleStructure', 'highQualityRoom'),
    ...shopCharacteristicEnum.filter(({ value }) => value !== 'evidence'),
  ]),
  ask.roles(rentRoleEnum),
  ask.shopType,
  ask.shopDetailType,
  ask.shopIndustry,
  ask.roomProperty,
  ask.propertyRightTypes(ownerAndDeveloperTypes),
  ask.decoration,
  ask.direction,
  ask.floor,
  ask.expandTime,
];

export const SHOP_SALE: FilterForm = [
  ask.entrustment,
  ask.screening(filterEnum),
  ask.features([...flags('metro', 'doubleStructure', 'highQualityRoom'), ...shopCharacteristicEnum]),
  ask.roles(roleEnum),
  ask.shopType,
  ask.shopDetailType,
  ask.shopIndustry,
  ask.roomProperty,
  ask.propertyRightTypes(ownerTypes),
  ask.propertyRightStatus,
  ask.decoration,
  ask.direction,
  ask.floor,
  ask.expandTime,
];

/**
 * `factoryFilters` adds `division` and `directRent`, which factories for sale don't offer.
 */
export const FACTORY_RENT: FilterForm = [
  ask.screening(factoryRentFilterEnum),
  ask.features(factoryFilters),
  ask.roles(rentRoleEnum),
  ask.factoryUse,
  ask.factoryType,
  ask.propertyRightTypes(cqTypeEnum),
  ask.roomProperty,
  ask.decoration,
  ask.direction,
  ask.floor,
  ask.expandTime,
];

export const FACTORY_SALE: FilterForm = [
  ask.entrustment,
  ask.screening(factorySaleFilterEnum),
  ask.features(flags('metro')),
  ask.roles(roleEnum),
  ask.factoryUse,
  ask.factoryType,
  ask.roomProperty,
  ask.propertyRightTypes(ownerTypes),
  ask.propertyRightStatus,
  ask.decoration,
  ask.direction,
  ask.floor,
  ask.expandTime,
];

/**
 * The common end of the invalid forms. `Invalid_FACTORY_SALE` gets it through
 * `Invalid_FACTORY_RENT`, so adding it there again would repeat the sections.
 */
const everyInvalidHouse = [ask.floor, ask.decoration, ask.direction];

export const Invalid_BUILDING_RENT: FilterForm = [
  ask.actualUse,
  ask.propertyRightTypes(ownerAndDeveloperTypes),
  ask.rentWay,
  ...everyInvalidHouse,
];

export const Invalid_BUILDING_SALE: FilterForm = [
  ask.actualUse,
  ask.saleWay,
  ask.propertyRightTypes(ownerAndDeveloperTypes),
  ...everyInvalidHouse,
];

/**
 * `pickFilterForm` uses this for invalid shops as well. A change here also reaches the form for
 * sale below, which copies these sections.
 */
export const Invalid_FACTORY_RENT: FilterForm = [
  ask.factoryUse,
  ask.factoryType,
  ask.propertyRightTypes(cqTypeEnum),
  ...everyInvalidHouse,
];

export const Invalid_FACTORY_SALE: FilterForm = [ask.saleWay, ...Invalid_FACTORY_RENT];
