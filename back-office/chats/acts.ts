/*
 * Lets testers write to a broker as a customer, in a chat that exists or in a new one. The
 * broker's book is changed, so his next exchange brings the message.
 */
import { withMessage } from '../../app/domain/chats/changed.ts';
import type { Conversation } from '../../app/domain/chats/chats.ts';
import { personWith } from '../account/persons.ts';
import type { Acts } from '../answers.ts';
import { diceFor } from '../invention/dice.ts';
import { nicknames } from '../invention/nicknames.ts';
import { inventedPhone } from '../invention/phones.ts';
import { bookOf, sessionTimeOf } from './books.ts';

/**
 * The 2 after `S-U-` sets strangers apart from the chats of `openChat`, which have 1 or 9 there.
 * With 12 chats in the book the next stranger is `S-U-2012`.
 */
const stranger = (count: number): Conversation => ({
  imUserId: `S-U-2${String(count).padStart(3, '0')}`,
  nickname: nicknames[count % nicknames.length],
  remark: '',
  isBlocked: false,
  unreadCount: 0,
  messages: [],
  callerNumber: [inventedPhone(diceFor(`stranger ${count}`))],
});

export const chatActs: Acts = {
  /** A customer writes to the broker. Without `imUserId` it is somebody new. */
  writeInChat(office, { phone, imUserId, text = '您好' }) {
    const book = bookOf(office, personWith(office, phone));
    const { conversations, phrases } = book.chats;
    const chat = imUserId
      ? conversations.find((one) => one.imUserId === imUserId)
      : stranger(conversations.length);
    if (!chat) throw new Error(`Nobody chats as ${imUserId}.`);

    // Only a new chat needs an origin, without which the broker's questions about its channel and
    // old record would find nothing.
    if (!imUserId) {
      const link = { channelEnum: 'PAY_BOOTH_VMRA', channel: 'Velmora', sourceEnum: 'MPWEIXIN' };
      const old = { source: 'MPWEIXIN', sessionTime: sessionTimeOf(Date.now()), content: null };
      book.origins[chat.imUserId] = { link, old };
    }
    const message = {
      id: `${chat.imUserId}-${chat.messages.length + 1}`,
      time: Date.now(),
      isOwn: false,
      text,
    };
    // A new chat has to be in the list, at its front, before the message is added by `imUserId`.
    const all = imUserId ? conversations : [chat, ...conversations];
    book.chats = { phrases, conversations: withMessage(all, chat.imUserId, message) };
    return { imUserId: chat.imUserId, title: chat.remark || chat.nickname };
  },
};
