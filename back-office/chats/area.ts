/*
 * Joins the chats' records, their answers and the testers' act into one area.
 */
import type { Area } from '../area.ts';
import { chatActs } from './acts.ts';
import { chatAnswers } from './answers.ts';
import { openChats } from './books.ts';

export const chats: Area<typeof openChats> = { open: openChats, answers: chatAnswers, acts: chatActs };
