const tints: Record<string, string> = { SHOP: '#F3702E', FACTORY: '#4F7FEF' };

/** The background of a tag with the use of a house. */
export const tintOfUse = (use: string) => tints[use] ?? '#4CA963';
