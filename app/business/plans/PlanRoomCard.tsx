import { push } from '../../core/navigation/navigation';
import type { ShareRoomRecord } from '../../domain/houses/houseRecords';
import type { PlanRoom } from '../../domain/viewings/viewingPlans';
import { leases } from '../houses/leases';
import { HouseListRow } from '../houses/rows/HouseListRow';
import { HouseRow, PriceLine, type RowUse } from '../houses/rows/HouseRow';
import { HouseThumbnail, type Planned, Veil } from '../houses/rows/HouseThumbnail';
import { planOffer, planPrice } from './planShareRoomFacts';

type PlanHouse = Extract<PlanRoom, { roomId: string }>;

type Props = RowUse & {
  room: PlanRoom;
  /** In the plan, from 0. */
  index: number;
};

/** A room of a viewing plan: a house or a shared office. A tap opens it, unless `onPress` says otherwise. */
export function PlanRoomCard({ room, index, ...use }: Props) {
  const planned = { place: index + 1, isWanted: room.isOrder };
  return room.roomId === undefined ? (
    <PlanShareRoomCard item={room} planned={planned} {...use} />
  ) : (
    <PlanHouseCard item={room} planned={planned} {...use} />
  );
}

type CardProps<Item> = RowUse & { item: Item; planned?: Planned };

const PlanHouseCard = ({ item, ...props }: CardProps<PlanHouse>) => (
  <HouseListRow
    actualUseEnum={item.actualUseEnum}
    leaseTypeEnum={leaseOf(item)}
    item={item}
    pageType="house"
    {...props}
  />
);

/** What a shared office lets, as it is recommended to customers. */
const PlanShareRoomCard = ({ item, planned, ...use }: CardProps<ShareRoomRecord>) => (
  <HouseRow
    thumbnail={
      <HouseThumbnail
        uri={item.imgUrlList?.[0]?.imgUrl}
        tag={item.productAmount === 0 && <Veil light>已租</Veil>}
        planned={planned}
      />
    }
    title={item.name}
    lines={planOffer(item)}
    price={<PriceLine {...planPrice(item)} />}
    {...use}
    onPress={use.onPress === undefined ? () => openShareRoom(item) : use.onPress}
  />
);

const openShareRoom = ({ shareRoomId }: ShareRoomRecord) => push('ShareRoomDetail', { shareRoomId });

/** Stored plans and lists name it in different fields. */
const leaseOf = ({ leaseTypeEnum, roomStatusEnum }: PlanHouse) =>
  `${leaseTypeEnum} ${roomStatusEnum}`.includes('SALE') ? 'SALE' : 'RENT';

/** Opens what the card is about, where the list takes the taps. */
export function openPlanRoom(room: PlanRoom) {
  if (room.roomId === undefined) openShareRoom(room);
  else push(leases[leaseOf(room)].detail, { roomId: room.roomId, pageType: 'house' });
}
