import type { HouseTerms, RoomSaveForm } from '../../app/domain/house-entry/houseForm.ts';
import type { Expander, Place } from '../../app/domain/house-entry/houseParts.ts';
import type { FactoryFacts, RoomTerms, ShopFacts } from '../../app/domain/houses/roomFacts.ts';
import type { RoomRecord } from '../../app/domain/houses/roomRecord.ts';
import type { House } from '../houses/stock/house.ts';
import { typedNumber } from '../typed.ts';

/**
 * What a form changes of the record that is kept. The compiler asks for each field that both have: without it the office
 * would drop what the broker has entered. `ButFor` names those that are settled elsewhere.
 */
export type Entered<Form, Kept, ButFor = never> = Partial<Kept> & {
  [Field in Exclude<keyof Form & keyof Kept, ButFor>]: Kept[Field];
};

/** `factsIn` has these, or they follow from what it has. */
type InFacts = keyof (House & Place & Expander) | 'developerId' | 'roomRentTypeEnum' | 'shopFeaturesTypeEnum';

/** The fields that only details and forms show. */
export function enteredParticulars(form: RoomSaveForm): Entered<RoomSaveForm, RoomRecord, InFacts> {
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
    } satisfies Entered<HouseTerms, RoomTerms>,
    roomShopModel:
      form.actualUseEnum === 'SHOP'
        ? ({
            transferShop: form.transferShop,
            managementStatusEnum: form.managementStatusEnum,
            shopDeep: typedNumber(form.shopDeep),
            facadeWidth: typedNumber(form.facadeWidth),
            entranceFees: typedNumber(form.entranceFees),
            smokePipe: form.smokePipe,
            sewagePipe: form.sewagePipe,
          } satisfies Entered<RoomSaveForm, ShopFacts, InFacts>)
        : null,
    roomFactoryModel:
      form.actualUseEnum === 'FACTORY'
        ? ({
            floorStructureEnum: form.floorStructureEnum,
            factoryArea: typedNumber(form.factoryArea),
            division: form.division,
            fireControl: form.fireControl,
            officeArea: typedNumber(form.officeArea),
            dormitoryArea: typedNumber(form.dormitoryArea),
            openSpaceArea: typedNumber(form.openSpaceArea),
            newOldDegreeEnum: form.newOldDegreeEnum,
            supplyVoltage: typedNumber(form.supplyVoltage),
            factoryElevator: form.factoryElevator,
          } satisfies Entered<RoomSaveForm, FactoryFacts, InFacts>)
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
