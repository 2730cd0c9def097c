/*
 * Invents what a visitor did in a broker's shop, as texts with HTML emphasis. openInteractions
 * walks back in time from the latest moment and draws a deed and a house for each step; the deed
 * gives kind and text, the loop adds the moment. Visitors are sorted by their first entry, so
 * amount must be at least 1, and houses mustn't be empty.
 */
import type { VisitorDataCounts } from '../../../app/domain/leads/visitors.ts';
import { atWork, MINUTE } from '../../calendar.ts';
import { shortName } from '../../geography/gardens.ts';
import type { House } from '../../houses/stock/house.ts';
import type { FieldDice } from '../../invention/dice.ts';

type Interaction = { kind: keyof VisitorDataCounts | 'search'; moment: number; text: string };

const strong = (text: string) => `<strong class='strong'>${text}</strong>`;

const houseText = ({ garden, tower, coveredArea }: House) =>
  strong(`${shortName(garden)}${tower.name} ${coveredArea}㎡`);

/** The next round number: 150 for 128. */
function above(value: number) {
  // The step is 5 at the second digit: 1200 has four digits, so 500, and 1201 / 500 rounded up
  // gives 3 * 500 = 1500. Adding 1 keeps the result above a value that is round already: 150 gives
  // 200.
  const step = 5 * 10 ** (String(Math.floor(value)).length - 2);
  return Math.ceil((value + 1) / step) * step;
}

type Deed = (house: House) => Omit<Interaction, 'moment'>;

const looks: Deed = (house) => ({ kind: 'visitRoom', text: `浏览了您的房源${houseText(house)}` });
const looksLonger: Deed = (house) => ({ ...looks(house), text: `${looks(house).text}，停留超过1分钟` });
const readsCard: Deed = () => ({ kind: 'visitCard', text: `查看了您的${strong('微名片')}` });

/** What visitors typed may look like HTML, as "<" does here. The app has to show it as it is. */
const deeds: Deed[] = [
  ...[looks, looks, looks, looks, looksLonger, looksLonger, readsCard, readsCard],
  (house) => ({ kind: 'shareRoom', text: `把您的房源${houseText(house)}分享给了微信好友` }),
  () => ({ kind: 'shareCard', text: `把您的${strong('微名片')}分享给了微信好友` }),
  ({ garden, tower }) => ({ kind: 'search', text: `在您的店铺搜索了${shortName(garden)}${tower.name}` }),
  ({ coveredArea, unitPrice }) => ({
    kind: 'search',
    text: `在您的店铺筛选了面积<${above(coveredArea)}㎡且单价<${above(unitPrice)}元的房源`,
  }),
];

/** Newest first: some visits, in each of which he did several things. */
export function openInteractions(dice: FieldDice, amount: number, latest: number, houses: House[]) {
  let moment = latest;
  return Array.from({ length: amount }, (_, count): Interaction => {
    const { chance, between } = dice(`pause ${count}`);
    // The first deed keeps the latest moment. After it, a pause of 1 to 9 minutes stays within a
    // visit, and one of 60 to 1500 leads to an earlier visit.
    if (count) moment -= (chance(0.7) ? between(1, 9) : between(60, 1500)) * MINUTE;
    const deed = dice(`deed ${count}`).pick(deeds);
    // Only the returned moment goes through atWork. The running one stays as it is, so shifts
    // don't add up.
    return { ...deed(dice(`house ${count}`).pick(houses)), moment: atWork(moment) };
  });
}
