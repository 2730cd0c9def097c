/*
 * Invents the customer packages that the first broker has bought, following two fixed plans. Each
 * plan says which leads have come, in what state and how many hours ago. A lead that has become a
 * customer is tied to a real order of the broker, if a fitting one is left, and takes its phone,
 * type and time from it; the others are made up with dice. Customers must therefore be open before
 * openPackages runs.
 */
import type { PackageClueTag } from '../../app/domain/leads/packageLeads.ts';
import type { BusinessLeaseType } from '../../app/domain/leads/poolLeads.ts';
import { atWork, DAY, HOUR, MINUTE } from '../calendar.ts';
import type { Order } from '../customers/order.ts';
import { buys, uses } from '../customers/wantedHouses.ts';
import { cities } from '../geography/cities.ts';
import { sites } from '../houses/stock/sites.ts';
import { diceOf } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { phoneOf } from './ownLeads.ts';

type Pushed = [tag: PackageClueTag, hoursAgo: number];
type Plan = {
  regionName: string;
  name: string;
  /**
   * What the package promises in total. The first plan has 15 with 10 pushed so far, the second
   * has had its full 6.
   */
  customersQuantity: number;
  kinds: BusinessLeaseType[];
  /**
   * The place in this list becomes part of the lead's id, so putting an entry in the middle
   * renames those after it, and their dice change too.
   */
  pushed: Pushed[];
};

/** Hours after which nobody can complain about a lead any more. */
const TOO_LATE = 73;

const plans: Plan[] = [
  {
    regionName: '福田区',
    name: '福田写字楼潜客包',
    customersQuantity: 15,
    kinds: ['BUILDING_RENT', 'BUILDING_RENT', 'BUILDING_SALE', 'BUILDING_SHARE'],
    pushed: [
      ['NOT_CONTACT', 1],
      ['NOT_CONTACT', 4],
      ['CONTACTED', 7],
      ['REISSUE_CLUE', 20],
      ['IN_THE_COMPLAINT', 26],
      ['NOT_CONTACT', 29],
      ['CONTACTED', 47],
      ['TRANSFER_PRIVATE', 52],
      ['CONTACTED', TOO_LATE],
      ['TRANSFER_PRIVATE', 98],
    ],
  },
  {
    regionName: '宝安区',
    name: '宝安商铺厂房潜客包',
    customersQuantity: 6,
    kinds: ['SHOP_RENT', 'FACTORY_RENT', 'SHOP_SALE', 'FACTORY_SALE'],
    pushed: [
      ['NOT_CONTACT', 2],
      ['CONTACTED', 30],
      ['NOT_CONTACT', 76],
      ['REISSUE_CLUE', 100],
      ['CONTACTED', 120],
      ['TRANSFER_PRIVATE', 150],
    ],
  },
];

/**
 * A share comes first, whatever else the order says. An order without a `requirementTypeEnum`
 * counts as GARDEN.
 */
const kindOf = ({ intentionType, requirementTypeEnum, businessSegmentsEnum }: Order) =>
  (intentionType === 'SHARE'
    ? 'BUILDING_SHARE'
    : `${uses[requirementTypeEnum ?? 'GARDEN']!}_${buys(businessSegmentsEnum) ? 'SALE' : 'RENT'}`) as BusinessLeaseType;

/** Packages run for a month, or until all of their leads have come. */
const suits = (order: Order, { kinds, regionName }: Plan) =>
  order.cameIn > Date.now() - 40 * DAY &&
  kinds.includes(kindOf(order)) &&
  order.intentionCityCode === 'SHENZHEN' &&
  [regionName, '不限'].includes(order.intentionRegionNames);

/** `order` is the customer that the lead has become. */
function openLead(
  id: string,
  { regionName, kinds }: Plan,
  [tag, hoursAgo]: Pushed,
  now: number,
  order?: Order,
) {
  const dice = diceOf(`package lead ${id}`);
  // With an order the type is the customer's, so that lead and customer agree. Otherwise a kind
  // listed twice in the plan comes up more often.
  const businessType = order ? kindOf(order) : dice('businessType').pick(kinds);
  // `BUILDING_SHARE` and `BUILDING_RENT` both start with BUILDING, so the first part of the type
  // alone decides which towers fit.
  const { garden } = dice('garden').pick(
    sites.filter(
      (site) => site.garden.regionName === regionName && businessType.startsWith(site.tower.actualUse),
    ),
  );
  // Some would take any place in the region, and of some no place is known at all.
  const knowsArea = !order && dice('knows area').chance(0.7);
  // The ids 106 and 206 end in 6, so these leads have a city but neither region nor business area.
  const knowsPlace = Number(id) % 10 !== 6;
  // Goes back a little from the time the customer came in, so a lead is always older than the
  // customer made of it.
  const moment = (order?.cameIn ?? now - hoursAgo * HOUR) - dice('pause').between(1, 50) * MINUTE;
  // A TRANSFER_PRIVATE lead for which no order was left becomes CONTACTED, because that state must
  // not appear without an `orderId`.
  return {
    id,
    customerNumber: order?.contacts[0].phone ?? phoneOf(dice, id.endsWith('05')),
    businessType,
    tag: tag === 'TRANSFER_PRIVATE' && !order ? 'CONTACTED' : tag,
    orderId: order?.orderId ?? null,
    // That one is just so old, also at night.
    allocateTime: hoursAgo === TOO_LATE ? moment : atWork(moment, now),
    cityId: cities.find(({ code }) => code === garden.cityCode)!.id,
    cityCode: garden.cityCode,
    cityName: garden.cityName,
    areaId: knowsPlace ? garden.regionId : null,
    areaName: knowsPlace ? garden.regionName : null,
    businessAreaId: knowsPlace && knowsArea ? garden.businessAreaId : null,
    businessAreaName: knowsPlace && knowsArea ? garden.businessAreaName : null,
    /** A day for each call, so that the calls of one day can be counted. */
    calls: [] as string[],
  };
}

/** Only the first broker has bought packages. Some of his customers have come from them. */
export function openPackages({ account, customers }: Pick<Office, 'account' | 'customers'>) {
  const [{ id: ownerId }] = account.persons;
  const now = Date.now();
  // Newest first, so that the most recent customers are handed out before older ones.
  const fromPackages = customers.list
    .filter((order) => order.orderPersonId === ownerId && order.intoLineTypeEnum === 'CUSTOMER_BAG')
    .toSorted((one, other) => other.cameIn - one.cameIn);
  return plans.map((plan, index) => {
    const { name, regionName, customersQuantity, pushed } = plan;
    // The two plans have no kind in common, so one order cannot end up in both packages, even if
    // its region is open.
    const suited = fromPackages.filter((order) => suits(order, plan));
    const leads = pushed.map((one, place) => {
      // Plan 0, place 2 gives 103. openLead looks at the last digits: 05 gets a landline and 6 an
      // unknown place.
      const id = `${index + 1}${String(place + 1).padStart(2, '0')}`;
      // `shift` takes each order once. When none is left it gives undefined, and openLead then
      // makes up the lead.
      return openLead(id, plan, one, now, one[0] === 'TRANSFER_PRIVATE' ? suited.shift() : undefined);
    });
    // Sorted only now, because a lead with an order takes its time from there and may no longer
    // stand where its plan put it.
    return {
      orderPackageRelationId: String(4101 + index),
      ownerId,
      name,
      regionName,
      customersQuantity,
      leads: leads.toSorted((one, other) => other.allocateTime - one.allocateTime),
    };
  });
}

export type LeadPackage = ReturnType<typeof openPackages>[number];
export type PackageLead = LeadPackage['leads'][number];
