/*
 * Invents the chats that the first and the fourth broker find when the office opens, and keeps one
 * book for each broker. `openBook` turns every listed person into a conversation and an origin,
 * using houses, customers and viewings that are already open. Later reads and changes all go
 * through `bookOf`, whose callers replace `chats` on the book they get.
 */
import type { ChatMessage, Chats, Conversation } from '../../app/domain/chats/chats.ts';
import type { AgentUserLink, OldMessageRecord } from '../../app/domain/chats/contacts.ts';
import type { Person } from '../account/persons.ts';
import { atWork, MINUTE, minuteOf, whenRead } from '../calendar.ts';
import { diceOf, type FieldDice } from '../invention/dice.ts';
import { inventedPhone } from '../invention/phones.ts';
import type { Office } from '../office.ts';
import { findAsked } from './houses.ts';
import { fewPeople, people, phrases, type Somebody } from './people.ts';

/**
 * `old` is null for a chat that has no old record; a missing `link` means that its channel is
 * unknown.
 */
type Origin = { link?: AgentUserLink; old: OldMessageRecord | null };

/** The chats of one broker. `origins` says by which channel and house each of them began. */
type Book = { chats: Chats; origins: Record<string, Origin> };

/**
 * The areas whose records must exist before chats are invented. All four stand above `chats` in
 * `areas.ts`.
 */
type Opening = Pick<Office, 'account' | 'houses' | 'customers' | 'viewings'>;

/** The card of the house that the chat began with. */
function cardOf(office: Opening, about: Somebody['about']) {
  if (!about) return undefined;
  const [kind, find] = about;
  // Only these two kinds need a search type as well. For others, such as `RENT`, it stays
  // undefined and the lease type alone decides.
  const search = { NETWORK: 'WEBSITE', BUILDING: 'GARDEN' }[kind as string];
  const query = {
    roomIds: [find(office.houses)],
    gardenLeaseTypeEnum: kind,
    websiteSearchTypeEnum: search,
  };
  // There has to be a match: a person whose `about` finds no house would stop the office from
  // opening.
  return findAsked(office as Office, query)[0].card;
}

/** A customer with whom the broker has booked a viewing, and what they have written about it. */
function aboutViewing({ customers, viewings }: Opening, { id }: Person) {
  // Sorted with the latest first, so of several viewings still ahead the farthest is taken.
  const viewing = viewings.list
    .filter((one) => one.operatorId === id && one.bandLookStatus === 'APPOINT_BAND_LOOK')
    .toSorted((one, other) => other.time - one.time)
    .find(({ time }) => time > Date.now());
  if (!viewing) return undefined;
  const order = customers.list.find(({ orderId }) => orderId === viewing.orderId)!;
  const format = { month: 'long', day: 'numeric', hour: 'numeric', minute: '2-digit' } as const;
  const { meetLocation } = viewing;
  // Written only when it is read, because the hour in the sentence depends on the reader's time
  // zone.
  const answer = whenRead(
    viewing.time,
    (time) => `${new Date(time).toLocaleString('zh-CN', format)}，${meetLocation}见`,
  );
  return {
    order,
    remark: `${order.customerName} 看房`,
    lines: ['看房那天几点见？', answer],
  };
}

type Said = Omit<ChatMessage, 'time'>;

/** The last message came at that time, and each some minutes after the one before it. */
function timed(messages: Said[], last: number, dice: FieldDice): ChatMessage[] {
  // Walks from the last message to the first. With pauses of 3 and 5 minutes and the last at
  // 12:00, the others came at 11:57 and 11:52.
  let time = last;
  const backwards = messages.toReversed().map((message, before) => {
    if (before) time -= dice(`pause ${before}`).between(1, 6) * MINUTE;
    return { ...message, time };
  });
  return backwards.reverse();
}

