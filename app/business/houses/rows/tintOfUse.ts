import type { ActualUse } from '../../../domain/houses/houses';

const tints: Partial<Record<ActualUse, string>> = { SHOP: '#F3702E', FACTORY: '#4F7FEF' };

/** The background of a tag with the use of a house. */
export const tintOfUse = (use: string) => tints[use as ActualUse] ?? '#4CA963';
