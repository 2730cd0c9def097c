import type { CardKind, ChatMessage, Chats, Conversation } from '../../app/domain/chats/chats.ts';
import type { AgentUserLink, OldMessageRecord } from '../../app/domain/chats/contacts.ts';
import type { Person } from '../account/persons.ts';
import { MINUTE, minuteOf, whenRead } from '../calendar.ts';
import type { Office } from '../office.ts';
import { picture } from '../pictures/address.ts';
import { findAsked } from './houses.ts';
import { fewPeople, people, phrases, type Somebody } from './people.ts';

type Origin = { link?: AgentUserLink; old: OldMessageRecord | null };

/** The chats of one broker. `origins` says by which channel and house each of them began. */
type Book = { chats: Chats; origins: Record<string, Origin> };

type Opening = Pick<Office, 'account' | 'houses' | 'customers'>;

/** The card of a house that a chat can begin with. */
function houseFor(office: Opening, kind: CardKind | undefined) {
  if (!kind) return undefined;
  const { list, products } = office.houses;
  const wanted = {
    RENT: () => list.find((house) => house.roomStatusEnum === 'RENT' && house.isOnSite)!.roomId,
    SALE: () => list.find((house) => house.roomStatusEnum === 'SALE' && house.isOnSite)!.roomId,
    SHARE: () => products.find(({ productAmount }) => productAmount > 0)!.shareRoomId,
    NETWORK: () => '801',
    BUILDING: () => '1001',
  }[kind]();
  const search = { NETWORK: 'WEBSITE', BUILDING: 'GARDEN' }[kind as string];
  const query = { roomIds: [wanted], gardenLeaseTypeEnum: kind, websiteSearchTypeEnum: search };
  return findAsked(office as Office, query)[0].card;
}

function openChat(office: Opening, owner: Person, somebody: Somebody, index: number) {
  const { nickname, remark = '', ago, unread = 0, lines, numbers = [], about, isBlocked = false } = somebody;
  const imUserId = `S-U-${isBlocked ? 9 : 1}${String(index + 1).padStart(3, '0')}`;
  const house = houseFor(office, about);
  const order = somebody.isCustomer
    ? office.customers.list.find(({ orderPersonId }) => orderPersonId === owner.id)
    : undefined;
  const timeOf = (line: number) => Date.now() - (ago + (lines.length - 1 - line) * 2) * MINUTE;
  const said = lines.map((text, line): ChatMessage => ({
    id: `${imUserId}-${line + 1}`,
    time: timeOf(line),
    // Customer and broker write in turn; what the broker hasn't read yet is all the customer's.
    isOwn: line % 2 > 0 && line < lines.length - unread,
    text,
  }));
  const card: ChatMessage[] = house ? [{ id: `${imUserId}-0`, time: timeOf(-1), isOwn: false, house }] : [];
  const photo: ChatMessage[] = somebody.hasPhoto
    ? [{ id: `${imUserId}-P`, time: timeOf(lines.length), isOwn: true, picture: picture('room', imUserId) }]
    : [];
  const conversation: Conversation = {
    imUserId,
    nickname,
    remark,
    isBlocked,
    unreadCount: unread,
    messages: [...card, ...said, ...photo],
    callerNumber: order
      ? order.contacts.map(({ phone }) => phone)
      : numbers.map((end) => String(13_500_002_000 + end * 37)),
    orderId: order?.orderId,
  };
  return { conversation, origin: originOf(somebody, house, timeOf(0)) };
}

export const sessionTimeOf = (moment: number) => whenRead(moment, (time) => `${minuteOf(time)}:00`);

function originOf({ link, old }: Somebody, house: ReturnType<typeof houseFor>, time: number): Origin {
  const [channelEnum, channel, sourceEnum] = link ?? [];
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

export const openChats = () => ({ books: new Map<string, Book>() });

/** Chats are invented when somebody first asks for them. */
export function bookOf(office: Office, person: Person) {
  const { books } = office.chats;
  const book = books.get(person.id) ?? openBook(office, person);
  books.set(person.id, book);
  return book;
}
