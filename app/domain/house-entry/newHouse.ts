import type { HouseLease } from '../houses/houses.ts';
import type { PersonRecord } from '../persons/persons.ts';
import type { HouseForm } from './houseForm.ts';

/** A house of which nothing is known yet. */
export const newHouse = (leaseTypeEnum: HouseLease): HouseForm => ({
  roomId: '',
  businessId: '',
  leaseTypeEnum,
  roomStatusEnum: leaseTypeEnum,
  roomStatusEnumDesc: { RENT: '租', SALE: '售' }[leaseTypeEnum],
  roomRentTypeEnum: 'NORMAL',
  roomRentWayEnum: 'ROOM',
  roomSourceEnum: 'ONESELF',
  roomSourceEnumDesc: '自拓',
  floors: [],
  actualUseEnum: null,
  roomStructureEnum: 'FLAT_BED',
  includeAirConditioningFee: false,
  shopIndustryTypeEnum: [],
  shopFeaturesTypeEnum: [],
  roomContactSaveForms: [],
  roomTenancyTypeEnum: 'MONTH',
  isCountStation: true,
  invalidRoomEdit: false,
});

/** Whoever enters a house is its broker. */
export const expanderOf = ({ id, orgId, positionLinkId }: Partial<PersonRecord>) => ({
  expandId: id ?? '',
  expandOrgId: orgId ?? '',
  expandPositionLinkId: positionLinkId ?? '',
});
