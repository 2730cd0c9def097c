import type { House } from './house.ts';

const isOffered = (house: House) => house.roomStatusEnum === house.leaseTypeEnum;

/** What can't differ between two listings of one house. */
const sameIn = ({ lowestFloor, highestFloor, floors, roomNumber, roomRentWayEnum, coveredArea }: House) => ({
  lowestFloor,
  highestFloor,
  floors,
  roomNumber,
  roomRentWayEnum,
  coveredArea,
});

/** Some owners would let their house as well as sell it. */
export function linkTwins(houses: House[]) {
  const forSale = houses.filter((house) => house.leaseTypeEnum === 'SALE' && isOffered(house));
  for (const rent of houses) {
    if (rent.leaseTypeEnum !== 'RENT' || !isOffered(rent) || Number(rent.roomId) % 5) continue;
    const sale = forSale.find(({ tower, twinId }) => tower === rent.tower && !twinId);
    if (!sale) continue;
    const price = Math.round((sale.unitPrice * rent.coveredArea) / 10_000);
    Object.assign(sale, sameIn(rent), { price, twinId: rent.roomId });
    if (sale.entrust) sale.entrust.entrustPrice = price;
    if (sale.committee) sale.committee.committeePrice = price;
    rent.twinId = sale.roomId;
  }
}