function openChat(office: Opening, owner: Person, somebody: Somebody, index: number) {
  // Undefined also if no viewing is ahead; then the person keeps the remark and lines of his own.
  const booked = somebody.isCustomer ? aboutViewing(office, owner) : undefined;
  // What `aboutViewing` found goes over the listed person's remark and lines.
  const { nickname, remark = '', lines, unread = 0, isBlocked = false } = { ...somebody, ...booked };
  const { ago, phones = 0, about, photo } = somebody;
  // The first person gets `S-U-1001`, or `S-U-9001` if blocked.
  const imUserId = `S-U-${isBlocked ? 9 : 1}${String(index + 1).padStart(3, '0')}`;
  const dice = diceOf(`chat with ${nickname}`);
  const house = cardOf(office, about);
  // Of four lines with two unread, only the second is the broker's: the fourth would be his turn,
  // but it is among the unread.
  const said = lines.map((text, line): Said => ({
    id: `${imUserId}-${line + 1}`,
    // Customer and broker write in turn; what the broker hasn't read yet is all the customer's.
    isOwn: line % 2 > 0 && line < lines.length - unread,
    text,
  }));
  // House and photo have ids of their own, 0 and P, so they don't shift the numbers of the lines.
  if (house) said.unshift({ id: `${imUserId}-0`, isOwn: false, house });
  if (photo) said.push({ id: `${imUserId}-P`, isOwn: true, picture: photo(office.houses) });
  const messages = timed(said, atWork(Date.now() - ago * MINUTE), dice);
  const conversation: Conversation = {
    imUserId,
    nickname,
    remark,
    isBlocked,
    unreadCount: unread,
    messages,
    callerNumber: booked
      ? booked.order.contacts.map(({ phone }) => phone)
      : Array.from({ length: phones }, (_, count) => inventedPhone(dice(`phone ${count}`))),
    orderId: booked?.order.orderId,
  };
  // The origin takes the time of the earliest message, so everybody listed needs at least a line,
  // a house or a photo.
  return { conversation, origin: originOf(somebody, house, messages[0].time) };
}

export const sessionTimeOf = (moment: number) => whenRead(moment, (time) => `${minuteOf(time)}:00`);

function originOf({ link, old }: Somebody, house: ReturnType<typeof cardOf>, time: number): Origin {
  const [channelEnum, channel, sourceEnum] = link ?? [];
  // The house goes into the old record as JSON text, with its lease type and its `extranetId`.
  const content = house && { houseType: house.leaseTypeEnum, houseId: house.extranetId };
  return {
    link: link && { channelEnum, channel, sourceEnum },
    old:
      old === null
        ? null
        : {
            source: sourceEnum ?? 'PC',
            sessionTime: sessionTimeOf(time),
            content: content ? JSON.stringify(content) : null,
          },
  };
}

export function openBook(office: Opening, person: Person): Book {
  const { persons } = office.account;
  // Compares the person objects themselves. Everybody but these two starts with phrases and no
  // conversations.
  const known = person === persons[0] ? people : person === persons[3] ? fewPeople : [];
  const chats = known.map((somebody, index) => openChat(office, person, somebody, index));
  return {
    chats: {
      conversations: chats.map(({ conversation }) => conversation),
      phrases: phrases.map((content, index) => ({ id: String(index + 1), content })),
    },
    origins: Object.fromEntries(chats.map(({ conversation, origin }) => [conversation.imUserId, origin])),
  };
}

/** All are invented at once: some are about viewings, which may be over when somebody first looks. */
export function openChats(office: Opening): { books: Map<string, Book> } {
  return { books: new Map(office.account.persons.map((person) => [person.id, openBook(office, person)])) };
}

/** Whoever has joined since has no chats yet. */
export function bookOf(office: Office, person: Person) {
  const { books } = office.chats;
  const book = books.get(person.id) ?? openBook(office, person);
  // Kept, so that what a caller then puts into `chats` or `origins` is there the next time.
  books.set(person.id, book);
  return book;
}
