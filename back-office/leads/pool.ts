/*
 * Builds the pool of leads shared by brokers and adds to it later. openPool deals out types, ways
 * and levels evenly in mixed order, then gives each lead a garden, a number and a time, newest
 * first. throwIntoPool translates a broker's own lead into the terms of the pool and puts it in
 * front. Both go through newPoolLead, so they start from the same empty state of look-ups, tag and
 * reservation.
 */
import {
  type BusinessLeaseType,
  businessType,
  type ClueCustomerTag,
  type ClueLevel,
  clueLevelList,
  type ClueTransferWay,
  transferList,
} from '../../app/domain/leads/poolLeads.ts';
import { crewOf } from '../account/persons.ts';
import { atWork, HOUR } from '../calendar.ts';
import type { Garden } from '../geography/gardens.ts';
import { sites } from '../houses/stock/sites.ts';
import { diceFor, diceOf } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { type OwnLead, phoneOf } from './ownLeads.ts';

/**
 * Kept on the lead itself, one for each look at the number, and read to tell who has seen it and
 * when.
 */
type LookUp = { personId: string; moment: number };

/**
 * Leaves out options with an empty value, since no lead can be of such a type, way or level.
 */
const valuesOf = <Value extends string>(options: readonly { value: Value }[]) =>
  options.map(({ value }) => value).filter((value): value is Exclude<Value, ''> => !!value);
const types = valuesOf(businessType);
const ways = valuesOf(transferList);
const levels = valuesOf(clueLevelList);

/** Enough for two pages under every entry of every filter. */
const AMOUNT = 7 * 43;

type Facts = {
  garden: Garden;
  callerNumber: string;
  type: BusinessLeaseType;
  way: ClueTransferWay;
  level: ClueLevel;
  transferMoment: number;
};

/**
 * `facts` differ from lead to lead; the three fields after them are the ones that change while
 * brokers work with it.
 */
const newPoolLead = (id: string, facts: Facts) => ({
  id,
  shareClueNo: `GX${id}`,
  ...facts,
  customerTag: null as ClueCustomerTag | null,
  lookUps: [] as LookUp[],
  /** Another broker is talking to the customer, so nobody can take the lead now. */
  isReserved: false,
});

export type PoolLead = ReturnType<typeof newPoolLead>;

/** The same number of each, in no fixed order. */
function shuffled<Value>(values: readonly Value[], name: string) {
  const { between } = diceFor(name);
  // Goes round the values, so their counts differ by one at most: 301 places and seven values make
  // 43 of each.
  const left = Array.from({ length: AMOUNT }, (_, index) => values[index % values.length]);
  // Each draw takes its value out of `left`, so the mixing changes the order but not the counts.
  return Array.from({ length: AMOUNT }, () => left.splice(between(0, left.length - 1), 1)[0]);
}

export function openPool({ account }: Pick<Office, 'account'>) {
  // Without the first broker: he starts with no number looked up, and his looks for the day are
  // all still to come.
  const colleagues = crewOf(account.persons).slice(1);
  const type = shuffled(types, 'types in the pool');
  const way = shuffled(ways, 'ways into the pool');
  const level = shuffled(levels, 'levels in the pool');
  // Read only once, so that the leads keep their order.
  const now = Date.now();
  // Each lead is 1.7 hours older than the one before, plus a part of that step between 1 and 99
  // hundredths. The part stays under one, so the order is newest first before atWork moves the
  // times.
  return Array.from({ length: AMOUNT }, (_, index): PoolLead => {
    const id = String(500_001 + index);
    const dice = diceOf(`pool lead ${id}`);
    // `SHOP_RENT` gives SHOP, and the garden is then picked among sites whose tower has that use.
    const [use] = type[index].split('_');
    const lead = newPoolLead(id, {
      garden: dice('garden').pick(sites.filter(({ tower }) => tower.actualUse === use)).garden,
      callerNumber: phoneOf(dice, dice('landline').chance(0.1)),
      type: type[index],
      way: way[index],
      level: level[index],
      transferMoment: atWork(now - (index + dice('pause').between(1, 99) / 100) * 1.7 * HOUR, now),
    });
    // Only who has looked up the number can say that nobody answered.
    const callerId = dice('called').chance(0.1) ? dice('caller').pick(colleagues).id : '';
    // A look-up and its tag come together or not at all: an empty `callerId` spreads nothing, and
    // the defaults stay. One fixed lead is reserved, so that this case can be found.
    return {
      ...lead,
      isReserved: index === 4,
      ...(callerId && {
        lookUps: [{ personId: callerId, moment: lead.transferMoment }],
        customerTag: 'NOT_CONNECTED',
      }),
    };
  });
}

/** Adds a lead for which its broker had no use. */
export function throwIntoPool(pool: PoolLead[], lead: OwnLead, garden: Garden) {
  // Takes the first that is known: the demand, then SHOP or FACTORY from the requirement. GARDEN
  // or nothing at all ends as BUILDING.
  const use =
    lead.demandType ?? (/SHOP|FACTORY/.exec(lead.requirementTypeEnum ?? '')?.[0] as 'SHOP') ?? 'BUILDING';
  // Either field can tell a sale. A missing one joins as empty text: no segment with
  // `FACTORY_SALE` gives ",FACTORY_SALE", which still matches.
  const isSale = /SALE|TRANSACTION/.test([lead.businessSegmentsEnum, lead.leaseTypeEnum].join());
  const type =
    lead.leaseTypeEnum === 'SHARE' ? 'BUILDING_SHARE' : (`${use}_${isSale ? 'SALE' : 'RENT'}` as const);
  // In front, because its time is now and the pool runs from new to old. The leading 7 turns
  // 300001 into 7300001, which keeps clear of the pool's own ids from 500001 on.
  pool.unshift(
    newPoolLead(`7${lead.clueId}`, {
      garden,
      callerNumber: lead.callerNumber,
      type,
      way: lead.ticketDispositionEnum === 'ANSWERED' ? 'MANUAL_INVALID' : 'NOTANSWERED_INVALID',
      level: 'LEVEL_D_CLUE',
      transferMoment: Date.now(),
    }),
  );
}
