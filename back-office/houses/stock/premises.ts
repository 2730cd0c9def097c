/*
 * Puts together everything about a house that doesn't depend on which side of the market offers
 * it. `premisesOf` first draws the particulars, because their shop or factory model decides which
 * filter details the house gets, and then merges these with place, traits, owner and room pattern.
 * Each group of details starts from `noDetails` and overrides what applies, so every house has the
 * same fields whatever its use.
 */
import { equipmentOf } from '../../gardens/facts.ts';
import { isAtMetro } from '../../geography/gardens.ts';
import { diceOf, type FieldDice } from '../../invention/dice.ts';
import { type Labelled, valuesOf } from '../labels.ts';
import type { Listing } from './house.ts';
import type { Place } from './measures.ts';
import { particularsOf } from './particulars.ts';
import { ownerOf } from './roles.ts';
import type { HouseTower } from './sites.ts';
import { houseTraits, shopTraits } from './traits.ts';

/** Offices and open spaces: as many as fit, and at least one room. */
function patternOf(dice: FieldDice, area: number): Record<'officePattern' | 'openPattern', number | null> {
  // One office per 40 ㎡, capped at four plus one per 400 ㎡. So 100 ㎡ allow 2, and 1000 ㎡ allow 6
  // rather than 25.
  const most = Math.min(Math.floor(area / 40), 4 + Math.floor(area / 400));
  // At least half of what fits, so 3 to 6 for 1000 ㎡. Zero is possible only below 40 ㎡.
  const officePattern = dice('officePattern').between(Math.ceil(most / 2), most);
  const openPattern = area < 200 ? dice('openPattern').between(0, 1) : dice('openPattern').between(1, 2);
  // With neither office nor open space, one open space is put in.
  return { officePattern, openPattern: officePattern || openPattern ? openPattern : 1 };
}

/** Trades that suit the shop: mostly one, for some shops more. */
function industriesOf(dice: FieldDice, floor: number): readonly string[] {
  // Cars can't get upstairs, so the main trade is CAR_SERVICE only on the ground floor.
  const trades = valuesOf.shopIndustryTypeEnum.filter((trade) => floor === 1 || trade !== 'CAR_SERVICE');
  const first = dice('shopIndustryTypeEnum').pick(trades);
  const more = valuesOf.shopIndustryTypeEnum.slice(0, dice('industries').pick([0, 0, 3]));
  // The set drops the main trade if it turns up again among the others, and keeps it in first
  // place.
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

/** What filters read of the details of a shop. */
function shopDetails(dice: FieldDice, { name }: HouseTower, { lowestFloor, coveredArea }: Place): Details {
  // Only the two lowest floors of a tower named in `shopKinds` count as being on the street.
  const isOnStreet = lowestFloor < 3 && name in shopKinds;
  // Drawn once and kept, because water depends on `flame` below.
  const traits = shopTraits(dice);
  // The order of the spreads matters: traits replace the blanks, and the two water fields then
  // replace the drawn ones.
  return {
    ...noDetails,
    ...traits,
    // Nobody can cook without them.
    upWater: traits.upWater || traits.flame,
    downWater: traits.downWater || traits.flame,
    outArea: lowestFloor === 1 && isOnStreet && dice('outArea').chance(0.5),
    shopTypeEnum: isOnStreet ? dice('shopTypeEnum').pick(valuesOf.shopTypeEnum) : 'INNER_SHOP',
    shopDetailTypeEnum: shopKinds[name] ?? (coveredArea < STALL ? 'MARKET_STALL' : 'MALL_SHOP'),
    shopIndustryTypeEnum: industriesOf(dice, lowestFloor),
  };
}

/**
 * The use is drawn for the house, but the type comes from the tower's dice, as it describes the
 * building.
 */
const factoryDetails = (dice: FieldDice, { id }: HouseTower): Details => ({
  ...noDetails,
  factoryUseTypeEnum: dice('factoryUseTypeEnum').pick(valuesOf.factoryUseTypeEnum),
  // None of the towers has a single storey.
  factoryTypeEnum: diceOf(`tower ${id}`)('factory').pick(['STANDARD', 'STEEL', 'RESEARCH']),
});

type Words<Field extends Labelled> = (typeof valuesOf)[Field][number] | '';
/**
 * Takes its keys from `shopTraits`, so a trait added there must also get a value in `noDetails`.
 */
type Details = Record<keyof ReturnType<typeof shopTraits> | 'outArea', boolean> & {
  [Field in 'shopTypeEnum' | 'shopDetailTypeEnum' | 'factoryUseTypeEnum' | 'factoryTypeEnum']: Words<Field>;
} & { shopIndustryTypeEnum: readonly string[] };

/**
 * Houses without details share this very object and its empty list, so neither may be changed in
 * place.
 */
const noDetails: Details = {
  flame: false,
  upWater: false,
  downWater: false,
  naturalGas: false,
  outArea: false,
  high380V: false,
  transferShop: false,
  shopTypeEnum: '',
  shopDetailTypeEnum: '',
  shopIndustryTypeEnum: [],
  factoryUseTypeEnum: '',
  factoryTypeEnum: '',
};

/** What both listings of a house tell alike. */
export function premisesOf(dice: FieldDice, { lease, garden, tower, twinId }: Listing, place: Place) {
  const use = tower.actualUse;
  const any = <Field extends Labelled>(field: Field) => dice(field).pick(valuesOf[field]);
  const traits = houseTraits(dice);
  const particulars = particularsOf(dice, garden, tower, place);
  // Asks for the models and not for the use, so a shop or factory whose particulars are bare has
  // blank details.
  const details = particulars.roomShopModel
    ? shopDetails(dice, tower, place)
    : particulars.roomFactoryModel
      ? factoryDetails(dice, tower)
      : noDetails;
  // `elevator` and `division` must follow the spread of `traits`, which they narrow. `twinId` has
  // to be set beforehand, since it rules out a subletting owner for both listings. DOUBLE needs
  // exactly two adjoining floors, such as 3 and 4.
  return {
    garden,
    tower,
    ...place,
    ...traits,
    // Brokers say 电梯口.
    elevator: traits.elevator && equipmentOf(tower).liftAmount > 0,
    division: traits.division && (use !== 'FACTORY' || !!particulars.roomFactoryModel),
    ...details,
    ...ownerOf(dice, lease, garden, !!twinId),
    propertyRightStatusEnum: any('propertyRightStatusEnum'),
    metro: isAtMetro(garden),
    actualUseEnum: use,
    roomDecorationEnum: any('roomDecorationEnum'),
    roomDirectionEnum: any('roomDirectionEnum'),
    roomStructureEnum:
      place.highestFloor === place.lowestFloor + 1 && dice('roomStructureEnum').chance(0.5)
        ? 'DOUBLE'
        : 'FLAT_BED',
    ...patternOf(dice, place.coveredArea),
    particulars,
  };
}
