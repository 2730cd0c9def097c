/*
 * Makes up the finer details of a house and of its listings, drawing each from dice by the name of
 * the field. `particularsOf` describes the house itself, with a shop or factory model where the
 * tower's use calls for one, while `termsFor` describes one side of the market: rent terms or sale
 * terms, tax or debts, and commission. Both wrap their dice with `pickerOf` and hand the resulting
 * `pick` to the helpers. The results are partial records, so a field that isn't drawn is simply
 * absent.
 */
import type { HouseLease } from '../../../app/domain/houses/houses.ts';
import type { FactoryFacts, RoomTerms, ShopFacts } from '../../../app/domain/houses/roomFacts.ts';
import type { RoomRecord } from '../../../app/domain/houses/roomRecord.ts';
import { equipmentOf, gardenFacts, measuresOf } from '../../gardens/facts.ts';
import type { Garden } from '../../geography/gardens.ts';
import { diceOf, type FieldDice } from '../../invention/dice.ts';
import { valuesOf } from '../labels.ts';
import type { Listing } from './house.ts';
import { areaOnFloor, type Place, seatsFor } from './measures.ts';
import type { HouseTower } from './sites.ts';

/**
 * Generic in the value, so that one `pick` serves numbers, words and whole objects alike.
 */
type Many = <Value>(field: string, values: readonly Value[]) => Value;

/**
 * The prefix gives these draws names of their own, apart from those that callers ask of the same
 * dice, such as `roomStructureEnum`.
 */
const pickerOf =
  (dice: FieldDice): Many =>
  (field, values) =>
    dice(`particular ${field}`).pick(values);

/**
 * Spread whole into the terms, so amount and unit stay together. Whoever draws the third entry
 * gets no `roomTenancyTypeEnum` at all.
 */
const leases: RoomTerms[] = [
  { roomTenancyAmount: 6, roomTenancyTypeEnum: 'MONTH' },
  { roomTenancyAmount: 12, roomTenancyTypeEnum: 'MONTH' },
  { roomTenancyAmount: 12 },
  { roomTenancyAmount: 2, roomTenancyTypeEnum: 'YEAR' },
  { roomTenancyAmount: 3, roomTenancyTypeEnum: 'YEAR' },
];

/**
 * A sale returns early with a price type and the garden's two prices. Tenancy, payment and
 * increases exist only for rent.
 */
function termsOf(pick: Many, { lease, garden }: Listing): RoomTerms {
  const { waterPrice, powerPrice } = gardenFacts(garden);
  if (lease === 'SALE') {
    const saleRoomPriceTypeEnum = pick('priceType', valuesOf.saleRoomPriceTypeEnum);
    return { saleRoomPriceTypeEnum, waterPrice, powerPrice };
  }
  // Kept in a variable because the remark depends on it: an increase of 0 leaves the remark empty.
  const increasePoint = pick('increase', [0, 5, 6, 8]);
  return {
    ...pick('tenancy', leases),
    freeDays: pick('freeDays', [0, 15, 30, 45]),
    roomPaymentWayEnum: pick('paymentWay', ['ONE', 'TWO', 'TWO', 'THREE']),
    roomPaymentMoneyEnum: pick('paymentMoney', ['ONE', 'ONE', 'THREE']),
    increasePoint,
    increasePointRemark: increasePoint ? pick('increaseRemark', ['', '第三年起递增', '每两年递增一次']) : '',
    waterPrice,
    powerPrice,
  };
}

/** Metres: how wide it is in front, and how deep. */
function shopOf(pick: Many, area: number): ShopFacts {
  // The drawn factor is roughly width divided by depth. For 100 ㎡ and 0.5 the width is √50,
  // rounded to 7, and the depth 100 / 7, rounded to 14. The width must round to at least 1, since
  // the depth is divided by it.
  const facadeWidth = Math.round(Math.sqrt(area * pick('facade', [0.3, 0.5, 0.8])));
  const managementStatusEnum = pick('management', valuesOf.managementStatusEnum);
  return {
    managementStatusEnum,
    shopDeep: Math.round(area / facadeWidth),
    facadeWidth,
    // For what the present tenant leaves there.
    entranceFees: managementStatusEnum === 'VACANT' ? 0 : pick('entrance', [0, 50_000, 120_000]),
  };
}

/** How much of a factory is workshop, offices and dormitories. */
const divisions = [
  [1, 0, 0],
  [0.9, 0.1, 0],
  [0.8, 0.1, 0.1],
  [0.7, 0.1, 0.2],
];

/**
 * Age comes from dice named after the tower, not the house, because it belongs to the building.
 */
