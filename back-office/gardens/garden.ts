import type {
  BuildingRecord,
  GardenBusinessInfo,
  GardenImageItem,
  GardenProfile,
} from '../../app/domain/houses/buildings/gardenRecords.ts';
import type { Garden, Tower } from '../geography/gardens.ts';
import { diceOf } from '../invention/dice.ts';
import { picture } from '../pictures/address.ts';

const praises = [
  '',
  '紧邻地铁站，步行三分钟可达。',
  '双大堂设计，电梯分区运行，早高峰平均等候不到一分钟；三层设有员工餐厅、便利店和咖啡馆，楼顶花园对全部租户开放，周边酒店与会议设施齐全，适合总部办公。',
];

const operators = ['电信', '电信、联通', '电信、联通、移动'];
const companies = ['', '澄海实业、砚山投资', '启澜置业、远汀贸易、鹭屿文化、丽谷科技、宝月酒店管理'];

const charges = [
  { airconditionerFeeTypeDtoEnum: 'ELECTRICITY', airconditionerFeeRates: 1.2 },
  { airconditionerFeeTypeDtoEnum: 'FLOW_WATER', airconditionerFeeRates: 0.85 },
  { airconditionerFeeTypeDtoEnum: 'TIME_INTERVAL', bizAirconditionerFeeRemark: '工作日8:00-18:00免费' },
  { airconditionerFeeTypeDtoEnum: 'CONTAINED' },
  {},
];

const streets = ['听潮路', '栖云大道', '启澜一路', '砚山街'];

/** Of some buildings only the name is known. The first ones aren't among them, as everybody opens those. */
const hasOnlyName = ({ gardenId }: Garden) => Number(gardenId) % 11 === 7;

export function profileOf(garden: Garden): GardenProfile {
  if (hasOnlyName(garden)) return {};
  const dice = diceOf(`garden ${garden.gardenId}`);
  return {
    gardenIntroduce: dice('praise').pick(praises),
    gardenLocation: `${garden.regionName}${garden.businessAreaName}${dice('street').pick(streets)}${dice('number').between(1, 299)}号`,
    gardenCompletionDate: `${dice('year').between(1998, 2023)}年`,
    developersName: dice('developer').pick(['云澜地产', '湾心置地', '龙栖建设']),
    propertyCompany: dice('manager').pick(['云澜物业', '湾心物业服务有限公司']),
    propertyFee: `${dice('fee').between(6, 32)}元/㎡·月`,
    parkAmounts: dice('parking').pick([0, 120, 320, 860]),
    parkFeeDesc: dice('parking fee').pick(['', '月卡800元，临停10元/小时']),
  };
}

function equipmentOf(tower: Tower) {
  const dice = diceOf(`tower ${tower.id}`);
  return {
    ...dice('charge').pick(charges),
    airconditionerOpenTime: dice('air time').pick(['', '周一至周五 8:00-18:00']),
    airconditionerOvertimeFeeRates: dice('overtime').pick(['', '80元/小时']),
    liftZone: dice('zone').pick(['Y', 'N']),
    liftBrand: dice('lift').pick(['', '远汀', '启澜']),
    liftAmount: dice('lifts').pick([0, 4, 8, 12]),
    networkOperatorDtoEnumsDesc: dice('network').pick(operators),
    enterprises: dice('companies').pick(companies),
  };
}

export function businessInfoOf(garden: Garden, tower: Tower): GardenBusinessInfo {
  const place = {
    gardenId: garden.gardenId,
    gardenName: garden.gardenName,
    gardenLatitude: garden.latitude,
    gardenLongitude: garden.longitude,
    buildingId: tower.id,
    floorAmounts: tower.floorAmounts,
  };
  if (hasOnlyName(garden)) return place;
  const { parkAmounts, parkFeeDesc, propertyCompany } = profileOf(garden);
  return {
    ...place,
    ...equipmentOf(tower),
    airconditionerTypeDtoEnum: diceOf(`tower ${tower.id}`)('air').pick(['CENTER', 'SPLIT']),
    parkAmounts,
    parkFeeDesc,
    propertyCompany,
  };
}

const uses: Record<Tower['actualUse'], string> = {
  BUILDING: '写字楼',
  LIVINGBUILDING: '商住',
  SHOP: '商铺',
  FACTORY: '厂房',
  STOREHOUSE: '仓库',
};

export const hasPlans = ({ id }: Tower) => Number(id) % 3 > 0;

export function towerRecord(garden: Garden, tower: Tower): BuildingRecord {
  if (hasOnlyName(garden)) return { floorAmounts: tower.floorAmounts, hasPlaneImg: hasPlans(tower) };
  const dice = diceOf(`tower ${tower.id}`);
  const [minFloorHeight, maxFloorHeight] = dice('height').pick([
    [3.8, 3.8],
    [3.6, 4.2],
    [0, 4.5],
  ]);
  return {
    ...equipmentOf(tower),
    hasPlaneImg: hasPlans(tower),
    buildingUseDesc: uses[tower.actualUse],
    buildingCompletionDate: profileOf(garden).gardenCompletionDate,
    floorAmounts: tower.floorAmounts,
    minFloorHeight,
    maxFloorHeight,
    minStandardArea: 1200,
    maxStandardArea: dice('floor area').pick([1200, 1850]),
    maintenanceCosts: dice('fund').pick([0, 0.25]),
    buildingMatchDtoEnumsDesc: dice('amenities').pick(['', '食堂、便利店、咖啡馆', '银行、健身房']),
  };
}

/** What pictures of a building show, and which drawing stands for it. */
const views = { 外观: 'building', 大堂: 'reception', 电梯厅: 'corridor', 地下车库: 'hall' };

export const picturesOf = (garden: Garden): GardenImageItem[] =>
  hasOnlyName(garden)
    ? []
    : Object.entries(views).map(([typeDesc, drawing], index) => ({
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
