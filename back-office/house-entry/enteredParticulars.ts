import type { RoomSaveForm } from '../../app/domain/house-entry/houseForm.ts';
import type { RoomRecord } from '../../app/domain/houses/roomRecord.ts';

export const amount = (typed: string | null | undefined) => (typed ? Number(typed) : null);

/** The fields that only details and forms show. */
export function enteredParticulars(form: RoomSaveForm): Partial<RoomRecord> {
  const { roomRentSaveForm: terms, roomShareOfficeForm: outlet } = form;
  return {
    roomRentInfoModel: {
      ...terms,
      price: null,
      unitPrice: null,
      freeDays: amount(terms.freeDays),
      roomTenancyAmount: amount(terms.roomTenancyAmount),
      increasePoint: amount(terms.increasePoint),
      powerPrice: amount(terms.powerPrice),
      waterPrice: amount(terms.waterPrice),
    },
    roomShopModel:
      form.actualUseEnum === 'SHOP'
        ? {
            transferShop: form.transferShop,
            managementStatusEnum: form.managementStatusEnum,
            shopDeep: amount(form.shopDeep),
            facadeWidth: amount(form.facadeWidth),
            entranceFees: amount(form.entranceFees),
          }
        : null,
    roomFactoryModel:
      form.actualUseEnum === 'FACTORY'
        ? {
            floorStructureEnum: form.floorStructureEnum,
            factoryArea: amount(form.factoryArea),
            division: form.division,
            fireControl: form.fireControl,
            officeArea: amount(form.officeArea),
            dormitoryArea: amount(form.dormitoryArea),
            openSpaceArea: amount(form.openSpaceArea),
            newOldDegreeEnum: form.newOldDegreeEnum,
            supplyVoltage: amount(form.supplyVoltage),
          }
        : null,
    ...outlet,
    // These may be unanswered (null) here. The house's own fields, which filters read, turn that into "no".
    record: form.record ?? null,
    water: form.water ?? null,
    elevator: form.elevator ?? null,
    propertyFee: form.propertyFee,
    includeAirConditioningFee: form.includeAirConditioningFee,
    minStation: amount(form.minStation),
    maxStation: amount(form.maxStation),
    usageRate: amount(form.usageRate),
    floorHeight: amount(form.floorHeight),
    insideArea: amount(form.insideArea),
    bankArrearEnum: form.bankArrearEnum,
    mortgageArrears: form.mortgageArrears,
    roomSourceEnum: form.roomSourceEnum,
    roomLeaseTaxEnum: form.roomLeaseTaxEnum,
    commissionContent: form.commissionContent,
  };
}
