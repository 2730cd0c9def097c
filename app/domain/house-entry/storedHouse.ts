/*
 * Turns a stored house record into the state of the entry form. `houseFrom` lays the record over
 * the empty form of `newHouse`, then adds what depends on the lease and on the use, the terms, and
 * the contacts of the owner. Numbers become text on the way, and nested records such as
 * `roomRentInfoModel` are flattened, which `saveFormOf` undoes for the terms when the form is
 * sent. The order of the spreads matters, since a later one replaces the fields of an earlier one.
 */
import type { RoomContactRelation } from '../houses/houses.ts';
import { floorNames } from '../houses/names.ts';
import type { RoomRecord } from '../houses/roomRecord.ts';
import { isClosed } from '../houses/roomStates.ts';
import type { HouseContact, HouseForm, Whole } from './houseForm.ts';
import type { OfOneUse, Papers, Space } from './houseParts.ts';
import { newHouse } from './newHouse.ts';
import { ofUse } from './storedUses.ts';
import { typed, typedIfAny } from './typed.ts';

/** The owner's contacts. Entries with an `id` aren't among them: one of those is the house's own broker. */
const contactsIn = ({ roomContactModels }: RoomRecord): readonly HouseContact[] =>
  (roomContactModels ?? [])
    .filter(({ contactId, id }) => contactId && !id)
    .map(({ contactId, name, phone, roomContactRelationEnum, roomContactRelationEnumDesc, major }) => ({
      contactId,
      name: name ?? '',
      phone: phone ?? '',
      roomContactRelationEnum: roomContactRelationEnum ?? ('' as RoomContactRelation),
      roomContactRelationEnumDesc: roomContactRelationEnumDesc ?? '',
      major: !!major,
    }));

/**
 * Lifts the terms to the top level of the form, whatever the lease; `saveFormOf` later leaves the
 * terms of rent out for a sale. A price of 0 stays '0', but 0 free days or a tenancy of 0 become
 * null. `increasePoint` goes through null too and ends as '0', so that box is never blank at the
 * start.
 */
function termsIn({ roomRentInfoModel }: RoomRecord) {
  // Without a stored record of terms the prices come out as null, the tenancy unit as 'MONTH' and
  // the increase as '0'.
  const terms = roomRentInfoModel ?? {};
  return {
    price: typed(terms.price),
    unitPrice: typed(terms.unitPrice),
    saleRoomPriceTypeEnum: terms.saleRoomPriceTypeEnum,
    saleRoomPriceTypeEnumDesc: terms.saleRoomPriceTypeEnumDesc,
    roomPaymentWayEnum: terms.roomPaymentWayEnum,
    roomPaymentWayEnumDesc: terms.roomPaymentWayEnumDesc,
    roomPaymentMoneyEnum: terms.roomPaymentMoneyEnum,
    roomPaymentMoneyEnumDesc: terms.roomPaymentMoneyEnumDesc,
    freeDays: typedIfAny(terms.freeDays),
    roomTenancyAmount: typedIfAny(terms.roomTenancyAmount),
    roomTenancyTypeEnum: terms.roomTenancyTypeEnum ?? 'MONTH',
    increasePoint: typedIfAny(terms.increasePoint) ?? '0',
    increasePointRemark: terms.increasePointRemark,
    powerPrice: typed(terms.powerPrice),
    waterPrice: typed(terms.waterPrice),
  } as const;
}

/**
 * Fields that are read only for a house for sale. They are taken out of `OfEach`, so the compiler
 * doesn't ask for them when a house is to let.
 */
type OfSale = Pick<Space & Papers, 'insideArea' | 'mortgageArrears' | 'bankArrearEnum'>;

/**
 * `Whole` asks for `bankArrearEnumDesc` as well, because the form has a name for that choice. An
 * area or a debt of 0 is kept as '0'.
 */
const forSale = (house: RoomRecord): Whole<OfSale> => ({
  insideArea: typed(house.insideArea),
  mortgageArrears: typed(house.mortgageArrears),
  bankArrearEnum: house.bankArrearEnum,
  bankArrearEnumDesc: house.bankArrearEnumDesc,
});

/** A house that is put back on the market starts without its former broker. */
const withoutBroker = { operationType: 2, expandId: '', expandOrgId: '', expandPositionLinkId: '' } as const;

/** It also starts without its former key. */
export const withoutKey = { keyTypeEnum: null, keyTypeEnumDesc: '', keyRemark: '' } as const;

/** Only maintenance shows these. */
type OfMaintenance =
  'trusteeshipCompanyId' | 'trusteeshipCompanyName' | 'roomStructureEnumDesc' | 'roomLeaseTaxEnumDesc';
