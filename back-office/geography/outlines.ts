// Corners of the regions. Neighbours share them, so that the drawn map has no gaps.
const corners: Record<string, [latitude: number, longitude: number]> = {
  northWest: [22.81, 113.78],
  northBaoan: [22.8, 113.88],
  northLonghua: [22.77, 113.97],
  northLonggang: [22.76, 114.08],
  northEast: [22.81, 114.28],
  east: [22.72, 114.36],
  eastCoast: [22.62, 114.33],
  yantianBay: [22.57, 114.27],
  yantianWest: [22.55, 114.21],
  luohuSouth: [22.53, 114.125],
  futianEast: [22.525, 114.092],
  futianSouth: [22.51, 114.04],
  futianWest: [22.518, 113.985],
  nanshanBay: [22.5, 113.952],
  shekouEast: [22.47, 113.925],
  shekouWest: [22.478, 113.88],
  qianhaiBay: [22.53, 113.872],
  baoanBay: [22.585, 113.842],
  westCoast: [22.69, 113.775],
  tiegang: [22.566, 113.912],
  yangtai: [22.632, 113.948],
  longhuaWest: [22.7, 113.962],
  tanglang: [22.596, 113.998],
  buji: [22.592, 114.092],
  wutong: [22.61, 114.19],
};

/**
 * Each text lists the corners in order around the region's edge, and the last one joins the first
 * without being repeated. Swapping two names would make the outline cross itself. Neighbours name
 * the same corners along their common border, such as buji and futianEast for 福田区 and 罗湖区, so
 * moving one corner moves it for every region that uses it. A name that isn't among the corners
 * would put undefined into the outline.
 */
const outlines = {
  福田区: 'tanglang buji futianEast futianSouth futianWest',
  南山区: 'tiegang yangtai tanglang futianWest nanshanBay shekouEast shekouWest qianhaiBay',
  罗湖区: 'buji wutong yantianWest luohuSouth futianEast',
  宝安区: 'northWest northBaoan northLonghua longhuaWest yangtai tiegang qianhaiBay baoanBay westCoast',
  龙华区: 'northLonghua northLonggang buji tanglang yangtai longhuaWest',
  龙岗区: 'northLonggang northEast east eastCoast wutong buji',
  盐田区: 'wutong eastCoast yantianBay yantianWest',
};

/** Only regions of Shenzhen have one. */
export const outlineOf = (region: string) =>
  region in outlines
    ? outlines[region as keyof typeof outlines].split(' ').map((corner) => corners[corner])
    : [];

/**
 * The city code is added to all entries at once, so that the map can filter them by city like
 * regions and lines. A landmark elsewhere would need its own code.
 */
export const landmarks = [
  { id: '901', name: '湾畔公园', latitude: 22.509, longitude: 113.948 },
  { id: '902', name: '市民广场', latitude: 22.5445, longitude: 114.0585 },
  { id: '903', name: '中心图书馆', latitude: 22.5475, longitude: 114.0555 },
  { id: '904', name: '大学城体育馆', latitude: 22.5835, longitude: 113.961 },
  { id: '905', name: '东湖公园', latitude: 22.559, longitude: 114.143 },
  { id: '906', name: '宝安图书馆', latitude: 22.5545, longitude: 113.884 },
].map((landmark) => ({ ...landmark, cityCode: 'SHENZHEN' }));
