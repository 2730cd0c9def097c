/*
 * Checks which highlight sections a note gets for four kinds of house, and that the form's order
 * of required sections differs from the order on the page.
 */
import { neededSections, noteGroups, type NotedHouse } from './noteSections.ts';

const shop = { actualUseEnum: 'SHOP' } as const;
const flat = { actualUseEnum: 'LIVINGBUILDING' } as const;

it.each<[string, NotedHouse, captions: string, askedFor: string]>([
  [
    'a shop for rent',
    { ...shop, leaseTypeEnum: 'RENT' },
    '铺位亮点： 适合行业 商圈客流： 更多优势',
    'brightSpot customerFlow moreAdvantage industryUse',
  ],
  [
    'a shop for sale',
    { ...shop, leaseTypeEnum: 'SALE' },
    '铺位亮点： 适合行业 投资分析： 更多优势',
    'brightSpot investmentAnalysis moreAdvantage industryUse',
  ],
  [
    'a flat for rent',
    { ...flat, leaseTypeEnum: 'RENT' },
    '户型装修： 行业用途： 更多优势： 大厦亮点：',
    'familyDecorate moreAdvantage brightSpot industryUse',
  ],
  [
    'an unknown house',
    {},
    '户型亮点： 投资分析： 相关费用： 大厦亮点：',
    'familyDecorate moreAdvantage brightSpot industryUse',
  ],
])(
  'gives a note about %s its own highlights, and asks for them in its own order',
  (_, house, ...expected) => {
    // An empty house is neither a shop nor for rent, so it falls through to the sections of a flat
    // for sale.
    const { highlights } = noteGroups(house);
    // Index 0 is the title, so 1 to 4 are the highlights, with `industryUse` moved to their end.
    const needed = neededSections(house).map(({ field }) => field);
    expect([
      highlights.sections.map(({ caption }) => caption).join(' '),
      needed.slice(1, 5).join(' '),
    ]).toEqual(expected);
    // `otherInstructions` has no `missing` message, so `businessSituation` comes last.
    expect([needed[0], needed.at(-1)]).toEqual(['noteTitle', 'businessSituation']);
  },
);
