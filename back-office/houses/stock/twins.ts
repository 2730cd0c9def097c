import { entrustPrices } from './contracts.ts';
import type { House } from './house.ts';
import { isOffered } from './isOffered.ts';
import { MONTHS_TO_BUY } from './measures.ts';
import { asPhotographed } from './photos.ts';

/** Fields that are the same in both listings of a house. */
const sameIn = (house: House): Partial<House> => ({
  lowestFloor: house.lowestFloor,
  highestFloor: house.highestFloor,
  floors: house.floors,
  roomNumber: house.roomNumber,
  roomRentWayEnum: house.roomRentWayEnum,
  coveredArea: house.coveredArea,
  roomDecorationEnum: house.roomDecorationEnum,
  roomDirectionEnum: house.roomDirectionEnum,
  roomStructureEnum: house.roomStructureEnum,
  officePattern: house.officePattern,
  openPattern: house.openPattern,
  water: house.water,
  elevator: house.elevator,
});

/** Some houses are both to let and for sale: links the two listings. */
export function linkTwins(houses: House[]) {
  const forSale = houses.filter((house) => house.leaseTypeEnum === 'SALE' && isOffered(house));
  for (const rent of houses) {
    if (rent.leaseTypeEnum !== 'RENT' || !isOffered(rent) || Number(rent.roomId) % 5) continue;
    const sale = forSale.find(({ tower, twinId }) => tower === rent.tower && !twinId);
    if (!sale) continue;
    const unitPrice = rent.unitPrice * MONTHS_TO_BUY;
    const price = Math.round((unitPrice * rent.coveredArea) / 10_000);
    if (sale.imgUrl) Object.assign(rent, asPhotographed(rent));
    const { insideArea, minStation, maxStation } = rent.particulars;
    const particulars = { ...sale.particulars, insideArea, minStation, maxStation };
    Object.assign(sale, sameIn(rent), { unitPrice, price, particulars, twinId: rent.roomId });
    if (sale.entrust) Object.assign(sale.entrust, entrustPrices(price));
    if (sale.committee) sale.committee.committeePrice = price;
    rent.twinId = sale.roomId;
  }
}
