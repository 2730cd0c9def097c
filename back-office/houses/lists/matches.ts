/*
 * Decides whether a house belongs in a list, by the query and the person who asks. A table holds
 * one rule for each field of the query, and matcher turns it into a single function. A rule gets
 * the house and the wanted value and, where it needs them, the whole query and the person. Fields
 * that are compared in the same way get their rules from small builders, and the others are
 * written out.
 */
import type { EntrustState } from '../../../app/domain/filters/optionLists.ts';
import type { HouseQuery } from '../../../app/domain/houses/houseQueries.ts';
import { DAY } from '../../calendar.ts';
import { entryIn } from '../../tables/entries.ts';
import { isPartOf, matcher, type Rule, type Rules } from '../../tables/matching.ts';
import { outlets } from '../shared-offices/outlets.ts';
import { companyWith } from '../stock/companies.ts';
import type { House } from '../stock/house.ts';
import { isNewlyBroughtIn } from '../stock/protection.ts';
import { holdsRole } from '../stock/roles.ts';
import { expandRules, siteRules } from './siteRules.ts';

/** Lists of offices also show homes that may be used as offices. */
const usesUnder = (use: string) => (use === 'BUILDING' ? ['BUILDING', 'LIVINGBUILDING'] : [use]);

/**
 * protectRoom and noProtectRoom both ask this, so they can't disagree on what is protected.
 */
const isProtected = (house: House) => house.roomPropertyEnum === 'PERSONAL' && isNewlyBroughtIn(house);

/**
 * The Record type demands an entry for each state. A house can fit several: with an entrust
 * operator and no committee operator it is both HAVE_ENTRUST and NOT_COMMITTEE.
 */
const entrustStates: Record<EntrustState, (house: House) => boolean> = {
  HAVE_ENTRUST: (house) => !!house.entrustOperatorId,
  EXCLUSIVE_ENTRUST: (house) => house.exclusiveEntrust,
  HAVE_COMMITTEE: (house) => !!house.committeeOperatorId,
  NOT_COMMITTEE: (house) => !house.committeeOperatorId,
  EXCLUSIVE_COMMITTEE: (house) => house.exclusiveCommittee,
};

/** Asked prices below this are in 万元. */
const IN_YUAN = 1000;

/** The price to compare with a bound. Rents are kept in 元; most lists ask in 万元, the older ones in 元. */
const totalFor = (bound: string, { leaseTypeEnum, price }: House) =>
  leaseTypeEnum === 'RENT' && Number(bound) < IN_YUAN ? price / 10_000 : price;

/**
 * Gives each field its own rule from one builder. The cast restores the field names that
 * Object.fromEntries loses.
 */
const each = <Field extends keyof House>(fields: readonly Field[], rule: (field: Field) => Rule<House>) =>
  Object.fromEntries(fields.map((field) => [field, rule(field)])) as Record<Field, Rule<House>>;

/**
 * flat makes a list of a single value and keeps a list as it is, so one rule serves both kinds of
 * field. One shared value is enough: a house facing EAST and SOUTH matches a query for EAST alone.
 */
const oneOf =
  (field: keyof House): Rule<House> =>
  (house, values) =>
    [house[field]].flat().some((value) => values.includes(value as string));

/**
 * Compared with ===, so these need real booleans by the time the rule runs. Asking for false finds
 * houses whose flag is false and doesn't lift the filter.
 */
const flags = [
  'primaryAgent',
  'hasVideo',
  'hasPlaneImg',
  'hasGardenVideo',
  'record',
  'water',
  'directRent',
  'metro',
  'elevator',
  'transferShop',
  'flame',
  'upWater',
  'downWater',
  'naturalGas',
  'outArea',
  'high380V',
  'evidence',
  'division',
] as const;

/**
 * Both sides are compared as texts, so an officePattern of 4 matches both 4 and '4'.
 */
const plainFields = [
  'leaseTypeEnum',
  'roomPropertyEnum',
  'propertyRightStatusEnum',
  'shopTypeEnum',
  'factoryUseTypeEnum',
  'roomRentWayEnum',
  'roomDecorationEnum',
  'roomSurveyStatusEnum',
  'roomProcessStatusEnum',
  'officePattern',
  'openPattern',
] as const;

/**
 * Later entries replace earlier ones of the same name, so a rule written out below would win over
 * one from siteRules, expandRules or the builders.
 */
