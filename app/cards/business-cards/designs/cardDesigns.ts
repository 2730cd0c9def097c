import type { CardDesign } from './CardDesign';
import { firstDesigns } from './firstDesigns';
import { laterDesigns } from './laterDesigns';

/** In the order in which brokers see them, and the office counts them: the newest first. */
export const cardDesigns: readonly CardDesign[] = [...laterDesigns, ...firstDesigns];
