import {
  type BusinessLeaseType,
  businessType,
  type ClueCustomerTag,
  type ClueLevel,
  clueLevelList,
  type ClueTransferWay,
  transferList,
} from '../../app/domain/leads/poolLeads.ts';
import { atWork, HOUR } from '../calendar.ts';
import type { Garden } from '../geography/gardens.ts';
import { sites } from '../houses/stock/sites.ts';
import { diceOf } from '../invention/dice.ts';
import { type OwnLead, phoneOf } from './ownLeads.ts';

type LookUp = { personId: string; moment: number };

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

export function openPool() {
  // Read only once, so that the leads keep their order.
  const now = Date.now();
  return Array.from({ length: AMOUNT }, (_, index): PoolLead => {
    const id = String(500_001 + index);
    const dice = diceOf(`pool lead ${id}`);
    const type = types[index % types.length];
    const [use] = type.split('_');
    const lead = newPoolLead(id, {
      garden: dice('garden').pick(sites.filter(({ tower }) => tower.actualUse === use)).garden,
      callerNumber: phoneOf(1000 + index, index % 8 === 2),
      type,
      way: ways[index % ways.length],
      level: levels[index % levels.length],
      transferMoment: atWork(now - (index * 1.7 + 0.4) * HOUR, now),
    });
    return { ...lead, isReserved: index === 4, customerTag: index % 13 === 6 ? 'NOT_CONNECTED' : null };
  });
}

/** Adds a lead for which its broker had no use. */
export function throwIntoPool(pool: PoolLead[], lead: OwnLead, garden: Garden) {
  const use =
    lead.demandType ?? (/SHOP|FACTORY/.exec(lead.requirementTypeEnum ?? '')?.[0] as 'SHOP') ?? 'BUILDING';
  const isSale = /SALE|TRANSACTION/.test([lead.businessSegmentsEnum, lead.leaseTypeEnum].join());
  const type =
    lead.leaseTypeEnum === 'SHARE' ? 'BUILDING_SHARE' : (`${use}_${isSale ? 'SALE' : 'RENT'}` as const);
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
