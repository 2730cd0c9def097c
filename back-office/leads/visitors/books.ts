import type { VisitorDataCounts, VisitorTagModel } from '../../../app/domain/leads/visitors.ts';
import type { Person } from '../../account/persons.ts';
import type { Asker } from '../../answers.ts';
import { day, HOUR, MINUTE, momentIn } from '../../calendar.ts';
import { shortName } from '../../geography/gardens.ts';
import type { House } from '../../houses/stock/house.ts';
import { diceOf, type FieldDice } from '../../invention/dice.ts';
import { inventedName } from '../../invention/names.ts';
import type { Office } from '../../office.ts';
import { picture } from '../../pictures/address.ts';

type Interaction = { kind: keyof VisitorDataCounts | 'search'; moment: number; text: string };
type Follow = { content: string; personName: string; moment: number };

const strong = (text: string) => `<strong class='strong'>${text}</strong>`;

const houseText = ({ garden, tower, coveredArea }: House) =>
  strong(`${shortName(garden)}${tower.name} ${coveredArea}㎡`);

/** What visitors typed may look like HTML, as "<" and ";" do here. The app has to show it as it is. */
const interactionKinds: ((house: House) => Omit<Interaction, 'moment'>)[] = [
  () => ({ kind: 'visitCard', text: `查看了您的${strong('微名片')}` }),
  (house) => ({ kind: 'visitRoom', text: `浏览了您的房源${houseText(house)}` }),
  (house) => ({ kind: 'visitRoom', text: `浏览了您的房源${houseText(house)}，停留超过1分钟` }),
  (house) => ({ kind: 'shareRoom', text: `把您的房源${houseText(house)}分享给了微信好友` }),
  () => ({ kind: 'shareCard', text: `把您的${strong('微名片')}分享给了微信好友` }),
  () => ({ kind: 'search', text: '在您的店铺搜索了3#楼;5层' }),
  () => ({ kind: 'search', text: '在您的店铺筛选了面积<200㎡且单价>80元的房源' }),
];

function openInteractions(dice: FieldDice, amount: number, latest: number, houses: House[]) {
  let moment = latest;
  return Array.from({ length: amount }, (_, count): Interaction => {
    if (count) moment -= dice(`pause ${count}`).between(2, 200) * MINUTE;
    return { ...dice(`deed ${count}`).pick(interactionKinds)(dice(`house ${count}`).pick(houses)), moment };
  });
}

const wishes = [
  ['RENT', 'BUILDING'],
  ['', ''],
  ['RENT', 'SHOP'],
  ['TRANSACTION', 'BUILDING'],
  ['RENT', 'FACTORY'],
];

function openVisitor(index: number, hoursAgo: number, owner: Person, houses: House[]) {
  const visitorId = String(700_001 + index);
  const dice = diceOf(`visitor ${visitorId}`);
  const [businessSegments, requirementType] = wishes[index % wishes.length];
  const latest = Date.now() - hoursAgo * HOUR;
  // Two visitors fill more than a page.
  const amount = index === 2 ? 45 : index === 9 ? 23 : dice('interactions').between(1, 8);
  return {
    visitorId,
    ownerId: owner.id,
    visitorName: index === 5 ? '深圳市溪山软件技术有限公司行政采购部林小姐' : inventedName(index + 130),
    imageUrl: index % 7 === 3 ? '' : picture('face', inventedName(index + 130)),
    businessSegments,
    requirementType,
    interactions: openInteractions(dice, amount, latest, houses),
    follows: (index % 6 === 1
      ? [{ content: '已加微信，想看科技园附近的办公室', personName: owner.name, moment: Date.now() - HOUR }]
      : []) as Follow[],
    // The app's list of visitors begins a week ago.
    isRead: index % 3 > 0 || latest < momentIn(day(-7)),
    isBlack: index % 12 === 8,
    /** The customer that he has become. "earlier" is one whom no list has any more. */
    orderId: index % 10 === 4 ? 'earlier' : '',
    tagIds: index % 8 === 0 ? ['1'] : ([] as string[]),
  };
}

export type Visitor = ReturnType<typeof openVisitor>;

/** The first broker's visitors lie some hours apart; the last came more than a week ago. */
export function openVisitors({ account, houses }: Pick<Office, 'account' | 'houses'>) {
  const [first, , , fourth] = account.persons;
  const shown = houses.list.slice(0, 40);
  const many = Array.from({ length: 58 }, (_, index) =>
    openVisitor(index, 0.3 + index * 3.1 + (index < 50 ? 0 : 24), first, shown),
  );
  return [...many, ...[1, 5, 30].map((hoursAgo, index) => openVisitor(58 + index, hoursAgo, fourth, shown))];
}

/** Tags that every broker has. His own ones are kept by his id. */
export const commonTags: VisitorTagModel[] = ['意向强', '待联系', '已看房'].map((name, index) => ({
  id: String(index + 1),
  name,
  type: `COMMON_${index + 1}`,
}));
export const openTags = () => new Map<string, VisitorTagModel[]>();

export const tagsOf = ({ office, person }: Asker) => [
  ...commonTags,
  ...(office.leads.visitorTags.get(person.id) ?? []),
];
