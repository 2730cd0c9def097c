/*
 * Checks how raw answers of the chat service become chats: gaps are filled, rows without an id are
 * dropped, and an answer without conversations becomes null.
 */
import { readChats } from './readChats';

/**
 * The cast lets the tests pass in answers that the types forbid.
 */
const read = (answer: unknown) => readChats(answer as never);

it('reads numbers that come as texts, fills the gaps of a chat and leaves out what is none', () => {
  const chat = {
    imUserId: 'S-U-1',
    nickname: null,
    unreadCount: '3',
    messages: [{ id: '1', time: '1700000000000' }],
  };
  // Its list of numbers must come through unchanged, while the first chat, which has none, gets an
  // empty one.
  const empty = {
    imUserId: 'S-U-2',
    nickname: '晨曦',
    unreadCount: null,
    messages: null,
    callerNumber: ['135'],
  };
  expect(read({ conversations: [chat, null, '', empty], phrases: null })).toEqual({
    conversations: [
      {
        ...chat,
        nickname: '',
        unreadCount: 3,
        messages: [{ id: '1', time: 1700000000000 }],
        callerNumber: [],
      },
      { ...empty, unreadCount: 0, messages: [] },
    ],
    phrases: [],
  });
});

// `exchange` takes null for a lost connection and keeps the unsent changes, so an error page must
// not pass for an empty list of chats.
it.each([[null], ['<html>'], [7], [[]], [{ code: 500 }]])('takes %j for no answer', (answer) =>
  expect(read(answer)).toBeNull(),
);
