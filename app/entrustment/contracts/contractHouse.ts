import type { RoomRecord } from '../../domain/houses/roomRecord';

/** What the forms need of a house for sale. Notices have only its ids. */
export type ContractHouse = Pick<RoomRecord, 'roomNo' | 'roomId'> &
  Partial<Pick<RoomRecord, 'actualUseEnum' | 'cityCode' | 'committeeId'>>;
