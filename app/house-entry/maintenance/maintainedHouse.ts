import { RequestFailed } from '../../core/http/failures';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { houseFrom } from '../../domain/house-entry/storedHouse';
import { typed, typedIfAny } from '../../domain/house-entry/typed';
import type { RoomRecord } from '../../domain/houses/roomRecord';

/** What only the entry form changes stays out of what this one sends. */
const foreign = [
  'minStation',
  'maxStation',
  'shopIndustryTypeEnum',
  'shopFeaturesTypeEnum',
  'developerId',
  'remark',
] as const;

/** A house without what each one has came incomplete, and saving it would empty the office's own record. */
export function whole(house: RoomRecord): RoomRecord {
  const { coveredArea, floors, roomContactModels, roomRentInfoModel: rent } = house;
  if ([coveredArea, floors, roomContactModels, rent?.price, rent?.unitPrice].some((part) => part == null))
    throw new RequestFailed('网络出错了！');
  return house;
}

/** A house for rent, as its maintenance begins. */
export function maintainedHouse(house: RoomRecord): HouseForm {
  const { trusteeshipCompany, usageRate, officePattern, openPattern, roomRentInfoModel } = house;
  const { increasePoint } = roomRentInfoModel ?? {};
  return {
    ...houseFrom(house),
    ...Object.fromEntries(foreign.map((field) => [field, undefined])),
    operationType: 3,
    expandName: house.maintainName,
    expandId: house.expandId,
    expandOrgId: house.expandOrgId,
    expandPositionLinkId: house.expandPositionLinkId,
    trusteeshipCompanyId: trusteeshipCompany?.trusteeshipCompanyId ?? '',
    trusteeshipCompanyName: trusteeshipCompany?.trusteeshipCompanyName ?? '',
    roomRentTypeEnum: 'NORMAL',
    keyTypeEnum: house.keyTypeEnum || null,
    keyRemark: house.keyRemark,
    water: house.water,
    elevator: house.elevator,
    roomStructureEnum: house.roomStructureEnum,
    roomStructureEnumDesc: house.roomStructureEnumDesc,
    roomLeaseTaxEnumDesc: house.roomLeaseTaxEnumDesc,
    usageRate: typed(usageRate),
    officePattern: typed(officePattern),
    openPattern: typed(openPattern),
    increasePoint: typedIfAny(increasePoint),
  };
}
