/*
 * Answers a broker's requests about his own leads, and also whether a room is still on offer. The
 * list is cut down to the broker's leads, then to his filters, then to a page, and only then
 * turned into records for the client. A status change goes one of two ways: INVALID puts an entry
 * for the lead into the shared pool and moves the lead itself from `own` to `done`, and any other
 * status is handed to saveCustomer.
 */
import type { ClueRecord } from '../../app/domain/leads/leads.ts';
import type { UselessLead } from '../../app/domain/replies/customers/customers.ts';
import type { Sent } from '../../app/domain/replies/replies.ts';
import { type Answers, type Asker, needRight, page, Refusal, withRight } from '../answers.ts';
import { minuteOf } from '../calendar.ts';
import { saveCustomer } from '../customers/saving.ts';
import { gardens } from '../geography/gardens.ts';
import { hasEntry } from '../tables/entries.ts';
import { choicesIn, matcher } from '../tables/matching.ts';
import { described } from './labels.ts';
import type { OwnLead } from './ownLeads.ts';
import { throwIntoPool } from './pool.ts';
import { ownLead } from './whose.ts';

/**
 * Serves both as the choices offered to the broker and as the check on what he sends, so a new
 * entry is at once shown and accepted.
 */
export const reasons = {
  EMPTY_NUMBER: '空号/停机',
  NO_NEED: '客户无需求',
  PEER: '中介同行',
  HARASS: '广告骚扰',
  REPEATED: '重复线索',
  OTHER: '其他',
};

/**
 * `ownerId` and `callMoment` are taken out, so they never reach the client; the moment goes out as
 * the text `callTime`.
 */
const leadRecord = ({ ownerId, callMoment, ...lead }: OwnLead): ClueRecord =>
  described({ ...lead, callTime: minuteOf(callMoment) });

/**
 * The checks throw before the first change, so a refused request leaves the lead, the pool and
 * `done` as they were.
 */
function turnInvalid(ask: Asker & { body: UselessLead }) {
  const { office, body } = ask;
  const lead = ownLead(ask, body.clueId);
  if (!hasEntry(reasons, body.orderInvalidReasonEnum) || !body.remark.trim())
    throw new Refusal('E0001', '请填写无效原因和备注');
  // Leads from callers name an area but no building, so nothing is found for them. The first
  // garden then stands in, as a pool lead needs one.
  const garden = gardens.find(({ gardenId }) => gardenId === lead.gardenId) ?? gardens[0];
  throwIntoPool(office.leads.pool, lead, garden);
  // Puts a new array in place of the old one, so read `office.leads.own` afresh and do not keep it
  // across requests.
  office.leads.own = office.leads.own.filter((each) => each !== lead);
  office.leads.done.push(lead);
  return null;
}

/** The list always sends the same type. */
const matches = matcher<OwnLead, Omit<Sent<'/security/clue/clue/pageClue'>, 'type'>>({
  // Without the wish each lead passes. With it BUSY counts as unanswered too, not just NO_ANSWER.
  noAnswered: ({ ticketDispositionEnum }, wanted) => !wanted || ticketDispositionEnum !== 'ANSWERED',
});

export const ownAnswers: Answers = {
  'GET /security/clue/clue/pageClue': withRight('KIV_ORDER_SELECT', ({ office, person, query }) => {
    const wanted = choicesIn(query);
    const found = page(
      office.leads.own.filter((lead) => lead.ownerId === person.id && matches(lead, wanted, person)),
      query,
    );
    return { ...found, items: found.items.map(leadRecord) };
  }),

  'POST /security/clue/clue/changeClueStatus'(ask) {
    const { body, person } = ask;
    // Leaves before the check of KIV_ORDER_ADD: giving up a lead needs no right to add customers,
    // but the lead must be his own.
    if (body.clueStatus === 'INVALID') return turnInvalid({ ...ask, body });
    needRight(person, 'KIV_ORDER_ADD');
    return saveCustomer({ ...ask, body });
  },

  'GET /openapi/combo/enums/queryOrderInvalidReasonEnumForKiv': () =>
    Object.entries(reasons).map(([id, name]) => ({ id, name })),

  'POST /security/room/room/checkRoomInvalid'({ office: { houses }, body }) {
    // A shared room is looked for among the products by its own id. A house must also still have
    // its lease type as its status: one for RENT whose status is RENTED gives "no".
    const isThere =
      body.roomTypeEnum === 'SHARE'
        ? houses.products.some(({ shareRoomId }) => shareRoomId === body.roomId)
        : houses.list.some(
            ({ roomId, leaseTypeEnum, roomStatusEnum }) =>
              roomId === body.roomId &&
              leaseTypeEnum === body.roomTypeEnum &&
              roomStatusEnum === leaseTypeEnum,
          );
    // The server answers this "no" as a success with a message.
    if (!isThere) throw new Refusal('C0000', '该房源已下架', false);
    return true;
  },
};
