import type { Person } from '../account/persons.ts';
import { type Answers, needRight, type Posted, Refusal } from '../answers.ts';
import { day, momentIn } from '../calendar.ts';
import type { Office } from '../office.ts';
import type { PoolLead } from './pool.ts';
import { boughtLead, poolLead } from './whose.ts';

/** For each day: numbers of the pool that a broker may look up, and calls to one bought lead. */
const LOOK_UPS = 10;
const CALLS = 10;

const lookedUpBy = ({ leads }: Pick<Office, 'leads'>, { id }: Person) =>
  leads.pool.flatMap((lead) =>
    lead.lookUps.filter(({ personId }) => personId === id).map(({ moment }) => ({ lead, moment })),
  );

const isLookedUpToday = ({ lookUps }: PoolLead, { id }: Person) => {
  const today = momentIn(day());
  return lookUps.some(({ personId, moment }) => personId === id && moment >= today);
};

/** A number that he looks up again on the same day counts once. */
const lookUpsLeft = ({ leads }: Pick<Office, 'leads'>, person: Person) =>
  LOOK_UPS - [...leads.pool, ...leads.taken].filter((lead) => isLookedUpToday(lead, person)).length;

/** A number of the platform. For some time it leads to the customer. */
const virtualNumber = (id: string) => ({ virtualNumber: String(17_000_000_000 + Number(id)) });

type Call = Posted<'/security/clue/clue/saveClueContactRecord'>;

function lookUp(ask: Call) {
  const { office, person } = ask;
  needRight(person, 'KIV_SHARE_CLUE_VIEW_CALLER');
  const lead = poolLead(ask, ask.body.clueId);
  if (!isLookedUpToday(lead, person) && lookUpsLeft(office, person) <= 0)
    throw new Refusal('E0001', '今日可查看的线索号码已用完');
  lead.lookUps.push({ personId: person.id, moment: Date.now() });
  return virtualNumber(lead.id);
}

function callPackageLead(ask: Call) {
  const lead = boughtLead(ask, ask.body.clueManagementId);
  if (lead.calls.filter((date) => date === day()).length >= CALLS)
    throw new Refusal('E0001', '今日联系该客户的次数已达上限');
  lead.calls.push(day());
  if (lead.tag === 'NOT_CONTACT') lead.tag = 'CONTACTED';
  return virtualNumber(lead.id);
}

export const callAnswers: Answers = {
  'POST /security/clue/clue/saveClueContactRecord': (ask) =>
    ask.body.clueManagementId ? callPackageLead(ask) : lookUp(ask),
  'GET /security/clue/clue/getClueContactRecordCount': ({ office, person }) => lookUpsLeft(office, person),

  /** The office doesn't see calls, so it counts every number that was looked up as called. */
  'GET /security/clue/clue/checkClueDialed'({ office, person }) {
    const [last] = lookedUpBy(office, person).toSorted((one, other) => other.moment - one.moment);
    return !!last && !last.lead.customerTag;
  },
};
