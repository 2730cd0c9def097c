import type { ActualUse } from '../houses/houses.ts';
import { priceOf, stationsIn, unitPriceOf } from './arithmetic.ts';
import type { HouseForm, Whole } from './houseForm.ts';
import type { OfOneUse } from './houseParts.ts';
import { newHouse } from './newHouse.ts';

type Part = Partial<HouseForm>;

const ofOneUse: Whole<OfOneUse> = {
  water: undefined,
  elevator: undefined,
  officePattern: undefined,
  openPattern: undefined,
  usageRate: undefined,
  shopTypeEnum: undefined,
  shopDetailTypeEnum: undefined,
  shopDetailTypeEnumDesc: undefined,
  shopIndustryTypeEnum: [],
  shopIndustryTypeEnumDesc: undefined,
  shopFeaturesTypeEnum: [],
  transferShop: undefined,
  smokePipe: undefined,
  sewagePipe: undefined,
  managementStatusEnum: undefined,
  entranceFees: undefined,
  shopDeep: undefined,
  facadeWidth: undefined,
  factoryUseTypeEnum: undefined,
  factoryTypeEnum: undefined,
  factoryTypeEnumDesc: undefined,
  floorStructureEnum: undefined,
  floorStructureEnumDesc: undefined,
  factoryArea: undefined,
  division: undefined,
  fireControl: undefined,
  officeArea: undefined,
  dormitoryArea: undefined,
  openSpaceArea: undefined,
  newOldDegreeEnum: undefined,
  newOldDegreeEnumDesc: undefined,
  factoryElevator: undefined,
  supplyVoltage: undefined,
};

const resetFor = (actualUseEnum: ActualUse | null): Part => ({
  ...ofOneUse,
  actualUseEnum,
  roomStructureEnum: actualUseEnum && actualUseEnum !== 'FACTORY' ? 'FLAT_BED' : undefined,
});

/** The text in place of a room number when a whole tower or floor is let. */
const wholeNumbers = { BUILDING: '整栋', FLOOR: '整层', ROOM: '' };
export const isWhole = ({ roomNumber }: Pick<HouseForm, 'roomNumber'>) =>
  ['整栋', '整层'].includes(roomNumber ?? '');

const noRoom = (form: HouseForm): Part => (isWhole(form) ? {} : { roomNumber: '' });
const noFloors = { floors: [], floorName: '' };
const noTower = { buildingId: '', buildingName: '', ...noFloors, ...resetFor(null) };
const noOutlet = { brandId: null, brandName: null, websiteId: null, websiteName: null };

const stations = ({ coveredArea, usageRate }: HouseForm): Part => ({
  ...stationsIn(coveredArea, usageRate),
  isCountStation: true,
});
const typedStations = (): Part => ({ isCountStation: false });

/** What else changes in the form when this field has changed. */
const effects: { [Field in keyof HouseForm]?: (form: HouseForm, before: HouseForm) => Part } = {
  leaseTypeEnum: ({ cityId, cityCode, cityName, expandId, expandOrgId, expandPositionLinkId, ...form }) => ({
    ...Object.fromEntries(Object.keys(form).map((field) => [field, undefined])),
    ...newHouse(form.leaseTypeEnum),
  }),
  roomStatusEnum: ({ leaseTypeEnum, roomStatusEnum, operationType }) =>
    roomStatusEnum === leaseTypeEnum
      ? { invalidRoomEdit: true, ...(Number(operationType) === 2 && { operationType: 1 }) }
      : { invalidRoomEdit: false },
  roomRentWayEnum: ({ roomRentWayEnum }) => ({
    ...noTower,
    roomNumber: wholeNumbers[roomRentWayEnum ?? 'ROOM'],
  }),
  roomPropertyRightTypeEnum: ({ roomPropertyRightTypeEnum: type }) => ({
    ...noOutlet,
    developerId: '',
    developerName: '',
    // The key stays: whoever owns the house, it still opens the same door.
    ...(type !== 'RENTAL' && { rentalCompanyId: '', rentalCompanyName: '' }),
    ...(type !== 'COMPANY' && { companyName: '' }),
  }),
  rentalCompanyId: () => noOutlet,
  keyTypeEnum: ({ keyTypeEnum }) => (keyTypeEnum ? {} : { keyRemark: '' }),

  cityId: (form) => ({ gardenId: '', gardenName: '', ...noTower, ...noRoom(form) }),
  // A number that he has typed before he chose its place stays.
  gardenId: (form, before) => ({ ...noTower, ...(before.gardenId && noRoom(form)) }),
  buildingId: (form, before) => ({ ...noFloors, ...(before.buildingId && noRoom(form)) }),
  floors: (form, before) => (before.floors.length ? noRoom(form) : {}),
  actualUseEnum: ({ actualUseEnum }) => resetFor(actualUseEnum),

  coveredArea: (form) => ({ ...stations(form), ...unitPriceOf(form) }),
  usageRate: stations,
  minStation: typedStations,
  maxStation: typedStations,
  price: unitPriceOf,
  unitPrice: priceOf,
};

/**
 * Choosing the status always counts as a change, even if it stays the same: the broker confirms that the
 * house is on the market.
 */
export const alwaysCount: readonly (keyof HouseForm)[] = ['roomStatusEnum'];

/** Adds everything that follows from the broker's changes. */
export function withEffects(form: HouseForm, changed: Part, before: HouseForm) {
  const fields = Object.keys(changed) as (keyof HouseForm)[];
  return fields
    .filter((field) => alwaysCount.includes(field) || form[field] !== before[field])
    .reduce((now, field) => ({ ...now, ...effects[field]?.(now, before) }), form);
}

/** The server knows more uses of towers and floors than the form. All others count as offices. */
export const actualUseOf = (told: string | null | undefined): ActualUse =>
  told === 'LIVINGBUILDING' || told === 'SHOP' || told === 'FACTORY' ? told : 'BUILDING';
