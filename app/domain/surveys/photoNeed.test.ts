/*
 * Checks `photoNeed` and `meetsNeed` together: the hint for a pattern of rooms, then whether
 * made-up sets of photos fulfil the need just computed.
 */
import { meetsNeed, photoNeed } from './photoNeed';

const office = { actualUseEnum: 'BUILDING' } as const;
type Amounts = [offices: number, spaces: number, others: number];

/**
 * The position of an amount picks the kind. Pantry photos count towards the total, but towards
 * neither offices nor open spaces.
 */
const photos = (...amounts: Amounts) =>
  ['OFFICE', 'OFFICE_SPACE', 'PANTRY'].flatMap((appointImageTypeEnum, kind) =>
    Array.from({ length: amounts[kind] }, () => ({
      imgUrl: '/1.jpg',
      appointImageTypeEnum,
    })),
  );

// `enough` just meets the need, `few` misses one demand. In the second row, 1 + 2 + 0 photos cover
// both kinds but miss the total of four.
it.each<[string, string, string, Amounts, Amounts]>([
  ['2', '', '至少4张图片，且包含至少2张办公室图片，不得上传办公室开间', [2, 0, 2], [1, 0, 3]],
  ['1', '2', '至少4张图片，且包含至少1张办公室图片，至少2张办公室开间图片', [1, 2, 1], [1, 2, 0]],
  ['0', '5', '至少4张图片，且包含至少5张办公室开间图片，不得上传办公室', [0, 5, 0], [0, 4, 4]],
  ['9', '0', '至少4张图片，且包含至少3张办公室图片，不得上传办公室开间', [3, 0, 1], [2, 0, 9]],
  ['5', '4', '至少4张图片，且至少3张办公室图片，至少4张办公室开间图片', [3, 4, 0], [3, 3, 9]],
  // A survey can't have more than 20 photos.
  ['5', '40', '至少4张图片，且至少3张办公室图片，至少17张办公室开间图片', [3, 17, 0], [3, 16, 1]],
] as const)(
  'demands photos of %s offices and %s open spaces',
  (officePattern, openPattern, hint, enough, few) => {
    const need = photoNeed(office, { officePattern, openPattern });
    expect(need.hint).toBe(hint);
    expect(meetsNeed(photos(...enough), need)).toBe(true);
    expect(meetsNeed(photos(...few), need)).toBe(false);
  },
);

it('demands four photos of anything else', () => {
  const need = photoNeed({ actualUseEnum: 'SHOP' }, { officePattern: 3, openPattern: 1 });
  expect(need.hint).toBe('至少4张图片');
  expect([3, 4].map((count) => meetsNeed(photos(0, 0, count), need))).toEqual([false, true]);
});
