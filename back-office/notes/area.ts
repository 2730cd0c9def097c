/*
 * Joins the invented notes and their answers into one area.
 */
import type { Area } from '../area.ts';
import { noteAnswers } from './answers.ts';
import { openNotes } from './books.ts';

export const notes: Area<typeof openNotes> = { open: openNotes, answers: noteAnswers };
