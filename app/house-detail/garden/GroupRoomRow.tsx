import { HouseRow, PriceLine } from '../../business/houses/rows/HouseRow';
import { HouseThumbnail } from '../../business/houses/rows/HouseThumbnail';
import { push } from '../../core/navigation/navigation';
import type { GroupRoomRecord } from '../../domain/houses/gardenRecords';
import { roomKind, roomTitle, unitPriceNote, updateLine } from './roomFacts';

type Props = { room: GroupRoomRecord; isCentre: boolean };

/** A room of a garden or of a business centre. */
export const GroupRoomRow = ({ room, isCentre }: Props) => (
  <HouseRow
    thumbnail={<HouseThumbnail uri={room.imgUrl} />}
    title={roomTitle(room, isCentre)}
    lines={[roomKind(room), updateLine(room)]}
    price={
      <PriceLine amount={String(room.price ?? '--')} unit="元/月" note={unitPriceNote(room, isCentre)} />
    }
    onPress={() => push('HouseDetails', { roomId: room.roomId })}
  />
);