const rules: Rules<House, HouseQuery> = {
  ...siteRules,
  ...expandRules,
  ...each(flags, (field) => (house, wanted) => house[field] === wanted),
  ...each(plainFields, (field) => (house, wanted) => String(house[field]) === String(wanted)),
  ...each(
    ['roomNo', 'roomNumber', 'companyName'],
    (field) => (house, text) => isPartOf(String(house[field]), text),
  ),
  roomPropertyRightTypeEnums: oneOf('roomPropertyRightTypeEnum'),
  roomRentWayEnums: oneOf('roomRentWayEnum'),
  roomDirectionEnums: oneOf('roomDirectionEnum'),
  roomDecorationEnums: oneOf('roomDecorationEnum'),
  shopDetailTypeEnums: oneOf('shopDetailTypeEnum'),
  shopIndustryTypeEnum: oneOf('shopIndustryTypeEnum'),
  factoryTypeEnums: oneOf('factoryTypeEnum'),

  // ALL_ROOM wins over whatever stands beside it. Even together with INVALID_DATA it leaves
  // invalid houses out.
  roomStatusEnums: ({ roomStatusEnum }, states) =>
    states.includes('ALL_ROOM') ? roomStatusEnum !== 'INVALID_DATA' : states.includes(roomStatusEnum),
  // The map sends its tab's use beside the list of uses. It counts only if it is LIVINGBUILDING (商住).
  actualUseEnumList: ({ actualUseEnum }, uses, query) =>
    query.actualUseEnum === 'LIVINGBUILDING'
      ? actualUseEnum === 'LIVINGBUILDING'
      : uses.includes(actualUseEnum),
  // Where a list of uses is sent, the rule above decides and this one lets the house pass.
  // Otherwise BUILDING also finds LIVINGBUILDING, but not the other way round.
  actualUseEnum: (house, use, query) =>
    !!query.actualUseEnumList || usesUnder(use).includes(house.actualUseEnum),
  // Looks at the same use, but doesn't give way to a list of uses.
  landTypeEnum: (house, use) => usesUnder(use).includes(house.actualUseEnum),
  buildingIds: ({ tower }, ids) => ids.includes(tower.id),
  buildingId: ({ tower }, id) => tower.id === id,
  // The house holds only the company's name, so the id is turned into a name first.
  companyId: ({ companyName }, id) => companyName === companyWith(id),
  /** Houses in the buildings of these outlets. */
  websiteIds: ({ garden }, ids) =>
    outlets.some((outlet) => outlet.garden === garden && ids.includes(outlet.websiteId)),
  // The two bounds look at opposite ends, so a house needs to reach into the range and not lie
  // within it. One on floors 2 to 5 passes minFloor 4, as 5 >= 4, and maxFloor 3, as 2 <= 3.
  minFloor: ({ highestFloor }, floor) => highestFloor >= Number(floor),
  maxFloor: ({ lowestFloor }, floor) => lowestFloor <= Number(floor),
  // A rent of 6000 passes a bound of 0.5 as 0.6 in 万元, and a bound of 5000 as 6000 in 元. Each
  // bound chooses its unit by itself.
  minPrice: (house, least) => totalFor(least, house) >= Number(least),
  maxPrice: (house, most) => totalFor(most, house) <= Number(most),
  // Takes the price in the unit it is kept in, without the conversion that minPrice makes for
  // rents.
  minTotalPrice: ({ price }, least) => price >= Number(least),
  maxTotalPrice: ({ price }, most) => price <= Number(most),
  minUnitPrice: ({ unitPrice }, least) => unitPrice >= Number(least),
  maxUnitPrice: ({ unitPrice }, most) => unitPrice <= Number(most),
  minCoveredArea: ({ coveredArea }, least) => coveredArea >= Number(least),
  maxCoveredArea: ({ coveredArea }, most) => coveredArea <= Number(most),

  // Flags come in two kinds. Rules with !wanted let each house pass when the flag is false, while
  // rules that end in === wanted then ask for the opposite.
  newRoom: ({ expandTime }, wanted) => !wanted || Date.now() - expandTime < DAY,
  noPrimaryAgent: ({ primaryAgent }, wanted) => !wanted || !primaryAgent,
  protectRoom: (house, wanted) => isProtected(house) === wanted,
  noProtectRoom: (house, wanted) => !wanted || !isProtected(house),
  havingImg: ({ imgUrl }, wanted) => !!imgUrl === wanted,
  // The opposite of havingImg, so false here asks for houses with a picture.
  noImg: ({ imgUrl }, wanted) => !imgUrl === wanted,
  havingKey: ({ keyTypeEnum }, wanted) => !!keyTypeEnum === wanted,
  highQualityRoom: ({ goodRoom }, wanted) => goodRoom === wanted,
  doubleStructure: ({ roomStructureEnum }, wanted) => (roomStructureEnum === 'DOUBLE') === wanted,
  roomNote: ({ noteAuthorIds }, wanted) => !!noteAuthorIds.length === wanted,
  noNote: ({ noteAuthorIds }, wanted) => !wanted || !noteAuthorIds.length,
  meNote: ({ noteAuthorIds }, wanted, _query, { id }) => noteAuthorIds.includes(id) === wanted,
  havingEntrust: ({ entrustOperatorId }, wanted) => !!entrustOperatorId === wanted,
  HAVE_ENTRUST: ({ entrustOperatorId }, wanted) => !wanted || !!entrustOperatorId,
  /** Whether its rooms can be laid out anew. */
  customPattern: ({ division }, wanted) => division === wanted,
  // A state that the table doesn't know finds no house, since the missing function gives undefined
  // and ?? makes it false.
  entrustQueryEnum: (house, state) => entryIn(entrustStates, state)?.(house) ?? false,
  // True finds houses with any lease state but NO_LEASE, and false finds only NO_LEASE.
  leaseAll: ({ hasLease }, wanted) => (hasLease !== 'NO_LEASE') === wanted,
  leaseEnum: ({ hasLease }, state) => hasLease === state,

  roomRolesEnums: (house, names, _query, { id }) => holdsRole(house, id, names),
  nonRole: (house, wanted, _query, { id }) => !wanted || !holdsRole(house, id),
  // Only YES narrows the list to the asker's favourites. Other values let each house pass.
  isRoomCollecte: ({ collectorIds }, wanted, _query, { id }) => wanted !== 'YES' || collectorIds.includes(id),
  keyword: ({ garden, roomNo, companyName }, text) =>
    [garden.gardenName, roomNo, companyName].some((name) => isPartOf(name, text)),
};

/** The fields of a query. Over the network flags and numbers arrive as texts. */
export type Wanted = { [Field in keyof HouseQuery]?: unknown };

/** Lists, counts and the map all ask this function, so that they agree. */
export const matches = matcher(rules);
