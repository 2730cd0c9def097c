import type { CardDesign } from './CardDesign';
import { firstDesigns } from './firstDesigns';
import { laterDesigns } from './laterDesigns';

/** The newest first. Brokers see this order, and the usage points count by it. */
export const cardDesigns: readonly CardDesign[] = [...laterDesigns, ...firstDesigns];
