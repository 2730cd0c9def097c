import { equipmentOf } from '../../gardens/facts.ts';
import { isAtMetro } from '../../geography/gardens.ts';
import type { FieldDice } from '../../invention/dice.ts';
import { type Labelled, valuesOf } from '../labels.ts';
import type { Listing } from './house.ts';
import type { Place } from './measures.ts';
import { particularsOf } from './particulars.ts';
import { ownerOf } from './roles.ts';
import type { HouseTower } from './sites.ts';
import { houseTraits } from './traits.ts';

/** Offices and open spaces: as many as fit, and at least one room. */
function patternOf(dice: FieldDice, area: number): Record<'officePattern' | 'openPattern', number | null> {
  const most = Math.min(Math.floor(area / 40), 4 + Math.floor(area / 400));
  const officePattern = dice('officePattern').between(Math.ceil(most / 2), most);
  const openPattern = area < 200 ? dice('openPattern').between(0, 1) : dice('openPattern').between(1, 2);
  return { officePattern, openPattern: officePattern || openPattern ? openPattern : 1 };
}

/** Trades that suit the shop: mostly one, for some shops more. */
function industriesOf(dice: FieldDice, floor: number): readonly string[] {
  const trades = valuesOf.shopIndustryTypeEnum.filter((trade) => floor === 1 || trade !== 'CAR_SERVICE');
  const first = dice('shopIndustryTypeEnum').pick(trades);
  const more = valuesOf.shopIndustryTypeEnum.slice(0, dice('industries').pick([0, 0, 3]));
  return [...new Set<string>([first, ...more])];
}

/** ㎡ up to which a shop in a mall is a stall. */
const STALL = 20;

/** Kinds of shops, by the names of their towers. Those in a mall are behind its doors. */
const shopKinds: Record<string, 'STREET_SHOP' | 'COMMUNITY_SHOP' | 'OFFICE_SHOP'> = {
  临街商铺: 'COMMUNITY_SHOP',
  商业街: 'STREET_SHOP',
  裙楼: 'OFFICE_SHOP',
};

function kindsOf(dice: FieldDice, { name, actualUse }: HouseTower, { lowestFloor, coveredArea }: Place) {
  const any = <Field extends Labelled>(field: Field) => dice(field).pick(valuesOf[field]);
  const [isShop, isFactory] = [actualUse === 'SHOP', actualUse === 'FACTORY'];
  const isOnStreet = lowestFloor < 3 && name in shopKinds;
  return {
    shopTypeEnum: isShop ? (isOnStreet ? any('shopTypeEnum') : 'INNER_SHOP') : '',
    shopDetailTypeEnum: isShop
      ? (shopKinds[name] ?? (coveredArea < STALL ? 'MARKET_STALL' : 'MALL_SHOP'))
      : '',
    shopIndustryTypeEnum: isShop ? industriesOf(dice, lowestFloor) : [],
    outArea: lowestFloor === 1 && isOnStreet && dice('outArea').chance(0.5),
    factoryUseTypeEnum: isFactory ? any('factoryUseTypeEnum') : '',
    // None of the towers has a single storey.
    factoryTypeEnum: isFactory
      ? dice('factoryTypeEnum').pick(['STANDARD', 'STEEL', 'RESEARCH'] as const)
      : '',
  } as const;
}

/** What filters read of the details of shops and factories. */
const noUseDetails = {
  flame: false,
  upWater: false,
  downWater: false,
  naturalGas: false,
  outArea: false,
  high380V: false,
  transferShop: false,
  division: false,
  shopTypeEnum: '',
  shopDetailTypeEnum: '',
  shopIndustryTypeEnum: [],
  factoryUseTypeEnum: '',
  factoryTypeEnum: '',
} as const;

/** What both listings of a house tell alike. */
export function premisesOf(dice: FieldDice, { lease, garden, tower, twinId }: Listing, place: Place) {
  const use = tower.actualUse;
  const any = <Field extends Labelled>(field: Field) => dice(field).pick(valuesOf[field]);
  const traits = houseTraits(dice);
  const particulars = particularsOf(dice, garden, tower, place);
  const hasNoUseDetails =
    (use === 'SHOP' && !particulars.roomShopModel) || (use === 'FACTORY' && !particulars.roomFactoryModel);
  return {
    garden,
    tower,
    ...place,
    ...traits,
    // Brokers say 电梯口.
    elevator: traits.elevator && equipmentOf(tower).liftAmount > 0,
    ...ownerOf(dice, lease, garden, !!twinId),
    propertyRightStatusEnum: any('propertyRightStatusEnum'),
    metro: isAtMetro(garden),
    actualUseEnum: use,
    roomDecorationEnum: any('roomDecorationEnum'),
    roomDirectionEnum: any('roomDirectionEnum'),
    roomStructureEnum: dice('roomStructureEnum').chance(0.2) ? 'DOUBLE' : 'FLAT_BED',
    ...patternOf(dice, place.coveredArea),
    ...kindsOf(dice, tower, place),
    ...(hasNoUseDetails && noUseDetails),
    particulars,
  };
}
