/**
 * Describes the metro as a table of station spots and a plan of lines, and turns them into two
 * lists linked by station ids. A line names its stops in order, and each name is translated into
 * the id given by its place among the spots. A station where lines cross therefore exists once and
 * has one id on all of them.
 */
const spots: Record<string, [latitude: number, longitude: number]> = {
  国贸: [22.54, 114.1185],
  老街: [22.5445, 114.1165],
  大剧院: [22.542, 114.1075],
  笋岗: [22.565, 114.111],
  华强路: [22.5405, 114.085],
  华强北: [22.546, 114.083],
  市民中心: [22.5435, 114.06],
  会展中心: [22.5335, 114.061],
  福田: [22.5395, 114.055],
  香蜜湖: [22.5395, 114.039],
  莲花北: [22.562, 114.059],
  上梅林: [22.569, 114.053],
  车公庙: [22.536, 114.026],
  竹子林: [22.5355, 114.013],
  高新园: [22.54, 113.954],
  科苑: [22.527, 113.943],
  后海: [22.518, 113.937],
  桃园: [22.5325, 113.9245],
  鲤鱼门: [22.529, 113.9045],
  前海湾: [22.5375, 113.8965],
  蛇口港: [22.483, 113.91],
  西丽: [22.58, 113.954],
  大学城: [22.583, 113.965],
  宝安中心: [22.556, 113.887],
  福永: [22.67, 113.822],
  沙井: [22.733, 113.819],
  民治: [22.617, 114.04],
  龙华: [22.656, 114.029],
  观澜: [22.71, 114.05],
  布吉: [22.603, 114.119],
  横岗: [22.643, 114.202],
  龙城广场: [22.72, 114.247],
  平湖: [22.688, 114.129],
  珠江新城: [23.12, 113.322],
  天河北: [23.14, 113.326],
  科学城: [23.164, 113.451],
  南城: [23.01, 113.748],
  长安: [22.816, 113.802],
};

/**
 * Each stop must be a key of the table above, written exactly alike. In turn each station there
 * must be on some line, since its city is taken from the first line that stops at it.
 */
const plan: [cityCode: string, name: string, colour: string, stops: string][] = [
  [
    'SHENZHEN',
    '1号线',
    '#2FA84F',
    '国贸 老街 大剧院 华强路 会展中心 香蜜湖 车公庙 竹子林 高新园 桃园 鲤鱼门 前海湾 宝安中心',
  ],
  ['SHENZHEN', '2号线', '#D9822B', '蛇口港 后海 科苑 香蜜湖 福田 市民中心 华强北 大剧院'],
  ['SHENZHEN', '3号线', '#3BA7D9', '福田 华强北 老街 笋岗 布吉 横岗 龙城广场'],
  ['SHENZHEN', '4号线', '#D6453D', '会展中心 市民中心 莲花北 上梅林 民治 龙华 观澜'],
  ['SHENZHEN', '5号线', '#8A5BB5', '前海湾 宝安中心 西丽 大学城 民治 布吉'],
  ['SHENZHEN', '10号线', '#E08AB0', '福田 莲花北 布吉 平湖'],
  ['SHENZHEN', '11号线', '#7A2E50', '福田 车公庙 后海 前海湾 福永 沙井'],
  ['GUANGZHOU', '5号线', '#C23A4B', '珠江新城 天河北 科学城'],
  ['DONGGUAN', '2号线', '#B8432F', '南城 长安'],
];

/**
 * The position in this list makes the id: 国贸 is 301, 老街 302. Inserting a station in the middle
 * renumbers those after it.
 */
const names = Object.keys(spots);
const stationId = (name: string) => String(301 + names.indexOf(name));

/** A station of several lines is listed under each of them with the same id. */
export const metroStations = names.map((name) => ({
  metroStationId: stationId(name),
  name,
  cityCode: plan.find(([, , , stops]) => stops.split(' ').includes(name))![0],
  latitude: spots[name][0],
  longitude: spots[name][1],
}));

/**
 * Names repeat between cities, so lines are told apart by id: 5号线 is 205 in Shenzhen and 208 in
 * Guangzhou.
 */
export const metroLines = plan.map(([cityCode, name, colour, stops], index) => ({
  metroLineId: String(201 + index),
  name,
  cityCode,
  colour,
  stationIds: stops.split(' ').map(stationId),
}));
