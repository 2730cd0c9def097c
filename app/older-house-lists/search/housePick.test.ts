/*
 * Checks how a found record becomes a pick and how a new pick joins the remembered ones.
 */
import { type HousePick, pickOf, withPick } from './housePick';

const centre = {
  gardenId: '1001',
  gardenName: '云澜国际中心，云澜',
  businessCenterId: 'C1001',
  businessCenterName: '云澜商务中心',
  roomRentTypeEnum: 'BUSINESS_AREA',
} as const;

// Covers a house, a business centre found from `HOME`, whose type comes from its
// `businessCenterId`, and a company, which needs both `flag` and `companyId`. `toMatchObject` lets
// the picks carry further fields.
it.each([
  [
    'HOUSE',
    { gardenId: '1003', gardenName: '澄观中心，澄观大厦' },
    { queryComplete: '澄观中心', pageType: 'HOUSE' },
  ],
  ['HOME', centre, { queryComplete: '云澜商务中心(云澜国际中心)', pageType: 'BUSINESS_AREA' }],
  [
    'myMaintain',
    { companyId: '601', companyName: '栖云办公有限公司', flag: true },
    { queryComplete: '栖云办公有限公司', pageType: 'myMaintain', companyId: '601' },
  ],
] as const)('makes in %s of %j the pick %j', (searched, found, pick) => {
  expect(pickOf(found, '云', searched)).toMatchObject({ ...pick, keyword: '云' });
});

it('remembers ten picks, the newest in front and each once', () => {
  const picks = Array.from({ length: 10 }, (_, id) => ({ queryComplete: `楼${id}` }) as HousePick);
  const names = (list: HousePick[]) => list.map(({ queryComplete }) => queryComplete);
  // Picking 楼3 again moves it to the front without a second entry. A new name makes eleven, so the
  // oldest, 楼9, drops out.
  expect(names(withPick(picks, picks[3])).slice(0, 5)).toEqual(['楼3', '楼0', '楼1', '楼2', '楼4']);
  expect(names(withPick(picks, { queryComplete: '新楼' } as HousePick))).toEqual(
    names(picks).slice(0, 9).toSpliced(0, 0, '新楼'),
  );
});
