/*
 * Checks that the first line starts with the place of the house and ends with details that depend
 * on the use of the list.
 */
import { type ResignedHouse, resignedHouseLines } from './resignedHouse';

it.each([
  ['BUILDING', 'A座/12层,13层/1201\u2003精装修\u20034-8'],
  ['FACTORY', 'A座/12层,13层/1201\u2003生产厂房'],
  ['SHOP', 'A座/12层,13层/1201\u2003精装修\u2003临街'],
] as const)('describes it in a list of %s as %s', (use, line) => {
  // Has the fields of all three uses, so that only `use` can decide which are shown.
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