/**
 * The fields that `houseFrom` must set for each house, whatever its use or lease. A new optional
 * field of `HouseForm` has to be read there or belong to one of the groups left out here, or
 * `satisfies` fails. Fields that `newHouse` surely fills aren't asked for: `businessId` isn't read
 * from the record and stays ''.
 */
type OfEach = Omit<Whole<HouseForm>, keyof Whole<OfOneUse & OfSale> | OfMaintenance>;

/**
 * Area 150, 0 seats and a price of 9000 give '150', null and '9000'. `isCountStation` is false, so
 * stored seats don't count as worked out from the area. `withoutBroker` has to be the last spread:
 * it replaces `operationType` 1 and the broker's ids, which are set above it.
 */
export function houseFrom(house: RoomRecord): HouseForm {
  const { leaseTypeEnum, actualUseEnum, rentCompany } = house;
  // A factory has neither a room structure nor a usage rate. Its `roomStructureEnum` is set to
  // undefined explicitly, or the 'FLAT_BED' of `newHouse` would shine through.
  const isFactory = actualUseEnum === 'FACTORY';
  // An undefined value of the record also replaces a default of `newHouse`; only fields with their
  // own fallback, such as `roomStatusEnum`, are spared. A use without an entry in `ofUse` adds
  // nothing.
  return {
    ...newHouse(leaseTypeEnum),
    auditTime: house.auditTime,
    roomId: house.roomId,
    roomNo: house.roomNo,
    expandTime: house.expandTime,
    expandName: house.expandName,
    expandId: house.expandId,
    expandOrgId: house.expandOrgId,
    expandPositionLinkId: house.expandPositionLinkId,

    roomStatusEnum: house.roomStatusEnum ?? leaseTypeEnum,
    roomStatusEnumDesc: house.roomStatusEnumDesc,
    roomRentTypeEnum: house.roomRentTypeEnum ?? 'NORMAL',
    roomRentWayEnum: house.roomRentWayEnum,
    roomSourceEnum: house.roomSourceEnum,
    roomSourceEnumDesc: house.roomSourceEnumDesc,
    roomPropertyRightTypeEnum: house.roomPropertyRightTypeEnum,
    roomPropertyRightTypeEnumDesc: house.roomPropertyRightTypeEnumDesc,
    companyName: house.companyName,
    developerId: house.developerId,
    developerName: house.developerName,
    rentalCompanyId: rentCompany?.rentalCompanyId ?? '',
    rentalCompanyName: rentCompany?.rentalCompanyName ?? '',
    brandId: house.brandId,
    brandName: house.brandName,
    websiteId: house.websiteId,
    websiteName: house.websiteName,
    propertyRightStatusEnum: house.propertyRightStatusEnum,
    hasLease: house.hasLease,

    cityId: house.cityId,
    cityName: house.cityName,
    cityCode: house.cityCode,
    gardenId: house.gardenId,
    gardenName: house.gardenName,
    buildingId: house.buildingId,
    buildingName: house.buildingName,
    floors: (house.floors ?? []).map((floor) => ({ id: '', ...floor })),
    floorName: floorNames(house.floors),
    roomNumber: house.roomNumber,
    actualUseEnum,

    coveredArea: typed(house.coveredArea),
    minStation: typedIfAny(house.minStation),
    maxStation: typedIfAny(house.maxStation),
    isCountStation: false,
    roomStructureEnum: isFactory ? undefined : house.roomStructureEnum,
    roomDecorationEnum: house.roomDecorationEnum,
    roomDecorationEnumDesc: house.roomDecorationEnumDesc,
    roomDirectionEnum: house.roomDirectionEnum,
    roomDirectionEnumDesc: house.roomDirectionEnumDesc,
    floorHeight: typed(house.floorHeight),
    record: house.record,
    roomLeaseTaxEnum: house.roomLeaseTaxEnum,
    keyTypeEnum: house.keyTypeEnum || null,
    keyTypeEnumDesc: house.keyTypeEnumDesc,
    keyRemark: house.keyRemark,
    ...(leaseTypeEnum === 'SALE' && forSale(house)),
    ...(leaseTypeEnum === 'RENT' && !isFactory && { usageRate: typedIfAny(house.usageRate) }),
    ...ofUse[actualUseEnum]?.(house),

    ...termsIn(house),
    propertyFee: house.propertyFee,
    includeAirConditioningFee: !!house.includeAirConditioningFee,
    commissionContent: house.commissionContent,
    remark: house.remark,
    roomContactSaveForms: contactsIn(house),
    operationType: 1,
    ...(isClosed(house) && withoutBroker),
  } satisfies OfEach;
}
