/*
 * Ties the opening state and the replies for pictures into one area.
 */
import type { Area } from '../area.ts';
import { openFiles, pictureAnswers } from './uploads.ts';

export const pictures: Area<typeof openFiles> = { open: openFiles, answers: pictureAnswers };
