import type { Area } from '../area.ts';
import { quantifyAnswers } from './quantify.ts';

export const workbench: Area = { answers: quantifyAnswers };
