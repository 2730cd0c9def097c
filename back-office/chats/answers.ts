/*
 * Answers what the broker's chat screens ask: which houses he can send, what his chats contain,
 * where they came from and which customer they belong to. Changes arrive in batches at
 * `/chat/exchange` and are applied to the broker's own book, whose whole state goes back.
 */
import { changed } from '../../app/domain/chats/changed.ts';
import type { ChatChange } from '../../app/domain/chats/chats.ts';
import { type Answers, withRight } from '../answers.ts';
import { isCustomerOf } from '../customers/whose.ts';
import { findHouses, housePage } from '../houses/lists/pages.ts';
import { findProducts, offeredPage } from '../houses/shared-offices/products.ts';
import { entryIn } from '../tables/entries.ts';
import { bookOf } from './books.ts';
import { housesToRead } from './houses.ts';

/**
 * The lease type is written after the query's own fields, so a request for rents can't turn itself
 * into one for sales.
 */
const listAnswers: Answers = {
  'GET /security/im/pageQueryRoom': withRight('KIV_ROOM_SELECT', (ask) =>
    housePage(findHouses(ask, { ...ask.query, leaseTypeEnum: 'RENT' }), ask),
  ),
  'GET /security/im/pageSaleRoom': withRight('KIV_SALE_ROOM_SELECT', (ask) =>
    housePage(findHouses(ask, { ...ask.query, leaseTypeEnum: 'SALE' }), ask),
  ),
  'GET /security/im/pageQueryShareRoom': withRight('KIV_ROOM_SELECT', (ask) =>
    offeredPage(findProducts(ask, ask.query), ask),
  ),
};

export const chatAnswers: Answers = {
  ...listAnswers,

  /** The phone asks all the time, also when nobody is signed in. */
  'POST /chat/exchange'({ office, person, body }) {
    if (!person) return null;
    const book = bookOf(office, person);
    // Applied in the order in which they came, each to the result of the one before. Without
    // changes this is a plain reading.
    book.chats = ((body.changes ?? []) as ChatChange[]).reduce(changed, book.chats);
    return book.chats;
  },

  'GET /security/im/getRoomDetailByRoomId': (ask) => housesToRead(ask, ask.query).map(({ card }) => card),
  'POST /security/im/IdTransForm': (ask) => housesToRead(ask, ask.body).map(({ id }) => ({ id })),

  'GET /security/im/getImByAgentAndUserIds'({ office, person, query }) {
    const { origins } = bookOf(office, person);
    // A single id arrives as a text and several as a list; `flat` takes both. Ids without a link
    // are left out, so the answer can be shorter than the question.
    return [query.ids ?? []].flat().flatMap((id) => entryIn(origins, id)?.link ?? []);
  },
  'GET /security/im/getOldMsgRecord': ({ office, person, query }) =>
    entryIn(bookOf(office, person).origins, query.imUserId)?.old ?? null,

  /**
   * Links the chat with the newest of the broker's customers who has one of these phone numbers, unless it has
   * such a customer already.
   */
  'POST /security/im/updateImByAgentAndUserId'({ office, person, body }) {
    // Compared as whole numbers, so part of a phone number matches nobody.
    const numbers = String(body.phones ?? '').split(',');
    const book = bookOf(office, person);
    const imUserId = String(body.userId);
    const known = book.chats.conversations.find((chat) => chat.imUserId === imUserId)?.orderId;
    const orders = office.customers.list.filter(
      (one) => isCustomerOf(one, person) && one.contacts.some(({ phone }) => numbers.includes(phone)),
    );
    // Takes the last match for the newest, which relies on the customers' list growing at its end.
    const order = orders.at(-1);
    // A link stays if its customer is among the matches, even when a newer one shares the number.
    // If the numbers match only other customers, the chat moves to the newest of those.
    if (!order || orders.some(({ orderId }) => orderId === known)) return;
    const facts = { orderId: order.orderId };
    book.chats = changed(book.chats, { kind: 'describe', imUserId, facts });
  },
};
