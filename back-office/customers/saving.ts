/*
 * Stores customers from the form, new ones as well as edited ones. `factsIn` checks and converts
 * what was sent, and `newOrder` supplies the rest. For a new customer both are joined into one
 * order and pushed onto `office.customers.list`. An edit puts only the form's facts over the
 * existing order, so its class, owner and history stay.
 */
import type { SentCustomer } from '../../app/domain/customers/sentCustomer.ts';
import { crewOf, type Person } from '../account/persons.ts';
import { type Answers, type Asker, Refusal, withRight } from '../answers.ts';
import { sourceOf } from '../leads/conversion.ts';
import { notifyBroker } from '../workbench/notifications/notifyBroker.ts';
import { needTime, typedNumber } from '../typed.ts';
import type { Order } from './order.ts';
import { customerToWorkOn } from './whose.ts';

/**
 * These are copied as text. `satisfies` keeps the literal names for `each` and rejects any that
 * `SentCustomer` doesn't have.
 */
const texts = [
  'customerName',
  'companyName',
  'orderCompanyIndustryEnum',
  'orderThirdPlatformEnum',
  'orderThirdPlatformAccount',
  'requirement',
  'customerTypeEnum',
  'orderChannelEnum',
  'orderSourceEnum',
  'orderLineTypeEnum',
  'lineRoom',
  'portPersonId',
  'portPersonName',
  'businessSegmentsEnum',
  'requirementTypeEnum',
  'intentionType',
  'roomDecorationEnum',
  'intentionCityId',
  'intentionCityCode',
  'intentionCityName',
  'intentionRegionIds',
  'intentionRegionNames',
  'intentionBusinessAreaIds',
  'intentionBusinessAreaNames',
  'intentionGardenIds',
  'intentionGardenNames',
  'intentionWebsiteIds',
  'intentionWebsiteNames',
] as const satisfies (keyof SentCustomer)[];
/**
 * These go through `typedNumber` instead of being copied.
 */
const numbers = [
  'minArea',
  'maxArea',
  'minWorkStation',
  'maxWorkStation',
  'minTotalRent',
  'maxTotalRent',
  'minUnitRent',
  'maxUnitRent',
] as const satisfies (keyof SentCustomer)[];
/**
 * Decides what an empty field becomes: null for an enumerated value, such as `customerTypeEnum`,
 * and an empty string for text, such as `companyName`. `intentionType` is named because it lacks
 * the ending.
 */
const ENUMERATED = /Enum$|^intentionType$/;

/** What the form doesn't fill in. */
const newOrder = (orderId: string, owner: Person) => ({
  orderId,
  orderNo: `D${orderId}`,
  orderPersonId: owner.id,
  orderPersonName: owner.name,
  cooperatorIds: [],
  platformEnum: null,
  cameIn: Date.now(),
  createTime: Date.now(),
  orderFollowTypeEnum: 'FOLLOWING' as const,
  orderFollowStatusEnum: null,
  orderRequirementTypeEnum: 'NORMAL' as const,
  orderPutOffReasonEnum: null,
  leftAt: null,
  followUps: [],
  bandLookStatusEnum: null,
  bandReportStatusCount: 0,
  planStatus: null,
  contractInfoForOrderVO: null,
  rejectStatus: null,
  contractExpireTime: null,
});

/**
 * Whatever `newOrder` doesn't supply has to come from the form, except `intoLineTypeEnum`, which
 * `sourceOf` gives. A new field in `Order` thus fails to compile until one of them fills it in.
 */
type FormFacts = Omit<Order, keyof ReturnType<typeof newOrder> | 'intoLineTypeEnum'>;
type Saving = Asker & { body: SentCustomer };

/**
 * `Object.fromEntries` forgets the names of the keys. The cast brings them back, so that `factsIn`
 * can be checked field by field.
 */
const each = <Name extends string, Value>(names: readonly Name[], valueOf: (name: Name) => Value) =>
  Object.fromEntries(names.map((name) => [name, valueOf(name)])) as Record<Name, Value>;

