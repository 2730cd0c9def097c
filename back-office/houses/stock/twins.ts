import type { Listing } from './house.ts';

const isOn = (side: 'RENT' | 'SALE', { lease, status }: Listing) => lease === side && status === side;

/** The id from which both listings of a house take what they share. */
export const sharedId = ({ roomId, twinId }: Pick<Listing, 'roomId' | 'twinId'>) =>
  twinId && twinId < roomId ? twinId : roomId;

/** Some houses are both to let and for sale: links the two listings. */
export function linkTwins(listings: Listing[]) {
  const forSale = listings.filter((one) => isOn('SALE', one));
  for (const rent of listings) {
    if (!isOn('RENT', rent) || Number(rent.roomId) % 5) continue;
    const sale = forSale.find(({ tower, twinId }) => tower === rent.tower && !twinId);
    if (sale) [rent.twinId, sale.twinId] = [sale.roomId, rent.roomId];
  }
}
