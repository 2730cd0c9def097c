import { APIS } from '../../core/http/apis';
import { RequestFailed } from '../../core/http/failures';
import { get } from '../../core/http/request';
import { withEffects } from '../../domain/house-entry/changes';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { houseFrom } from '../../domain/house-entry/storedHouse';
import { typed, typedIfAny } from '../../domain/house-entry/typed';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { MASK } from '../../domain/houses/roomStates';
import type { Shape } from '../../widgets/forms/record/edits';
import { shape } from '../form/houseShape';

/** Fields that only the entry form may change. They aren't sent from here. */
const entryFormFields = [
  'minStation',
  'maxStation',
  'shopIndustryTypeEnum',
  'shopFeaturesTypeEnum',
  'developerId',
  'remark',
] as const;

const notMaintained = Object.fromEntries(entryFormFields.map((field) => [field, undefined]));

/** What of a house belongs together when two brokers maintain it. */
export const maintenanceShape: Shape<HouseForm> = {
  ...shape,
  given: ['isCountStation'],
  follow: (...change) => ({ ...withEffects(...change), ...notMaintained }),
};

/** Saving a house that was loaded without these parts would delete them on the server. */
function withAllParts(house: RoomRecord): RoomRecord {
  const { floors, roomContactModels, roomRentInfoModel } = house;
  if (!floors || !roomContactModels || !roomRentInfoModel) throw new RequestFailed('网络出错了！');
  return house;
}

export const loadMaintained = async (roomId: string, signal?: AbortSignal) =>
  withAllParts(await get(APIS.getRoomKivDetail, { roomId, edit: true, imgSize: '750x556' }, signal));

/** He may type a new door code behind the stars of the old one. Codes can have stars of their own. */
export function withoutStars(form: HouseForm, { keyRemark: stored }: HouseForm): HouseForm {
  const typed = stored === MASK && form.keyRemark?.startsWith(MASK) && form.keyRemark.slice(MASK.length);
  return typed ? { ...form, keyRemark: typed } : form;
}

export function maintainedHouse(house: RoomRecord): HouseForm {
  const { trusteeshipCompany, usageRate, officePattern, openPattern, roomRentInfoModel } = house;
  const { increasePoint } = roomRentInfoModel ?? {};
  return {
    ...houseFrom(house),
    ...notMaintained,
    operationType: 3,
    expandName: house.maintainName,
    expandId: house.expandId,
    expandOrgId: house.expandOrgId,
    expandPositionLinkId: house.expandPositionLinkId,
    trusteeshipCompanyId: trusteeshipCompany?.trusteeshipCompanyId ?? '',
    trusteeshipCompanyName: trusteeshipCompany?.trusteeshipCompanyName ?? '',
    roomRentTypeEnum: 'NORMAL',
    water: house.water,
    elevator: house.elevator,
    roomStructureEnum: house.roomStructureEnum,
    roomStructureEnumDesc: house.roomStructureEnumDesc,
    roomLeaseTaxEnumDesc: house.roomLeaseTaxEnumDesc,
    usageRate: typedIfAny(usageRate),
    officePattern: typed(officePattern),
    openPattern: typed(openPattern),
    increasePoint: typedIfAny(increasePoint),
  };
}
