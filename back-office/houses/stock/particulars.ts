import type { FactoryFacts, RoomTerms, ShopFacts } from '../../../app/domain/houses/roomFacts.ts';
import type { RoomRecord } from '../../../app/domain/houses/roomRecord.ts';
import type { FieldDice } from '../../invention/dice.ts';
import { valuesOf } from '../labels.ts';
import type { HouseTower } from './sites.ts';

type Many = <Value>(field: string, values: readonly Value[]) => Value;

const leases: RoomTerms[] = [
  { roomTenancyAmount: 6, roomTenancyTypeEnum: 'MONTH' },
  { roomTenancyAmount: 12, roomTenancyTypeEnum: 'MONTH' },
  { roomTenancyAmount: 12 },
  { roomTenancyAmount: 2, roomTenancyTypeEnum: 'YEAR' },
  { roomTenancyAmount: 3, roomTenancyTypeEnum: 'YEAR' },
];

const termsOf = (pick: Many): RoomTerms => ({
  saleRoomPriceTypeEnum: pick('priceType', valuesOf.saleRoomPriceTypeEnum),
  ...pick('tenancy', leases),
  freeDays: pick('freeDays', [0, 15, 30, 45]),
  roomPaymentWayEnum: pick('paymentWay', ['ONE', 'TWO', 'TWO', 'THREE']),
  roomPaymentMoneyEnum: pick('paymentMoney', ['ONE', 'ONE', 'THREE']),
  increasePoint: pick('increase', [0, 5, 6, 8]),
  increasePointRemark: pick('increaseRemark', ['', '第三年起递增', '每两年递增一次']),
  waterPrice: pick('water', [0, 4.6, 5.5]),
  powerPrice: pick('power', [0, 0.95, 1.2]),
});

const shopOf = (pick: Many): ShopFacts => ({
  managementStatusEnum: pick('management', valuesOf.managementStatusEnum),
  shopDeep: pick('deep', [0, 8, 12, 16]),
  facadeWidth: pick('facade', [0, 4.5, 6, 9]),
  entranceFees: pick('entrance', [0, 0, 50_000, 120_000]),
});

const factoryOf = (pick: Many, area: number): FactoryFacts => ({
  floorStructureEnum: pick('floorStructure', valuesOf.floorStructureEnum),
  factoryArea: Math.round(area * pick('factoryArea', [0.7, 0.8, 0.9])),
  fireControl: pick('fireControl', [true, true, false, null]),
  officeArea: pick('officeArea', [0, 150, 300]),
  dormitoryArea: pick('dormitoryArea', [0, 400, 900]),
  openSpaceArea: pick('openSpaceArea', [0, 600, 2000]),
  newOldDegreeEnum: pick('newOld', valuesOf.newOldDegreeEnum),
  supplyVoltage: pick('voltage', [0, 315, 630, 1250]),
});

const schemes: Partial<RoomRecord>[] = [
  {},
  { commissionContent: '签约后支付一个月租金作为佣金，入驻满三十天结清。' },
  {
    saas: true,
    saasCommissionContent: '成交后按一个半月租金结佣，带看两次以上另有奖励。',
    settlementCondition: '租客签约并支付首期租金',
    settlementTime: '签约后十五个工作日内',
  },
];

/** The fields that only details and forms show. Some houses have hardly any. */
export function particularsOf(
  dice: FieldDice,
  use: HouseTower['actualUse'],
  area: number,
): Partial<RoomRecord> {
  const pick: Many = (field, values) => dice(`particular ${field}`).pick(values);
  const isBare = dice('isBare').chance(0.08);
  // Forms take four digits.
  const seats = Math.min(Math.ceil(area / 9), 6000);
  return {
    insideArea: Math.round(area * 0.72),
    roomRentInfoModel: isBare ? {} : termsOf(pick),
    roomShopModel: use === 'SHOP' && !isBare ? shopOf(pick) : null,
    roomFactoryModel: use === 'FACTORY' && !isBare ? factoryOf(pick, area) : null,
    ...(!isBare && {
      propertyFee: pick('propertyFee', ['', '18', '25', '6']),
      includeAirConditioningFee: pick('air', [true, false]),
      propertyFeeForBuilding: pick('buildingFee', ['', '16元/㎡·月']),
      minStation: seats,
      maxStation: Math.round(seats * 1.5),
      usageRate: pick('usageRate', [0, 65, 70, 72, 78]),
      floorHeight: pick('floorHeight', [0, 2.8, 3.2, 4.5]),
      bankArrearEnum: pick('bank', ['', ...valuesOf.bankArrearEnum]),
      mortgageArrears: pick('arrears', ['', '1200000', '3500000']),
      roomSourceEnum: pick('source', valuesOf.roomSourceEnum),
      roomLeaseTaxEnum: pick('leaseTax', ['INCLUDING_TAX', 'ACTUAL_RECEIVED', '']),
      extraAircondition: pick('overtimeAir', ['', '80元/小时', '工作日18点后每小时120元，需提前申请']),
      elevatorNum: pick('lifts', ['', '6', '8客2货']),
      propertyCompanyTel: pick('propertyTel', ['', '0755-82345678']),
      propertyCompanyAddress: pick('propertyPlace', ['', '大厦1层物业服务中心']),
      ...pick('scheme', schemes),
    }),
  };
}
