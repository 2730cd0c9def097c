import type { Area } from '../area.ts';
import { chatActs } from './acts.ts';
import { chatAnswers } from './answers.ts';
import { openChats } from './books.ts';

/** The chat service: with whom brokers chat, what was said, and the houses that are sent there. */
export const chats: Area<typeof openChats> = { open: openChats, answers: chatAnswers, acts: chatActs };
