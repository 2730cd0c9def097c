/*
 * Invents what is true of gardens and their towers, with dice seeded by their ids. `gardenFacts`
 * speaks for the whole garden; `equipmentOf` and `measuresOf` speak for one tower, and the number
 * of lifts follows from the floor area. `praiseOf` takes its sentences from the same facts, so the
 * praise agrees with the figures shown beside it.
 */
import type { AirconditionerFee } from '../../app/domain/houses/buildings/airConditioning.ts';
import { areaCodes } from '../geography/cities.ts';
import { type Garden, isAtMetro, stationsNear, type Tower } from '../geography/gardens.ts';
import { developers } from '../houses/stock/companies.ts';
import { diceOf } from '../invention/dice.ts';
import { inventedCompany } from '../invention/names.ts';
import { onceFor } from '../invention/onceFor.ts';
import { inventedLandline } from '../invention/phones.ts';

/** What is true of a building. Its own page and its houses tell it. */
export const gardenFacts = onceFor((garden: Garden) => {
  const dice = diceOf(`garden ${garden.gardenId}`);
  // Compares the first two characters, so a garden that carries a developer's name belongs to that
  // developer. For other gardens the dice choose.
  const isNamedAfter = ({ name }: { name: string }) => garden.gardenName.startsWith(name.slice(0, 2));
  const developer = (developers.find(isNamedAfter) ?? dice('developer').pick(developers)).name;
  // The manager takes the same two characters as the developer. The fee is 14 to 20 percent of
  // `rentLevel`: a level of 150 and a throw of 16 give 24.
  return {
    developer,
    manager: `${developer.slice(0, 2)}物业`,
    managerPhone: inventedLandline(dice('manager'), areaCodes[garden.cityCode]),
    /** 元 for each ㎡ a month. */
    propertyFee: Math.round(garden.rentLevel * dice('fee').between(14, 20) * 0.01),
    parkAmounts: dice('parking').pick([0, 120, 320, 860]),
    /** 元 for each ton of water and each unit of power. */
    waterPrice: dice('water').pick([0, 4.6, 5.5]),
    powerPrice: dice('power').pick([0, 0.95, 1.2]),
  };
});

const operators = ['电信', '电信、联通', '电信、联通、移动'];

/**
 * Kept by the kind of system, so a tower cannot get a charge that belongs to the other kind. The
 * empty entry leaves the charge untold.
 */
const charges: Record<'CENTER' | 'SPLIT', Partial<AirconditionerFee>[]> = {
  CENTER: [
    { airconditionerFeeTypeDtoEnum: 'FLOW_WATER', airconditionerFeeRates: 0.85 },
    { airconditionerFeeTypeDtoEnum: 'TIME_INTERVAL', bizAirconditionerFeeRemark: '工作日8:00-18:00免费' },
    { airconditionerFeeTypeDtoEnum: 'CONTAINED' },
  ],
  SPLIT: [{ airconditionerFeeTypeDtoEnum: 'ELECTRICITY', airconditionerFeeRates: 1.2 }, {}],
};

export const airConditionerIn = ({ actualUse }: Tower) =>
  actualUse === 'BUILDING' || actualUse === 'SHOP' ? 'CENTER' : 'SPLIT';

/** ㎡ */
const PER_TWO_LIFTS = 16_000;

