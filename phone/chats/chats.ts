import { changed } from '../../app/domain/chats/changed';
import type { ChatChange, Chats, Conversation } from '../../app/domain/chats/chats';
import { app } from '../app';
import { raise } from '../events';
import { isPractice } from '../practice/isPractice';
import { createWatched } from '../watched';
import { readChats } from './readChats';

type State = Chats & {
  isBlacklist: boolean;
  /** Ids of messages that couldn't be sent yet. */
  waiting: readonly string[];
  /** Why the chats aren't there: still being fetched, or no network. */
  missing?: 'asked for' | 'cut off';
};

const nobody: Chats = { conversations: [], phrases: [] };

/** The app signs in to the chat service only after some answers. Real phones have no chats to wait for. */
const beforeSignIn = isPractice ? 'asked for' : undefined;

/** The broker's own changes show here before the chat service has them. */
export const chats = createWatched<State>({
  ...nobody,
  isBlacklist: false,
  waiting: [],
  missing: beforeSignIn,
});

/** The connection of one broker to the chat service. `unsent` changes are kept while he is signed out. */
type Line = { known?: Chats; unsent: readonly ChatChange[]; isAsking: boolean; isCut: boolean } & {
  /** Texts that he has begun to write, by the id of the other person. */
  begun: Map<string, string>;
};
const lines = new Map<string, Line>();
let line: Line | undefined;

export const begunFor = (imUserId: string) => line?.begun.get(imUserId) ?? '';
export const keepBegun = (imUserId: string, words: string) => void line?.begun.set(imUserId, words);

/** What stands in place of chats that aren't there. `none` is right only once they have come. */
export function missingText({ missing }: State, none: string) {
  if (missing === 'asked for') return '';
  return missing ? '等待网络，恢复后自动显示' : none;
}

export const titleOf = ({ remark, nickname }: Conversation) => remark || nickname;

export const chatWith = (imUserId: string | undefined) =>
  chats.get().conversations.find((chat) => chat.imUserId === imUserId);

/** Leaves out chats on the blacklist. */
export const unreadTotal = () =>
  chats
    .get()
    .conversations.reduce((sum, { isBlocked, unreadCount }) => sum + (isBlocked ? 0 : unreadCount), 0);

function show() {
  const { known = nobody, unsent, isCut } = line ?? { unsent: [], isCut: false };
  const before = unreadTotal();
  const waiting = unsent.flatMap((change) => (isCut && change.kind === 'say' ? change.message.id : []));
  const missing = !line ? beforeSignIn : line.known ? undefined : isCut ? 'cut off' : 'asked for';
  const { isBlacklist } = chats.get();
  const next: State = { ...unsent.reduce(changed, known), isBlacklist, waiting, missing };
  // Most of the time nothing has changed, and then the views needn't be drawn again.
  if (JSON.stringify(next) !== JSON.stringify(chats.get())) chats.set(next);
  if (unreadTotal() !== before) raise('totalUnreadCountChanged', { count: unreadTotal() });
}

/**
 * Sends the broker's changes and fetches new messages. Without a network the changes stay `unsent`, and the
 * next call sends them.
 */
export async function exchange() {
  const own = line;
  if (!own || own.isAsking) return;
  own.isAsking = true;
  const changes = own.unsent;
  const known = await app.post('/chat/exchange', { changes }).then(readChats, () => null);
  own.isAsking = false;
  if (line !== own) return;
  own.isCut = !known;
  if (known) {
    own.known = known;
    own.unsent = own.unsent.slice(changes.length);
  }
  show();
  if (known && own.unsent.length) await exchange();
}

export function change(next: ChatChange) {
  if (!line) return;
  line.unsent = [...line.unsent, next];
  show();
  void exchange();
}

/** Only practice versions have chats: the real ones need the company's chat service. */
export function signInToChat({ userInfo: { phone = '' } }: { userInfo: { phone?: string } }) {
  if (!isPractice) return;
  line = lines.get(phone) ?? { unsent: [], isAsking: false, isCut: false, begun: new Map() };
  lines.set(phone, line);
  show();
  void exchange();
}

export function signOutOfChat() {
  line = undefined;
  chats.set({ ...chats.get(), isBlacklist: false });
  show();
}

export const changeIMDisplayType = ({ type }: { type: '0' | '1' }) =>
  chats.set({ ...chats.get(), isBlacklist: type === '1' });

let made = 0;
export const newId = () => `${Date.now()}-${++made}`;
