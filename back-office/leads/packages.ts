import {
  type LeadPackageRecord,
  type PackageClueTag,
  packageClueTags,
  type PackageLeadRow,
} from '../../app/domain/leads/packageLeads.ts';
import { type BusinessLeaseType, businessType } from '../../app/domain/leads/poolLeads.ts';
import { type Answers, type Asker, withRight } from '../answers.ts';
import { HOUR, minuteOf } from '../calendar.ts';
import { isCustomerOf, customerWith } from '../customers/whose.ts';
import { cities } from '../geography/cities.ts';
import { gardens } from '../geography/gardens.ts';
import { diceOf } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { ownPackage, packagesOf } from './whose.ts';

type Pushed = [tag: PackageClueTag, hoursAgo: number];
type Plan = {
  regionName: string;
  name: string;
  customersQuantity: number;
  kinds: BusinessLeaseType[];
  pushed: Pushed[];
};

const plans: Plan[] = [
  {
    regionName: '福田区',
    name: '福田写字楼潜客包',
    customersQuantity: 15,
    kinds: ['BUILDING_RENT', 'BUILDING_RENT', 'BUILDING_SALE'],
    pushed: [
      ['NOT_CONTACT', 1],
      ['NOT_CONTACT', 4],
      ['CONTACTED', 7],
      ['REISSUE_CLUE', 20],
      ['IN_THE_COMPLAINT', 26],
      ['NOT_CONTACT', 29],
      ['CONTACTED', 47],
      ['TRANSFER_PRIVATE', 52],
      // An hour too late for a complaint, which is possible for 72 hours.
      ['CONTACTED', 73],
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

/** Some leave a landline number. */
const phoneOf = (id: string) => (id.endsWith('05') ? '83880021' : String(13_500_000_000 + Number(id) * 4321));

function openLead(id: string, { regionName, kinds }: Plan, [tag, hoursAgo]: Pushed, orderId: string | null) {
  const dice = diceOf(`package lead ${id}`);
  const garden = dice('garden').pick(gardens.filter((one) => one.regionName === regionName));
  const kind = dice('businessType').pick(kinds);
  // Some would take any place in the region, and of some no place is known at all.
  const knowsArea = dice('knows area').chance(0.7);
  const knowsPlace = Number(id) % 10 !== 6;
  return {
    id,
    customerNumber: phoneOf(id),
    businessType: kind,
    tag,
    orderId,
    allocateTime: Date.now() - hoursAgo * HOUR,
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
  const fromPackages = customers.list
    .filter((order) => order.orderPersonId === ownerId && order.intoLineTypeEnum === 'CUSTOMER_BAG')
    .map(({ orderId }) => orderId);
  return plans.map((plan, index) => {
    const orderPackageRelationId = String(4101 + index);
    const { name, regionName, customersQuantity } = plan;
    const leads = plan.pushed.map((pushed, place) => {
      const isCustomer = pushed[0] === 'TRANSFER_PRIVATE';
      const id = `${index + 1}${String(place + 1).padStart(2, '0')}`;
      return openLead(id, plan, pushed, isCustomer ? (fromPackages.shift() ?? null) : null);
    });
    return { orderPackageRelationId, ownerId, name, regionName, customersQuantity, leads };
  });
}

type LeadPackage = ReturnType<typeof openPackages>[number];
export type PackageLead = LeadPackage['leads'][number];

/** A customer who was allocated to a colleague is left out: the broker may not open him. */
const customerOf = ({ office, person }: Asker, { orderId }: PackageLead) =>
  orderId && isCustomerOf(customerWith(office, orderId), person) ? orderId : null;

const packageRecord = (ask: Asker, { ownerId, leads, ...facts }: LeadPackage): LeadPackageRecord => ({
  ...facts,
  pushClueMount: leads.length,
  clueManagementModelList: leads.map(({ calls, ...lead }): PackageLeadRow => ({
    ...lead,
    orderId: customerOf(ask, { calls, ...lead }),
    tagDesc: packageClueTags[lead.tag].text,
    businessTypeDesc: businessType.find(({ value }) => value === lead.businessType)!.label,
    allocateTimeDesc: minuteOf(lead.allocateTime),
    packageName: facts.name,
    orderPackageRelationId: facts.orderPackageRelationId,
  })),
});

export const packageAnswers: Answers = {
  'GET /security/portproduct/clueManagement/selectPackageClueManagement': withRight(
    'KIV_CUSTOMER_BAG_SELECT',
    (ask) => packagesOf(ask).map((one) => packageRecord(ask, one)),
  ),
  'GET /security/portproduct/clueManagement/selectPackageDetail': withRight(
    'KIV_CUSTOMER_BAG_SELECT',
    (ask) => packageRecord(ask, ownPackage(ask, ask.query.id)),
  ),
};