/** What is true of a tower. Brokers say 电梯分区 if some lifts go only to the upper floors. */
export const equipmentOf = onceFor((tower: Tower) => {
  // `measuresOf` and `amenitiesOf` use this seed as well. The labels keep the throws apart, so a
  // new fact needs a label of its own.
  const dice = diceOf(`tower ${tower.id}`);
  const isCentral = airConditionerIn(tower) === 'CENTER';
  // `measuresOf` is declared further down, so this function must not be called while the module is
  // still loading.
  const area = tower.floorAmounts * measuresOf(tower).maxStandardArea;
  // Lifts come in pairs: 30 floors of 2400㎡ make 72,000㎡, which is 4.5 times the area for a pair,
  // so 5 pairs or 10 lifts, and `liftZone` becomes `Y`. With 20 floors there are 6 lifts and no
  // zones. One or two floors need none.
  const liftAmount = tower.floorAmounts > 2 ? 2 * Math.ceil(area / PER_TWO_LIFTS) : 0;
  return {
    ...dice('charge').pick(charges[airConditionerIn(tower)]),
    airconditionerOpenTime: isCentral ? '周一至周五 8:00-18:00' : '',
    airconditionerOvertimeFeeRates: isCentral ? dice('overtime').pick(['80元/小时', '120元/小时']) : '',
    liftZone: liftAmount > 8 ? 'Y' : 'N',
    liftBrand: liftAmount ? dice('lift').pick(['', '恒擎', '捷曜']) : '',
    liftAmount,
    networkOperatorDtoEnumsDesc: dice('network').pick(operators),
    enterprises: Array.from(
      { length: tower.actualUse === 'SHOP' ? 0 : dice('tenants').between(0, 5) },
      (_, index) => inventedCompany(dice(`tenant ${index}`)),
    ).join('、'),
  };
});

/** Metres: the least and greatest height of a storey, and what is left of it under the ceiling. */
const heights: Record<Tower['actualUse'], [least: number, most: number, clear: number][]> = {
  BUILDING: [
    [3.8, 3.8, 2.7],
    [3.9, 4.2, 2.8],
    [4.2, 4.5, 3],
  ],
  LIVINGBUILDING: [[3, 3.3, 2.6]],
  SHOP: [
    [4.2, 5.1, 3.6],
    [4.5, 5.4, 3.9],
  ],
  FACTORY: [
    [4.2, 5.5, 3.8],
    [4.5, 6, 4.1],
  ],
  STOREHOUSE: [[6, 8, 5.5]],
};

/** Floors hold the largest rooms, which are small in homes. Whole floors are as large as `maxStandardArea`. */
export const measuresOf = onceFor(({ id, actualUse }: Tower) => {
  const dice = diceOf(`tower ${id}`);
  // One entry is picked whole, so the clear height always belongs to the storey heights beside it.
  const [minFloorHeight, maxFloorHeight, clearHeight] = dice('height').pick(heights[actualUse]);
  const maxStandardArea = dice('floor area').pick(
    actualUse === 'LIVINGBUILDING' ? [900, 1100] : [2400, 2500, 2800],
  );
  // The smallest floor is 200㎡ below the largest: 2400 gives 2200.
  return {
    minFloorHeight,
    maxFloorHeight,
    clearHeight,
    minStandardArea: maxStandardArea - 200,
    maxStandardArea,
  };
});

const amenities: Partial<Record<Tower['actualUse'], string[]>> = {
  BUILDING: ['', '食堂、便利店、咖啡馆', '银行、健身房'],
  LIVINGBUILDING: ['', '便利店、健身房'],
  FACTORY: ['', '食堂、便利店'],
};
/**
 * Shops and storehouses have no list and get an empty text, which `praiseOf` then passes over.
 */
export const amenitiesOf = ({ id, actualUse }: Tower) =>
  diceOf(`tower ${id}`)('amenities').pick(amenities[actualUse] ?? ['']);

/** Praises a building for what it has. */
export function praiseOf(garden: Garden) {
  // The first tower stands for the whole garden.
  const [tower] = garden.towers;
  const [station] = stationsNear(garden);
  const { parkAmounts } = gardenFacts(garden);
  const { liftZone, liftAmount } = equipmentOf(tower);
  // A sentence whose condition fails leaves `false` or an empty text, and the filter below drops
  // it. `station` is read only once `isAtMetro` holds, as a garden may have none nearby. Minutes
  // are rounded up: an `away` of 350 gives 5.
  const praises = [
    isAtMetro(garden) && `紧邻地铁${station.name}站，步行${Math.ceil(station.away / 80)}分钟可达。`,
    liftZone === 'Y' && `${tower.name}有${liftAmount}部电梯，高低区分开运行，早高峰不用久等。`,
    amenitiesOf(tower) && `楼内有${amenitiesOf(tower)}，员工不用出楼。`,
    parkAmounts > 300 && `停车场有${parkAmounts}个车位，访客停车也方便。`,
  ];
  // If nothing is worth praising, the result is an empty text.
  return praises.filter(Boolean).join('');
}
