/*
 * Answers what brokers ask about the shared pool: the filtered list, the counts beside the
 * filters, whether a lead can be taken, the form it fills in, and the tag set after a call.
 * Numbers leave the list masked, and who has looked one up is read from the lead's `lookUps`,
 * which also decides who may set a tag. Taking a lead begins with poolLeadToTake, both for the
 * check and for the form.
 */
import type { PoolLeadForCustomer } from '../../app/domain/customers/customerSources.ts';
import {
  businessType,
  clueCustomerTags,
  clueLevelList,
  type PoolFilterOption,
  type ShareClueRecord,
  transferList,
} from '../../app/domain/leads/poolLeads.ts';
import type { Sent } from '../../app/domain/replies/replies.ts';
import type { Person } from '../account/persons.ts';
import { type Answers, page, Refusal, withRight } from '../answers.ts';
import { day, minuteOf, momentIn } from '../calendar.ts';
import { cities } from '../geography/cities.ts';
import { masked } from '../houses/masked.ts';
import { hasEntry } from '../tables/entries.ts';
import { choicesIn, matcher } from '../tables/matching.ts';
import { described } from './labels.ts';
import type { PoolLead } from './pool.ts';
import { poolLead, poolLeadToTake } from './whose.ts';

/**
 * Goes by the calendar day and not by the last 24 hours, so a look from late yesterday no longer
 * counts in the morning.
 */
const isToday = (moment: number) => moment >= momentIn(day());
const lookUpsOf = ({ lookUps }: PoolLead, person: Person) =>
  lookUps.filter(({ personId }) => personId === person.id);

/**
 * The three lists pass a lead whose value is among those wanted. `isViewToday` looks at this
 * broker's own looks alone, and lets each lead pass when it is false.
 */
const matches = matcher<PoolLead, Sent<'/security/shareclue/shareclue/pageShareClue'>>({
  shareClueBusinessTypes: ({ type }, wanted) => wanted.includes(type),
  transferWays: ({ way }, wanted) => wanted.includes(way),
  clueLevels: ({ level }, wanted) => wanted.includes(level),
  isViewToday: (lead, wanted, _query, person) =>
    !wanted || lookUpsOf(lead, person).some(({ moment }) => isToday(moment)),
});

/**
 * The value must be among the options: a lead with an unknown one would make the whole list fail
 * here.
 */
const labelOf = (options: readonly PoolFilterOption[], wanted: string) =>
  options.find(({ value }) => value === wanted)!.label;

/**
 * `isView` is true once anybody has looked up the number, `isCustomerTag` only if this broker has.
 * The second is the same condition that setting a tag requires, so the two must change together.
 */
const poolRecord = (lead: PoolLead, person: Person): ShareClueRecord => ({
  id: lead.id,
  shareClueNo: lead.shareClueNo,
  // Brokers look it up one by one, and each look is counted.
  callerId: masked(lead.callerNumber),
  clueLevelDesc: labelOf(clueLevelList, lead.level),
  isView: lead.lookUps.length > 0,
  transferWayDesc: labelOf(transferList, lead.way),
  // Not known for every lead.
  shareClueBusinessTypeDesc: lead.way === 'OTHER' ? null : labelOf(businessType, lead.type),
  transferTimeDesc: minuteOf(lead.transferMoment),
  customerTagDesc: lead.customerTag && clueCustomerTags[lead.customerTag],
  isCustomerTag: lookUpsOf(lead, person).length > 0,
});

/**
 * Counts over the whole pool, whatever filters are set. An option without `countText` gets no
 * entry, and the others appear under that name.
 */
const countedBy = (pool: PoolLead[], options: readonly PoolFilterOption[], field: 'type' | 'way' | 'level') =>
  Object.fromEntries(
    options.flatMap(({ value, countText }) =>
      countText ? [[countText, pool.filter((lead) => lead[field] === value).length]] : [],
    ),
  );

/** Fills in the form of a new customer. */
function orderFrom({ garden, type, callerNumber }: PoolLead): PoolLeadForCustomer {
  // `BUILDING_SHARE` becomes a LEASE of a GARDEN with the intention SHARE. `SHOP_SALE` becomes a
  // TRANSACTION of a SHOP and has no `intentionType` at all.
  const [use, deal] = type.split('_');
  return described({
    businessSegmentsEnum: deal === 'SALE' ? 'TRANSACTION' : 'LEASE',
    customerTypeEnum: 'PLATFORM',
    requirementTypeEnum: use === 'BUILDING' ? 'GARDEN' : (use as 'SHOP' | 'FACTORY'),
    ...(deal !== 'SALE' && { intentionType: deal === 'SHARE' ? ('SHARE' as const) : ('NORMAL' as const) }),
    orderChannelEnum: 'VMRA',
    orderSourceEnum: 'EXTRANET_PC',
    callerNumber,
    intentionCityIds: cities.find(({ code }) => code === garden.cityCode)!.id,
    intentionCityName: garden.cityName,
    intentionRegionIds: garden.regionId,
    intentionRegionNames: garden.regionName,
    intentionBusinessAreaIds: garden.businessAreaId,
    intentionBusinessAreaNames: garden.businessAreaName,
    minArea: 100,
    maxArea: 200,
    minTotalRent: 0,
    maxTotalRent: 0,
    minUnitRent: 0,
    maxUnitRent: 0,
  } as const);
}

export const poolAnswers: Answers = {
  'GET /security/shareclue/shareclue/pageShareClue': withRight(
    'KIV_ORDER_SELECT',
    ({ office, person, query }) => {
      const wanted = choicesIn(query);
      const found = page(
        office.leads.pool.filter((lead) => matches(lead, wanted, person)),
        query,
      );
      // Made after paging, so the labels and the mask are worked out just for the leads that are
      // sent.
      return { ...found, items: found.items.map((lead) => poolRecord(lead, person)) };
    },
  ),

  'GET /security/shareclue/shareclue/getShareClueCount': withRight(
    'KIV_ORDER_SELECT',
    ({ office: { leads } }) => ({
      shareClueRoomTypeCount: countedBy(leads.pool, businessType, 'type'),
      shareClueTransferWayCount: countedBy(leads.pool, transferList, 'way'),
      shareClueClueLevelCount: countedBy(leads.pool, clueLevelList, 'level'),
    }),
  ),

  'GET /security/shareclue/shareclue/checkTransfer'(ask) {
    // The server answers this "no" as a success with a message.
    if (poolLeadToTake(ask, ask.query.id).isReserved)
      throw new Refusal('C0000', '其他经纪人正在联系该客户，暂时无法转私', false);
    // Reached only if the lead may be taken and is not reserved. A reserved one answers with the
    // result false under a success code, so a client has to look at the result and not just at the
    // status.
    return true;
  },

  'GET /security/shareclue/shareclue/initOrderInfoByShareClueId': (ask) =>
    orderFrom(poolLeadToTake(ask, ask.query.id)),

  'POST /security/shareclue/shareclue/updateShareClueByCustomerTag'(ask) {
    const { person, body } = ask;
    const lead = poolLead(ask, body.id);
    // The tag tells how a call went, so the broker must have seen the number first. A look by a
    // colleague does not help him.
    if (!lookUpsOf(lead, person).length) throw new Refusal('E0001', '请先查看号码并联系客户');
    if (!hasEntry(clueCustomerTags, body.customerTag)) throw new Refusal('E0001', '请选择客户标记');
    // There is one tag for the lead and not one for each broker, so a new one replaces what a
    // colleague has set, and others see it in their lists.
    lead.customerTag = body.customerTag;
    return true;
  },
};
