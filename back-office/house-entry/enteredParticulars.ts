import type { RoomSaveForm } from '../../app/domain/house-entry/houseForm.ts';
import type { RoomRecord } from '../../app/domain/houses/roomRecord.ts';
import { typedNumber } from '../typed.ts';

/** The fields that only details and forms show. */
export function enteredParticulars(form: RoomSaveForm): Partial<RoomRecord> {
  const { roomRentSaveForm: terms, roomShareOfficeForm: outlet } = form;
  return {
    roomRentInfoModel: {
      saleRoomPriceTypeEnum: terms.saleRoomPriceTypeEnum,
      roomPaymentWayEnum: terms.roomPaymentWayEnum,
      roomPaymentMoneyEnum: terms.roomPaymentMoneyEnum,
      roomTenancyTypeEnum: terms.roomTenancyTypeEnum,
      increasePointRemark: terms.increasePointRemark,
      price: null,
      unitPrice: null,
      freeDays: typedNumber(terms.freeDays),
      roomTenancyAmount: typedNumber(terms.roomTenancyAmount),
      increasePoint: typedNumber(terms.increasePoint),
      powerPrice: typedNumber(terms.powerPrice),
      waterPrice: typedNumber(terms.waterPrice),
    },
    roomShopModel:
      form.actualUseEnum === 'SHOP'
        ? {
            transferShop: form.transferShop,
            managementStatusEnum: form.managementStatusEnum,
            shopDeep: typedNumber(form.shopDeep),
            facadeWidth: typedNumber(form.facadeWidth),
            entranceFees: typedNumber(form.entranceFees),
          }
        : null,
    roomFactoryModel:
      form.actualUseEnum === 'FACTORY'
        ? {
            floorStructureEnum: form.floorStructureEnum,
            factoryArea: typedNumber(form.factoryArea),
            division: form.division,
            fireControl: form.fireControl,
            officeArea: typedNumber(form.officeArea),
            dormitoryArea: typedNumber(form.dormitoryArea),
            openSpaceArea: typedNumber(form.openSpaceArea),
            newOldDegreeEnum: form.newOldDegreeEnum,
            supplyVoltage: typedNumber(form.supplyVoltage),
          }
        : null,
    ...(outlet && {
      brandId: outlet.brandId,
      brandName: outlet.brandName,
      websiteId: outlet.websiteId,
      websiteName: outlet.websiteName,
    }),
    // These may be unanswered (null) here. The house's own fields, which filters read, turn that into "no".
    record: form.record ?? null,
    water: form.water ?? null,
    elevator: form.elevator ?? null,
    propertyFee: form.propertyFee,
    includeAirConditioningFee: form.includeAirConditioningFee,
    minStation: typedNumber(form.minStation),
    maxStation: typedNumber(form.maxStation),
    usageRate: typedNumber(form.usageRate),
    floorHeight: typedNumber(form.floorHeight),
    insideArea: typedNumber(form.insideArea),
    bankArrearEnum: form.bankArrearEnum,
    mortgageArrears: form.mortgageArrears,
    roomSourceEnum: form.roomSourceEnum,
    roomLeaseTaxEnum: form.roomLeaseTaxEnum,
    commissionContent: form.commissionContent,
  };
}
