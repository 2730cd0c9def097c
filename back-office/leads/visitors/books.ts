import type { ActualUse } from '../../../app/domain/houses/houses.ts';
import type { VisitorTagModel } from '../../../app/domain/leads/visitors.ts';
import type { Person } from '../../account/persons.ts';
import type { Asker } from '../../answers.ts';
import { atWork, DAY, day, HOUR, momentIn } from '../../calendar.ts';
import type { House } from '../../houses/stock/house.ts';
import { isOffered } from '../../houses/stock/isOffered.ts';
import { diceOf, type FieldDice } from '../../invention/dice.ts';
import { nicknames } from '../../invention/nicknames.ts';
import type { Office } from '../../office.ts';
import { picture } from '../../pictures/address.ts';
import { roomsFor } from '../../viewings/rooms.ts';
import { openInteractions } from './interactions.ts';

type Known = Pick<Office, 'account' | 'houses' | 'customers'>;
type Follow = { content: string; personName: string; moment: number };

const words: Record<ActualUse, [requirement: string, name: string]> = {
  BUILDING: ['BUILDING', '办公室'],
  LIVINGBUILDING: ['BUILDING', '办公室'],
  SHOP: ['SHOP', '商铺'],
  FACTORY: ['FACTORY', '厂房'],
};

/** Some houses of one kind, about as large and if possible in one city. */
function housesFor(dice: FieldDice, houses: House[]) {
  const first = dice('house').pick(houses);
  const away = ({ coveredArea, garden }: House) =>
    Math.abs(Math.log(coveredArea / first.coveredArea)) + Number(garden.cityCode !== first.garden.cityCode);
  return houses
    .filter(
      ({ leaseTypeEnum, actualUseEnum }) =>
        leaseTypeEnum === first.leaseTypeEnum && actualUseEnum === first.actualUseEnum,
    )
    .toSorted((one, other) => away(one) - away(other))
    .slice(0, 5);
}

/** What his broker has written after the last visit. */
function followOf(dice: FieldDice, latest: number, owner: Person, house: House): Follow {
  const how = dice('how').pick(['已加微信，', '已电话联系，', '微信上聊过，']);
  const deal = house.leaseTypeEnum === 'SALE' ? '买' : '租';
  return {
    content: `${how}想${deal}${house.garden.businessAreaName}附近的${words[house.actualUseEnum][1]}`,
    personName: owner.name,
    moment: atWork(latest + (Date.now() - latest) * 0.3),
  };
}

/** A customer of the broker, later than the first `skipped` ones, with those of his houses that suit the customer. */
function someCustomer({ houses, customers }: Known, owner: Person, shown: House[], skipped: number) {
  const shop = { houses: { ...houses, list: shown, products: [] } };
  const own = customers.list.filter(
    (order) => order.orderPersonId === owner.id && order.orderFollowTypeEnum === 'FOLLOWING',
  );
  for (const order of own.slice(skipped)) {
    const ids = roomsFor(shop, order, diceOf(`visits of ${order.orderId}`), 5);
    if (ids.length) return { order, houses: shown.filter(({ roomId }) => ids.includes(roomId)) };
  }
  return undefined;
}

/** `shown` are the broker's houses. */
function openVisitor(office: Known, index: number, hoursAgo: number, owner: Person, shown: House[]) {
  const visitorId = String(700_001 + index);
  const visitorName = index === 5 ? '深圳市溪山软件技术有限公司行政采购部林小姐' : nicknames[index];
  const dice = diceOf(`visitor ${visitorId}`);
  const latest = Date.now() - (hoursAgo + dice('pause').between(0, 300) / 100) * HOUR;
  // Two visitors fill more than a page.
  const amount = index === 2 ? 45 : index === 9 ? 23 : dice('interactions').between(1, 8);
  const customer = index % 10 === 4 ? someCustomer(office, owner, shown, index) : undefined;
  const houses = customer?.houses ?? housesFor(dice, shown);
  const [{ leaseTypeEnum, actualUseEnum }] = houses;
  const interactions = openInteractions(dice, amount, latest, houses);
  const isKnown = index % 5 !== 1;
  return {
    visitorId,
    ownerId: owner.id,
    visitorName,
    imageUrl: index % 7 === 3 ? '' : picture('face', visitorName),
    businessSegments: !isKnown ? '' : leaseTypeEnum === 'SALE' ? 'TRANSACTION' : 'RENT',
    requirementType: isKnown ? words[actualUseEnum][0] : '',
    interactions,
    follows: index % 6 === 1 ? [followOf(dice, latest, owner, houses[0])] : [],
    // The app's list of visitors begins a week ago.
    isRead: dice('read').chance(0.65) || interactions[0].moment < momentIn(day(-7)),
    isBlack: index % 12 === 8,
    /** The customer that he has become. */
    orderId: customer?.order.orderId ?? '',
    tagIds: index % 8 === 0 ? ['1'] : ([] as string[]),
  };
}

export type Visitor = ReturnType<typeof openVisitor>;

/** The first broker's visitors lie some hours apart; the last came more than a week ago. */
export function openVisitors(office: Known) {
  const [first, , , fourth] = office.account.persons;
  const visitorsOf = (owner: Person, from: number, hoursAgo: number[]) => {
    // None of those that have just come in: he may have seen them days ago.
    const shown = office.houses.list.filter(
      (house) =>
        house.expandId === owner.id &&
        isOffered(house) &&
        house.isOnSite &&
        house.cameIn < Date.now() - 14 * DAY,
    );
    return hoursAgo.map((hours, index) => openVisitor(office, from + index, hours, owner, shown));
  };
  const many = Array.from({ length: 58 }, (_, index) => 0.2 + index * 3.1 + (index < 50 ? 0 : 24));
  return [...visitorsOf(first, 0, many), ...visitorsOf(fourth, many.length, [1, 5, 30])];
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
