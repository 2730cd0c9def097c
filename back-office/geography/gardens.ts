/*
 * Builds every garden once, when the module loads, from a short plan of names and kinds per
 * business area. Each entry gets an id and a spot from its position in the flattened plan, takes
 * region, city and rent level from its business area, and its towers from its kind. Nearby metro
 * stations and their lines are worked out from the spot. Nothing is random, so ids, places and
 * stations are the same at every start. The helpers at the end read only the finished gardens.
 */
import type { ActualUse } from '../../app/domain/houses/houses.ts';
import { businessAreas, cities, regions } from './cities.ts';
import { awayFrom, distance } from './distance.ts';
import { metroLines, metroStations } from './metro.ts';

/** The towers of each kind of building: name, use and number of floors. */
const kinds = {
  offices: 'A座 BUILDING 32/B座 BUILDING 26/裙楼 SHOP 4',
  tower: '主楼 BUILDING 41',
  mixed: '1栋 BUILDING 22/2栋 LIVINGBUILDING 30/商业街 SHOP 2',
  mall: '南区 SHOP 5/北区 SHOP 4',
  street: '临街商铺 SHOP 2',
  works: '1号厂房 FACTORY 5/2号厂房 FACTORY 6/3号仓库 STOREHOUSE 2',
  /** Still being built, so no house there is let or sold. */
  opening: '主楼 BUILDING 45',
};

/**
 * Each key has to be the exact name of a business area, as the area is found by that name. The
 * order counts too: an entry put in the middle changes the ids and spots of all gardens after it.
 */
const plan: Record<string, [name: string, kind: keyof typeof kinds][]> = {
  福田中心区: [
    ['云澜国际中心', 'offices'],
    ['砚山金融大厦', 'tower'],
  ],
  车公庙: [
    ['澄观中心，澄观大厦', 'offices'],
    ['拾光商务大厦', 'mixed'],
  ],
  华强北: [['星桥数码广场', 'mall']],
  梅林: [['梅屿创意园', 'mixed']],
  科技园: [
    ['栖云科创大厦', 'offices'],
    ['启澜软件大厦', 'tower'],
    ['知白创新中心', 'offices'],
  ],
  后海: [
    ['听潮大厦', 'tower'],
    ['听潮里', 'street'],
    ['云起大厦', 'opening'],
  ],
  前海: [
    ['远汀中心', 'offices'],
    ['汀步广场', 'mall'],
    ['新砚中心', 'opening'],
  ],
  蛇口: [
    ['鹭屿海景大厦', 'mixed'],
    ['观海台', 'opening'],
  ],
  西丽: [
    ['丽谷科技大厦', 'tower'],
    ['丽谷精密园', 'works'],
  ],
  国贸: [
    ['宝月大厦', 'offices'],
    ['东麓商厦', 'mall'],
  ],
  笋岗: [['笋溪商贸城', 'mall']],
  宝安中心: [
    ['湾心国际', 'offices'],
    ['湾心里', 'street'],
  ],
  福永: [
    ['福汐智造园', 'works'],
    ['永岚工业园', 'works'],
  ],
  沙井: [
    ['沙汀工业园', 'works'],
    ['锦川科技园', 'works'],
  ],
  民治: [['民栖大厦', 'mixed']],
  龙华中心: [['龙栖商务中心', 'offices']],
  观澜: [
    ['观禾产业园', 'works'],
    ['青砚制造园', 'works'],
  ],
  龙岗中心城: [['龙汀大厦', 'offices']],
  横岗: [['横岭工业园', 'works']],
  平湖: [['平麓物流园', 'works']],
  珠江新城: [['珠岸中心', 'offices']],
  天河北: [['天禾商务大厦', 'mixed']],
  科学城: [['萝坡智造园', 'works']],
  南城商务区: [['鸿栖大厦', 'offices']],
  长安中心: [['安屿工业园', 'works']],
  江北: [['江禾大厦', 'mixed']],
};

/** Metres from a station within which a building counts as near it. */
const WALK = 900;

/**
 * Tower ids are the garden's id with the tower's number after it: 裙楼, the third in its kind, is
 * 10013 in garden 1001. The text is split at spaces, so a tower's name can't contain one.
 */
const openTower = (gardenId: string) => (text: string, index: number) => {
  const [name, actualUse, floors] = text.split(' ') as [string, ActualUse | 'STOREHOUSE', string];
  return { id: `${gardenId}${index + 1}`, name, actualUse, floorAmounts: Number(floors) };
};

function openGarden([name, kind]: (typeof plan)[string][number], area: string, index: number) {
  const gardenId = String(1001 + index);
  // The name alone picks the area, so it must be unique across all cities, or the first match
  // would win.
  const businessArea = businessAreas.find((one) => one.name === area)!;
  const region = regions.find(({ id }) => id === businessArea.regionId)!;
  // Spreads the gardens of an area around its centre so that they don't lie on one point. The
  // distance runs from 180 to 659 metres and the angle grows by 2.4 radians per garden: index 0
  // lies 180 metres to the east, index 2 lies 180 + 274 = 454 metres away at 4.8 radians.
  const spot = awayFrom(businessArea, 180 + ((index * 137) % 480), index * 2.4);
  // A station exactly at the limit no longer counts. The list may be empty, and then no lines are
  // found below either.
  const stations = metroStations.filter((station) => distance(spot, station) < WALK);
  const metroStationIds = stations.map((station) => station.metroStationId);
  return {
    gardenId,
    gardenName: name,
    cityCode: region.cityCode,
    cityName: cities.find(({ id }) => id === region.cityId)!.name,
    regionId: region.id,
    regionName: region.name,
    businessAreaId: businessArea.id,
    businessAreaName: area,
    ...spot,
    rentLevel: businessArea.rentLevel,
    opening: kind === 'opening',
    towers: kinds[kind].split('/').map(openTower(gardenId)),
    metroStationIds,
    lineIds: metroLines
      .filter(({ stationIds }) => stationIds.some((id) => metroStationIds.includes(id)))
      .map(({ metroLineId }) => metroLineId),
  };
}

/** What brokers call 楼盘: one tower, or several under one name. */
export const gardens = Object.entries(plan)
  .flatMap(([area, here]) => here.map((garden) => ({ area, garden })))
  .map(({ area, garden }, index) => openGarden(garden, area, index));

/**
 * Derived from the data, so a field added in openGarden appears in the type by itself.
 */
export type Garden = (typeof gardens)[number];
export type Tower = Garden['towers'][number];

/** The nearest first, each with its distance in metres. */
export const stationsNear = (garden: Garden) =>
  metroStations
    .filter(({ metroStationId }) => garden.metroStationIds.includes(metroStationId))
    .map((station) => ({ ...station, away: Math.round(distance(garden, station)) }))
    .toSorted((one, other) => one.away - other.away);

/** Brokers say 地铁口: the way to a station takes a few minutes. */
export const isAtMetro = (garden: Garden) => stationsNear(garden).some(({ away }) => away <= 500);

/** A building may have further names after a comma. This leaves them out. */
export const shortName = ({ gardenName }: Pick<Garden, 'gardenName'>) => gardenName.split(/[,，]/)[0];
