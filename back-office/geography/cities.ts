/**
 * Holds the cities with their regions and business areas as one nested table and flattens it into
 * three lists linked by ids. The ids are built from positions in the table, each level putting its
 * own number after that of its parent, so the order of entries matters as much as their content.
 * Regions must be built before business areas, which look up their parent's id in the finished
 * list. The rent level of an area is carried along for prices elsewhere.
 */
type Spot = [name: string, latitude: number, longitude: number];
/** `rentLevel` is the usual rent of an office there in 元/㎡ a month. All prices there follow from it. */
type AreaSpot = [...Spot, rentLevel: number];

/**
 * Add new entries at the end of their list. One put in the middle would shift the ids of those
 * after it. A region may have no business areas, as 盐田区 shows.
 */
const map: { code: string; name: string; regions: [Spot, AreaSpot[]][] }[] = [
  {
    code: 'SHENZHEN',
    name: '深圳',
    regions: [
      [
        ['福田区', 22.548, 114.052],
        [
          ['福田中心区', 22.541, 114.057, 190],
          ['车公庙', 22.535, 114.026, 130],
          ['华强北', 22.546, 114.08, 105],
          ['梅林', 22.569, 114.048, 80],
        ],
      ],
      [
        ['南山区', 22.545, 113.94],
        [
          ['科技园', 22.541, 113.953, 135],
          ['后海', 22.518, 113.937, 175],
          ['前海', 22.529, 113.9, 120],
          ['蛇口', 22.487, 113.914, 110],
          ['西丽', 22.58, 113.955, 70],
        ],
      ],
      [
        ['罗湖区', 22.563, 114.135],
        [
          ['国贸', 22.542, 114.117, 100],
          ['笋岗', 22.564, 114.112, 75],
        ],
      ],
      [
        ['宝安区', 22.66, 113.855],
        [
          ['宝安中心', 22.556, 113.885, 95],
          ['福永', 22.67, 113.822, 42],
          ['沙井', 22.732, 113.82, 38],
        ],
      ],
      [
        ['龙华区', 22.67, 114.03],
        [
          ['民治', 22.617, 114.036, 68],
          ['龙华中心', 22.656, 114.027, 60],
          ['观澜', 22.71, 114.05, 36],
        ],
      ],
      [
        ['龙岗区', 22.69, 114.21],
        [
          ['龙岗中心城', 22.72, 114.247, 48],
          ['横岗', 22.645, 114.2, 38],
          ['平湖', 22.69, 114.13, 35],
        ],
      ],
      [['盐田区', 22.585, 114.265], []],
    ],
  },
  {
    code: 'GUANGZHOU',
    name: '广州',
    regions: [
      [
        ['天河区', 23.128, 113.335],
        [
          ['珠江新城', 23.12, 113.322, 165],
          ['天河北', 23.142, 113.325, 105],
        ],
      ],
      [['黄埔区', 23.17, 113.46], [['科学城', 23.165, 113.45, 45]]],
    ],
  },
  {
    code: 'DONGGUAN',
    name: '东莞',
    regions: [
      [['南城街道', 23.01, 113.745], [['南城商务区', 23.012, 113.75, 55]]],
      [['长安镇', 22.81, 113.8], [['长安中心', 22.815, 113.803, 32]]],
    ],
  },
  { code: 'HUIZHOU', name: '惠州', regions: [[['惠城区', 23.09, 114.41], [['江北', 23.113, 114.413, 40]]]] },
];

const place = (id: string, [name, latitude, longitude]: Spot) => ({ id, name, latitude, longitude });

export const cities = map.map(({ code, name }, index) => ({ id: String(index + 1), name, code }));

/**
 * The number restarts in each city and is padded to two digits: 南山区 is second in the first city
 * and gets 102, 南城街道 is first in the third and gets 301.
 */
export const regions = map.flatMap(({ code, regions: inCity }, city) =>
  inCity.map(([spot], index) => ({
    ...place(`${city + 1}${String(index + 1).padStart(2, '0')}`, spot),
    cityId: String(city + 1),
    cityCode: code,
  })),
);

/**
 * Here the index runs over the regions of all cities together, not within one. It fits the list of
 * regions because both flatten the table in the same order. 科技园 is the first area of region 102,
 * so its id is 10201.
 */
export const businessAreas = map
  .flatMap(({ regions: inCity }) => inCity)
  .flatMap(([, areas], region) =>
    areas.map(([name, latitude, longitude, rentLevel], index) => ({
      ...place(`${regions[region].id}${String(index + 1).padStart(2, '0')}`, [name, latitude, longitude]),
      regionId: regions[region].id,
      rentLevel,
    })),
  );

/**
 * Places in this city are shown without its name in front, even in mixed lists. The value has to
 * be one of the codes in the table above.
 */
export const homeCity = 'SHENZHEN';

/** What landline numbers begin with. */
export const areaCodes: Record<string, string> = {
  SHENZHEN: '0755',
  GUANGZHOU: '020',
  DONGGUAN: '0769',
  HUIZHOU: '0752',
};

/** The name of a region or business area where places of several cities stand together. */
export const withCity = (name: string, cityCode: string) =>
  cityCode === homeCity ? name : cities.find(({ code }) => code === cityCode)!.name + name;
