import type { RoomRecord } from '../../domain/houses/roomRecord';

/** All that the forms need to know of a house for sale. Notices know no more than its ids. */
export type ContractHouse = Pick<RoomRecord, 'roomNo' | 'roomId'> &
  Partial<Pick<RoomRecord, 'actualUseEnum' | 'cityCode' | 'committeeId'>>;
