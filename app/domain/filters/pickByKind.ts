import type { ActualUse, LeaseType } from '../houses/houses.ts';

type ByUse<Table> = { BUILDING: Table; SHOP: Table; FACTORY: Table };

/** What is neither an office nor a shop counts as a factory, what is neither for sale nor shared as for rent. */
export function pickByKind<Table>(
  tables: { RENT: ByUse<Table>; SALE: ByUse<Table>; SHARE: Table },
  leaseType: LeaseType,
  actualUse?: ActualUse | '',
) {
  if (leaseType === 'SHARE') return tables.SHARE;
  const byUse = leaseType === 'SALE' ? tables.SALE : tables.RENT;
  return byUse[actualUse === 'BUILDING' || actualUse === 'SHOP' ? actualUse : 'FACTORY'];
}
