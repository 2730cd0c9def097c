import type { House } from './house.ts';

/** On the market, a house's state is RENT or SALE, as its lease type. */
export const isOffered = ({
  roomStatusEnum,
  leaseTypeEnum,
}: Pick<House, 'roomStatusEnum' | 'leaseTypeEnum'>) => roomStatusEnum === leaseTypeEnum;
