import type { HouseLease } from '../houses/houses.ts';
import type { PersonRecord } from '../persons/persons.ts';
import type { HouseForm } from './houseForm.ts';

/** The empty form. */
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

/** The broker who enters a house becomes its broker. */
export const expanderOf = ({ id, orgId, positionLinkId }: Partial<PersonRecord>) => ({
  expandId: id ?? '',
  expandOrgId: orgId ?? '',
  expandPositionLinkId: positionLinkId ?? '',
});