function factoryOf(pick: Many, { id }: HouseTower, { coveredArea, lowestFloor }: Place): FactoryFacts {
  // Rounding down keeps the parts within the covered area, though up to 2 ㎡ can go missing: 1005 ㎡
  // at 0.8, 0.1 and 0.1 gives 804, 100 and 100.
  const [factoryArea, officeArea, dormitoryArea] = pick('division', divisions).map((share) =>
    Math.floor(coveredArea * share),
  );
  return {
    floorStructureEnum: 'MULTI',
    factoryArea,
    fireControl: pick('fireControl', [true, true, false, null]),
    officeArea,
    dormitoryArea,
    openSpaceArea: lowestFloor === 1 ? pick('openSpaceArea', [0, 600, 2000]) : 0,
    newOldDegreeEnum: diceOf(`tower ${id}`)('age').pick(['NEARLY_NEW', 'NEARLY_NEW', 'USED', 'OLD']),
    supplyVoltage: pick('voltage', [0, 315, 630, 1250]),
  };
}

/** What only details and forms tell of the house itself, on both sides of the market. Of some houses it's hardly known. */
export function particularsOf(
  dice: FieldDice,
  garden: Garden,
  tower: HouseTower,
  place: Place,
): Partial<RoomRecord> {
  // Both models are set to null rather than left out. `premisesOf` reads them, so a bare shop or
  // factory gets no filter details either.
  if (dice('isBare').chance(0.08)) return { roomShopModel: null, roomFactoryModel: null };
  const pick = pickerOf(dice);
  const { coveredArea } = place;
  // Per cent, drawn once because the inside area and the seats must agree: 200 ㎡ at 70 leaves 140
  // ㎡ inside.
  const usageRate = pick('usageRate', [65, 70, 72, 78]);
  const fee = String(gardenFacts(garden).propertyFee);
  return {
    usageRate,
    insideArea: Math.round((coveredArea * usageRate) / 100),
    ...seatsFor(coveredArea, usageRate),
    floorHeight: measuresOf(tower).clearHeight,
    // If the broker doesn't know it, the building does.
    propertyFee: pick('propertyFee', ['', fee, fee, fee]),
    includeAirConditioningFee: equipmentOf(tower).airconditionerFeeTypeDtoEnum === 'CONTAINED',
    roomShopModel: tower.actualUse === 'SHOP' ? shopOf(pick, areaOnFloor(place)) : null,
    roomFactoryModel: tower.actualUse === 'FACTORY' ? factoryOf(pick, tower, place) : null,
  };
}

/**
 * The empty entry adds nothing, so such a listing has no commission fields.
 */
const schemes: Record<HouseLease, Partial<RoomRecord>[]> = {
  RENT: [
    {},
    { commissionContent: '签约后支付一个月租金作为佣金，入驻满三十天结清。' },
    {
      saas: true,
      saasCommissionContent: '成交后按一个半月租金结佣，带看两次以上另有奖励。',
      settlementCondition: '租客签约并支付首期租金',
      settlementTime: '签约后十五个工作日内',
    },
  ],
  SALE: [
    {},
    { commissionContent: '过户后支付成交价的1%作为佣金。' },
    {
      saas: true,
      saasCommissionContent: '按成交价的1.5%结佣，带看两次以上另有奖励。',
      settlementCondition: '买方付清首期房款',
      settlementTime: '过户后十五个工作日内',
    },
  ],
};

/** The bank to which a mortgaged house still owes part of its price, which is in 万元. */
function debtsOf(pick: Many, price: number, isMortgaged: boolean): Partial<RoomRecord> {
  // Tells outright that there is no debt, instead of leaving the fields out.
  if (!isMortgaged) return { bankArrearEnum: 'NONE', mortgageArrears: '' };
  // Rounds in 万元 before converting to yuan: a price of 500 with a share of 0.35 gives 175, written
  // as "1750000".
  return {
    bankArrearEnum: pick('bank', ['STATE_BANK', 'STATE_BANK', 'CITY_BANK', 'OTHER_BANK']),
    mortgageArrears: String(Math.round(price * pick('arrears', [0.2, 0.35, 0.5])) * 10_000),
  };
}

/** What only details and forms tell of a listing. */
export function termsFor(
  dice: FieldDice,
  listing: Listing,
  price: number,
  isMortgaged: boolean,
): Partial<RoomRecord> {
  const pick = pickerOf(dice);
  // `price` and `isMortgaged` matter only for a sale. A listing to let gets its tax terms in their
  // place.
  return {
    roomRentInfoModel: termsOf(pick, listing),
    roomSourceEnum: pick('source', valuesOf.roomSourceEnum),
    ...(listing.lease === 'RENT'
      ? { roomLeaseTaxEnum: pick('leaseTax', ['INCLUDING_TAX', 'ACTUAL_RECEIVED', '']) }
      : debtsOf(pick, price, isMortgaged)),
    ...pick('scheme', schemes[listing.lease]),
  };
}
