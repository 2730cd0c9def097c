const tints: Record<string, string> = { SHOP: '#F3702E', FACTORY: '#4F7FEF' };

/** The ground of a tag that names what a house is for. */
export const tintOfUse = (use: string) => tints[use] ?? '#4CA963';
