/*
 * Pins down the texts of a contract with small partial records. The cases are mostly about what is
 * missing: names, products, counts and amounts that are `null`, empty or zero must not leave stray
 * commas or units behind.
 */
import type { BrokerShare, ContractRecord } from '../../domain/contracts/dealContracts';
import { dealCount, premisesText, shareText, wholePicture } from './contractFacts';

/**
 * Lets a test give only the fields that matter to it. The cast hides the absent ones from the type
 * check.
 */
const contract = (part: object) => part as ContractRecord;
const house = {
  clinchType: 'NORMAL',
  gardenName: '一号大厦，一号中心',
  buildingName: 'A座',
  roomNumber: '801',
};

// Of a garden with two names only the first is shown. A shared office puts its site and product in
// place of the room, and without a site the product name goes, too.
it('names what was let', () => {
  expect(premisesText(contract(house))).toBe('一号大厦,A座,801');
  expect(premisesText(contract({ ...house, buildingName: null, roomNumber: '' }))).toBe('一号大厦');
  expect(premisesText(contract({ ...house, gardenName: null }))).toBe('A座,801');
  const office = { ...house, clinchType: 'SHARE', websiteName: '听潮社区', name: '4人间' };
  expect(premisesText(contract(office))).toBe('一号大厦,A座,听潮社区4人间');
  expect(premisesText(contract({ ...office, websiteName: null }))).toBe('一号大厦,A座');
});

// The third column is the expected text. A customizable product is counted in seats or in square
// metres, depending on `customWay`, and a count of 0 gives no text.
it.each([
  [3, { type: 'PRIVATE_OFFICE' }, '3间'],
  [3, { type: 'OPEN_STATION' }, '3个'],
  [3, { type: 'CUSTOMIZABLE', customWay: 'STATION' }, '3个'],
  [30, { type: 'CUSTOMIZABLE', customWay: 'AREA' }, '30平米'],
  [3, undefined, '3'],
  [0, { type: 'PRIVATE_OFFICE' }, ''],
])('counts what was let of a shared office: %s of %j', (clinchCount, product, text) => {
  const contractOfShareRoomInfoVOs = product ? [product] : [];
  expect(dealCount(contract({ clinchCount, contractOfShareRoomInfoVOs }))).toBe(text);
});

// The performance of 0 is meant to show as `--`, while the proportion stays a number.
it('shows what each broker got of a deal, in old contracts only where it is known', () => {
  const share = { orgName: '一组', proportion: 10, performance: 0 };
  const text = (participationRoleEnumDesc: string, contractTypeEnum: string) =>
    shareText({ ...share, participationRoleEnumDesc } as BrokerShare, contract({ contractTypeEnum }));
  const all = '所属部门：一组\u2002比例：10%\u2002业绩：--';
  expect(text('摄影师', 'OLD')).toBe('');
  expect(text('成交人', 'OLD')).toBe(all);
  expect(text('摄影师', 'NEW')).toBe(all);
});

it('asks for pictures that are not cropped', () => {
  expect(wholePicture('/a.jpg!vmra_{size}')).toBe('/a.jpg!vmra_750x556_scale');
  expect(wholePicture('/a_{size}.jpg')).toBe('/a_750x556.jpg?tailor=false');
});