/** What the form fills in, as the office keeps it. */
function factsIn({ body }: Saving): FormFacts {
  // Rows without a number are dropped before the checks, so a blank row marked as major doesn't
  // count.
  const contacts = body.orderContactSaveFormList.filter(({ phone }) => phone);
  if (!body.customerName || !contacts.length) throw new Refusal('E0001', '请填写客户姓名和电话号码');
  // `listRecord` takes the major contact for granted and would fail without one.
  if (contacts.filter(({ major }) => major).length !== 1) throw new Refusal('E0001', '必须有一个号码为主号');
  // Gardens and contacts are rebuilt from named fields, so that nothing else the app sends with
  // them is stored.
  return {
    ...each(texts, (name) => body[name] || (ENUMERATED.test(name) ? null : '')),
    ...each(numbers, (name) => typedNumber(body[name])),
    orderPriceEnum: body.orderPriceEnum ?? null,
    gardens: body.gardens.map(({ id, name }) => ({ id, name })),
    contacts: contacts.map(({ orderContactEnum, phone, major }) => ({ orderContactEnum, phone, major })),
    callTime: body.callTime ? needTime(new Date(body.callTime).getTime()) : null,
  } satisfies Record<keyof FormFacts, unknown> as FormFacts;
}

export function saveCustomer(ask: Saving, owner: Person = ask.person) {
  const { list } = ask.office.customers;
  // One more than the highest id: 5 and 9 give 10. It needs numeric ids and at least one customer,
  // since `Math.max` of nothing is -Infinity.
  const orderId = String(Math.max(...list.map((order) => Number(order.orderId))) + 1);
  const { intoLineTypeEnum, settle } = sourceOf(ask);
  // `factsIn` may refuse the form. It runs before the push, so the list then stays as it was and
  // `settle` isn't reached.
  list.push({ ...newOrder(orderId, owner), ...factsIn(ask), intoLineTypeEnum });
  settle(orderId);
  return orderId;
}

function nextInTurn({ office, person }: Asker) {
  // Counts all customers in his name, including those given up or rejected.
  const countOf = ({ id }: Person) =>
    office.customers.list.filter(({ orderPersonId }) => orderPersonId === id).length;
  const others = crewOf(office.account.persons).filter((colleague) => colleague !== person);
  // The one with the fewest customers is next. The sort is stable, so with 4, 2 and 2 it is the
  // second colleague.
  return others.toSorted((one, other) => countOf(one) - countOf(other))[0];
}

export const savingAnswers: Answers = {
  'POST /security/order/order/saveOrder': withRight('KIV_ORDER_ADD', (ask) => saveCustomer(ask)),
  'POST /security/order/order/saveOrderForAutomaticAllocate': withRight(
    'KIV_ORDER_AUTOMATIC_ALLOCATE',
    (ask) => {
      // The owner is chosen first, so the new customer isn't in the counts yet. The notice has to
      // wait for the id that saving returns.
      const owner = nextInTurn(ask);
      const orderId = saveCustomer(ask, owner);
      const name = ask.body.customerName;
      notifyBroker(ask.office, owner.id, 'ORDER_ALLOCATE', { name, ids: { orderId } });
      return orderId;
    },
  ),
  'POST /security/order/order/updateOrder': withRight('KIV_ORDER_EDIT', (ask) => {
    const order = customerToWorkOn(ask, ask.body.orderId);
    // `factsIn` is evaluated before the assignment, so a refused form changes nothing.
    Object.assign(order, factsIn(ask));
    return order.orderId;
  }),

  'GET /security/order/order/canChangeCity': ({ person }) => person.positionNumber !== 'ASSISTANT',
  'GET /security/order/order/automaticSwitchIsOpen': () => true,
  'GET /security/order/order/checkCallerNumberExist': ({ office, query }) =>
    office.customers.list.some(({ contacts }) => contacts.some(({ phone }) => phone === query.id)),
};
