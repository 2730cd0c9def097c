/*
 * Checks that names lead to the right paths, both for the compiler and at run time.
 */
import { APIS } from './apis';

// Case counts: `getitieX` does exist.
it('knows operations by their names only', () => {
  // @ts-expect-error A misspelt name is refused by the compiler.
  expect(APIS.getitiex).toBeUndefined();
});

// Three paths end in `isMyCollect`, so two of them need names of their own.
it.each([
  ['claimRoom', '/security/room/claimRoom/claimRoom'],
  ['getCity', '/security/room/room/queryCitiesForAppFilter'],
  ['isMyCollect', '/security/room/room/isMyCollect'],
  ['isMyCollectSale', '/security/collect/sale/isMyCollect'],
  ['isMyCollectShare', '/security/shareRoom/shareOffice/isMyCollect'],
  ['getByGarden', APIS.getWebsiteSimpleInfoByGardenId],
  ['getGardenImgCount', APIS.getHoursAttrDataCount],
] as const)('finds %s at %s', (operation, path) => {
  expect(APIS[operation]).toBe(path);
});
