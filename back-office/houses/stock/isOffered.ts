import type { House } from './house.ts';

/** Whether a house is on the market. */
export const isOffered = ({
  roomStatusEnum,
  leaseTypeEnum,
}: Pick<House, 'roomStatusEnum' | 'leaseTypeEnum'>) => roomStatusEnum === leaseTypeEnum;
