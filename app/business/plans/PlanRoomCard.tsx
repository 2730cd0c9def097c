import { push } from '../../core/navigation/navigation';
import type { PlanHouse, PlanRoom } from '../../domain/viewings/viewingPlans';
import { leases } from '../houses/leases';
import { HouseListRow } from '../houses/rows/HouseListRow';
import type { RowUse } from '../houses/rows/HouseRow';
import type { Planned } from '../houses/rows/HouseThumbnail';
import { openShareRoom, PlanShareRoomCard } from '../houses/rows/PlanShareRoomCard';

type Props = RowUse & {
  room: PlanRoom;
  /** The room's place in the plan, counted from 0. */
  index: number;
};

/** A room of a viewing plan: a house or a product. A tap opens it, unless there is an `onPress`. */
export function PlanRoomCard({ room, index, ...use }: Props) {
  const planned = { place: index + 1, isWanted: room.isOrder };
  return room.roomId == null ? (
    <PlanShareRoomCard item={room} planned={planned} {...use} />
  ) : (
    <PlanHouseCard item={room} planned={planned} {...use} />
  );
}

const PlanHouseCard = ({ item, ...props }: RowUse & { item: PlanHouse; planned: Planned }) => (
  <HouseListRow
    actualUseEnum={item.actualUseEnum}
    leaseTypeEnum={leaseOf(item)}
    item={item}
    pageType="house"
    {...props}
  />
);

/** Stored plans have the lease type in one field, lists in the other. */
const leaseOf = ({ leaseTypeEnum, roomStatusEnum }: PlanHouse) =>
  [leaseTypeEnum, roomStatusEnum].some((type) => type?.includes('SALE')) ? 'SALE' : 'RENT';

/** Opens a room's detail. For lists that handle taps themselves. */
export function openPlanRoom(room: PlanRoom) {
  if (room.roomId == null) openShareRoom(room);
  else push(leases[leaseOf(room)].detail, { roomId: room.roomId, pageType: 'house' });
}
