import type { ChatCard, Phrase } from '../../app/domain/chats/chats';
import { change, chatWith, newId } from './chats';

/** Ids of the open chats, the front one last. What the app sends without naming a chat goes to that one. */
const open: string[] = [];

export function enterChat(imUserId: string) {
  open.push(imUserId);
  return () => void open.splice(open.lastIndexOf(imUserId), 1);
}

const say = (imUserId: string, message: { text?: string; picture?: string; house?: ChatCard }) =>
  change({ kind: 'say', imUserId, message: { id: newId(), time: Date.now(), ...message } });

export const sayText = (imUserId: string, text: string) => say(imUserId, { text });

/** `viewTag`, by which the app names a native view, isn't needed: there is only one. */
export const chatOperations = {
  sendIMHouseMessage({ roomList }: { roomList: ChatCard[] }) {
    const imUserId = open.at(-1);
    if (imUserId) roomList.forEach((house) => say(imUserId, { house }));
  },

  updateFrequentMessage({ id = newId(), content }: Partial<Phrase> & { content: string }) {
    change({ kind: 'keep', phrase: { id, content } });
  },

  updateIMRemarkName({ title }: { title: string }) {
    const chat = chatWith(open.at(-1));
    if (!chat || chat.remark === title) return;
    change({ kind: 'describe', imUserId: chat.imUserId, facts: { remark: title } });
  },

  convertedToPrivate({ imUserId, clueId }: { imUserId: string; clueId: string }) {
    change({ kind: 'describe', imUserId, facts: { orderId: clueId } });
  },
};
