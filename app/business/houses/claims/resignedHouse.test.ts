import { type ResignedHouse, resignedHouseLines, resignedHouseName } from './resignedHouse';

it.each([
  [{ gardenName: '一号大厦，B座' }, '一号大厦'],
  [{ gardenName: null }, ''],
  [
    { gardenName: '一号大厦,B座', roomRentTypeEnum: 'BUSINESS_AREA', businessCenterName: '创业中心' },
    '创业中心(一号大厦)',
  ],
])('calls a house whose broker has left %o %s', (more, name) => {
  expect(resignedHouseName(more as ResignedHouse)).toBe(name);
});

it.each([
  ['BUILDING', 'A座/12层,13层/1201\u2003精装修\u20034-8'],
  ['FACTORY', 'A座/12层,13层/1201\u2003生产厂房'],
  ['SHOP', 'A座/12层,13层/1201\u2003精装修\u2003临街'],
] as const)('describes it in a list of %s as %s', (use, line) => {
  const resigned = {
    buildingName: 'A座',
    floors: [{ name: '12层' }, { name: '13层' }],
    roomNumber: '1201',
    decorationEnumDesc: '精装修',
    minStation: 4,
    maxStation: 8,
    shopTypeEnumDesc: '临街',
    factoryUseTypeEnum: 'PRODUCTION',
  };
  expect(resignedHouseLines(resigned as ResignedHouse, use)[0]).toBe(line);
});
