import type { ActualUse, LeaseType } from '../houses/houses.ts';

type ByUse<Table> = { BUILDING: Table; SHOP: Table; FACTORY: Table };

/**
 * Every use that is neither an office nor a shop gets the table for factories. A lease type that is neither
 * sale nor shared gets the one for rent.
 */
export function pickByKind<Table>(
  tables: { RENT: ByUse<Table>; SALE: ByUse<Table>; SHARE: Table },
  leaseType: LeaseType,
  actualUse?: ActualUse | '',
) {
  if (leaseType === 'SHARE') return tables.SHARE;
  const byUse = leaseType === 'SALE' ? tables.SALE : tables.RENT;
  return byUse[actualUse === 'BUILDING' || actualUse === 'SHOP' ? actualUse : 'FACTORY'];
}
