/*
 * Builds the parts of a house's record that go beyond what lists show: city, garden facts, costs,
 * owner, shop and factory. `entryModels` joins them for both details and forms, and the other
 * helpers each supply one part from the house, its `particulars` or the office. A single table of
 * shop features serves both directions, from ids to fields of the house and back.
 */
import type { RoomRecord } from '../../../app/domain/houses/roomRecord.ts';
import { factsForHouse } from '../../gardens/garden.ts';
import { cities } from '../../geography/cities.ts';
import type { Office } from '../../office.ts';
import { entryIn } from '../../tables/entries.ts';
import { described, labels } from '../labels.ts';
import { outlets } from '../shared-offices/outlets.ts';
import { developers } from '../stock/companies.ts';
import type { House } from '../stock/house.ts';

/** Features of a shop, with the field of the house by which lists filter. */
const features = {
  FLAME: 'flame',
  UP_WATER: 'upWater',
  DOWN_WATER: 'downWater',
  NATURAL_GAS: 'naturalGas',
  OUT_AREA: 'outArea',
  HIGH_380V: 'high380V',
} as const satisfies Record<string, keyof House>;

/**
 * Ids become one boolean for each feature, so features left out are explicitly false: `['FLAME']`
 * gives `flame: true` and the other five false. Ids outside the table are ignored.
 */
export const featureMarks = (ids: readonly string[]) =>
  Object.fromEntries(Object.entries(features).map(([id, mark]) => [mark, ids.includes(id)])) as Record<
    (typeof features)[keyof typeof features],
    boolean
  >;

/**
 * Ids without a label drop out, so the words may be fewer than the ids and can't be paired with
 * them by position.
 */
const named = <Id extends string>(words: Record<Id, string>, ids: readonly string[]) =>
  ids.map((id) => entryIn(words, id)).filter((word) => word !== undefined);

function shopModel({ particulars, shopTypeEnum, shopDetailTypeEnum, shopIndustryTypeEnum, ...house }: House) {
  if (!particulars.roomShopModel) return null;
  // The reverse of `featureMarks`: a house with `flame` and `outArea` set yields `['FLAME',
  // 'OUT_AREA']`, in the order of the table.
  const offered = Object.entries(features).filter(([, mark]) => house[mark]);
  const shopFeaturesTypeEnum = offered.map(([id]) => id);
  return {
    ...described({ ...particulars.roomShopModel, shopTypeEnum, shopDetailTypeEnum }),
    transferShop: house.transferShop,
    shopIndustryTypeEnum,
    shopIndustryTypeEnumDesc: named(labels.shopIndustryTypeEnum, shopIndustryTypeEnum),
    shopFeaturesTypeEnum,
    shopFeaturesTypeEnumDesc: named(labels.shopFeaturesTypeEnum, shopFeaturesTypeEnum),
  };
}

/**
 * Without a factory model the empty value itself is passed on, and nothing is described.
 */
const factoryModel = ({ particulars, factoryUseTypeEnum, factoryTypeEnum, division }: House) =>
  particulars.roomFactoryModel &&
  described({ ...particulars.roomFactoryModel, factoryUseTypeEnum, factoryTypeEnum, division });

/**
 * The house keeps only the name of its company. Details also want the company's ids, which depend on what
 * kind of owner it is.
 */
function ownerModel({ houses }: Office, house: House): Partial<RoomRecord> {
  const { roomPropertyRightTypeEnum: type, companyName, particulars } = house;
  // Companies are matched by their exact name. An unknown one gives undefined, so the ids are
  // simply absent.
  const isIn = <Named>(list: Named[], name: keyof Named) => list.find((one) => one[name] === companyName);
  if (type === 'DEVELOPER') return { developerName: companyName, developerId: isIn(developers, 'name')?.id };
  if (type === 'RENTAL') return { rentCompany: isIn(houses.rentalCompanies, 'rentalCompanyName') };
  if (type !== 'SHAEWDOFFICE') return {};
  const { websiteId: known } = particulars;
  // A recorded `websiteId` decides alone. Without one, the first outlet in the house's garden is
  // taken, and if there is none the four fields stay undefined.
  const outlet = outlets.find((one) => (known ? one.websiteId === known : one.garden === house.garden));
  const { brandId, brandName, websiteId, websiteName } = outlet ?? {};
  const rentCompany = isIn(houses.rentalCompanies, 'rentalCompanyName');
  return { rentCompany, brandId, brandName, websiteId, websiteName };
}

/** As texts for brokers. Forms get the bare numbers. */
function costs({ propertyFee, includeAirConditioningFee, mortgageArrears }: Partial<RoomRecord>) {
  // A fee of 5 with air conditioning reads `5元/㎡·月（含空调）`, and arrears of 1500000 read `150万元`. An
  // empty or zero value passes through without a unit.
  return {
    propertyFee: propertyFee && `${propertyFee}元/㎡·月${includeAirConditioningFee ? '（含空调）' : ''}`,
    mortgageArrears: mortgageArrears && `${Number(mortgageArrears) / 10_000}万元`,
  };
}

/**
 * The order of the spreads matters, as later ones win: the texts of `costs` must follow
 * `particulars` to replace the bare numbers, and the shop and factory models replace the raw ones.
 * For a form the costs are skipped, so its fields receive numbers they can edit.
 */
export function entryModels(office: Office, house: House, isForForm: boolean): Partial<RoomRecord> {
  const { particulars, price, unitPrice, garden } = house;
  const expander = office.account.persons.find(({ id }) => id === house.expandId);
  return {
    cityId: cities.find(({ code }) => code === garden.cityCode)?.id,
    cityName: garden.cityName,
    roomRentTypeEnum: 'NORMAL',
    companyName: house.roomPropertyRightTypeEnum === 'COMPANY' ? house.companyName : '',
    expandOrgId: expander?.orgId,
    expandPositionLinkId: expander?.positionLinkId,
    ...factsForHouse(garden, house.tower),
    ...described(particulars),
    ...(!isForForm && costs(particulars)),
    ...ownerModel(office, house),
    roomRentInfoModel: { ...described(particulars.roomRentInfoModel ?? {}), price, unitPrice },
    roomShopModel: shopModel(house),
    roomFactoryModel: factoryModel(house),
  };
}
