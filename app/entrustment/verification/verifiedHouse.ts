import { useEffect, useEffectEvent } from 'react';

import { recordChanged } from '../../business/recordChanged';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import type { VerifiedRoom } from '../../domain/houses/verification';

/** The fields by which requests name the house. */
export const roomOf = ({ roomId, roomNo, leaseTypeEnum }: RoomRecord): VerifiedRoom => ({
  roomId,
  roomNo,
  roomRentSaleTypeEnum: leaseTypeEnum,
});

/** Reloads the house wherever it is shown. */
export const tellVerified = ({ leaseTypeEnum }: RoomRecord) => recordChanged.house(leaseTypeEnum);

/** The contact or the office may have answered while the screen was open. */
export function useTellOnLeave(house: RoomRecord) {
  const leave = useEffectEvent(() => tellVerified(house));
  useEffect(() => () => leave(), []);
}
