/*
 * Turns the facts of gardens and towers into the records that pages show. The building's profile,
 * its business details, the tower's record and the house's share of them draw on the same
 * functions in `facts.ts`, so they agree with each other. Gardens for which `hasOnlyName` holds
 * are turned away early in each of them and get an empty or very short record, so callers must
 * expect missing fields.
 */
import type {
  BuildingRecord,
  GardenBusinessInfo,
  GardenImageItem,
  GardenProfile,
} from '../../app/domain/houses/buildings/gardenRecords.ts';
import type { RoomRecord } from '../../app/domain/houses/roomRecord.ts';
import type { Garden, Tower } from '../geography/gardens.ts';
import { diceOf } from '../invention/dice.ts';
import { picture } from '../pictures/address.ts';
import { airConditionerIn, amenitiesOf, equipmentOf, gardenFacts, measuresOf, praiseOf } from './facts.ts';

const streets = ['听潮路', '栖云大道', '启澜一路', '砚山街'];

/** Of some buildings only the name is known. None has a house at the head of a list, as everybody opens those. */
const hasOnlyName = ({ gardenId }: Garden) => Number(gardenId) % 11 === 10;

export function profileOf(garden: Garden): GardenProfile {
  if (hasOnlyName(garden)) return {};
  // The same seed as in `gardenFacts`, so the labels here must differ from the ones used there.
  const dice = diceOf(`garden ${garden.gardenId}`);
  const { developer, manager, propertyFee, parkAmounts } = gardenFacts(garden);
  // A garden that is still opening is completed next year, counted from today; for others the dice
  // choose a year. The parking fee stays empty where there are no parking spaces.
  return {
    gardenIntroduce: praiseOf(garden),
    gardenLocation: `${garden.regionName}${garden.businessAreaName}${dice('street').pick(streets)}${dice('number').between(1, 299)}号`,
    gardenCompletionDate: `${garden.opening ? new Date().getFullYear() + 1 : dice('year').between(1998, 2023)}年`,
    developersName: developer,
    propertyCompany: manager,
    propertyFee: `${propertyFee}元/㎡·月`,
    parkAmounts,
    parkFeeDesc: parkAmounts ? dice('parking fee').pick(['', '月卡800元，临停10元/小时']) : '',
  };
}

export function businessInfoOf(garden: Garden, tower: Tower): GardenBusinessInfo {
  // These fields are known for every garden, so they are the whole answer where only the name is
  // known.
  const place = {
    gardenId: garden.gardenId,
    gardenName: garden.gardenName,
    gardenLatitude: garden.latitude,
    gardenLongitude: garden.longitude,
    buildingId: tower.id,
    floorAmounts: tower.floorAmounts,
  };
  if (hasOnlyName(garden)) return place;
  // Taken from the profile and not thrown again, so that parking and manager are the same in both
  // places.
  const { parkAmounts, parkFeeDesc, propertyCompany } = profileOf(garden);
  return {
    ...place,
    ...equipmentOf(tower),
    airconditionerTypeDtoEnum: airConditionerIn(tower),
    parkAmounts,
    parkFeeDesc,
    propertyCompany,
  };
}

/** What a house tells of its building. */
export function factsForHouse(garden: Garden, tower: Tower): Partial<RoomRecord> {
  if (hasOnlyName(garden)) return {};
  const { airconditionerOvertimeFeeRates, liftAmount } = equipmentOf(tower);
  // A tower without lifts gives an empty text, not `0`. The address names the garden's first
  // tower, even for a house in another one.
  return {
    propertyFeeForBuilding: profileOf(garden).propertyFee,
    extraAircondition: airconditionerOvertimeFeeRates,
    elevatorNum: liftAmount ? String(liftAmount) : '',
    propertyCompanyTel: gardenFacts(garden).managerPhone,
    propertyCompanyAddress: `${garden.towers[0].name}1层物业服务中心`,
  };
}

const uses: Record<Tower['actualUse'], string> = {
  BUILDING: '写字楼',
  LIVINGBUILDING: '商住',
  SHOP: '商铺',
  FACTORY: '厂房',
  STOREHOUSE: '仓库',
};

/**
 * Two of three ids in a row have plans: 10 and 11 do, 12 does not.
 */
export const hasPlans = ({ id }: Tower) => Number(id) % 3 > 0;

export function towerRecord(garden: Garden, tower: Tower): BuildingRecord {
  // Even here `hasPlaneImg` is told, because it depends on the tower's id alone.
  if (hasOnlyName(garden)) return { floorAmounts: tower.floorAmounts, hasPlaneImg: hasPlans(tower) };
  // The clear height is taken out and does not reach the record; the other measures are spread
  // into it.
  const { clearHeight, ...measures } = measuresOf(tower);
  return {
    ...equipmentOf(tower),
    ...measures,
    hasPlaneImg: hasPlans(tower),
    buildingUseDesc: uses[tower.actualUse],
    buildingCompletionDate: profileOf(garden).gardenCompletionDate,
    floorAmounts: tower.floorAmounts,
    maintenanceCosts: diceOf(`tower ${tower.id}`)('fund').pick([0, 0.25]),
    buildingMatchDtoEnumsDesc: amenitiesOf(tower),
  };
}

/** What pictures of a building show, and which drawing stands for it. */
const views = { 外观: 'building', 大堂: 'reception', 电梯厅: 'corridor', 地下车库: 'carPark' };
/**
 * Writing a key again keeps its place, so the outside view stays first. `centresIn` shows the
 * first picture for the whole centre.
 */
const viewsOf = ({ towers }: Garden) =>
  towers[0].actualUse === 'FACTORY' ? { ...views, 外观: 'factory' } : views;

/**
 * The pictures go round the towers: with three towers, the fourth picture names the first one
 * again. The garden's name and the kind of view go into each address, so two views of a garden
 * differ.
 */
export const picturesOf = (garden: Garden): GardenImageItem[] =>
  hasOnlyName(garden)
    ? []
    : Object.entries(viewsOf(garden)).map(([typeDesc, drawing], index) => ({
        imgUrl: picture(drawing, `${garden.gardenName}-${typeDesc}`),
        typeDesc,
        unitName: garden.towers[index % garden.towers.length].name,
      }));

/** For some towers `hasPlans` is true although there are none. */
export const plansOf = (tower: Tower): GardenImageItem[] =>
  !hasPlans(tower) || Number(tower.id) % 7 === 0
    ? []
    : ['标准层平面图', '首层平面图'].map((typeDesc) => ({
        imgUrl: picture('plan', `${tower.id}-${typeDesc}`),
        typeDesc,
        unitName: tower.name,
      }));
