/*
 * Shows up to three rooms of a garden or business centre, with a link to the full list. The rooms
 * load again on the app event for changed houses and when a follow-up changes.
 */
import { useFollowChanges } from '../../business/houses/follow-ups/followSource';
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import { type GardenListRecord, isBusinessCentre } from '../../domain/houses/buildings/gardenRecords';
import { DetailSection } from '../../widgets/details/DetailSection';
import { useRecord } from '../../widgets/details/useRecord';
import { GroupRoomRow } from './GroupRoomRow';

export function GardenRoomList({ roomParams }: { roomParams: GardenListRecord }) {
  const { gardenId, businessCenterId, roomRentTypeEnum, roomTypeEnum } = roomParams;
  // Shared by the request and the link, so the full list opens for the same group. The room type
  // narrows this sample only and isn't passed on.
  const group = { gardenId, businessCenterId, roomRentTypeEnum };
  const rooms = useRecord(APIS.pageRoomListForGroup, {
    ...group,
    roomTypeEnum,
    pageSize: 3,
    currentPage: 1,
    imgSize: '210x160',
  });
  useAppEvent('refreshHouseList', rooms.refresh);
  useFollowChanges(rooms.refresh);
  // The slice keeps the section at three rows even if the answer holds more than the page size
  // asked for.
  return (
    <DetailSection
      title="房源信息"
      more={{ text: '查看更多', press: () => push('RoomKivList', group) }}
      query={rooms}
      empty="暂无房源"
    >
      {({ items }) =>
        items
          .slice(0, 3)
          .map((room) => (
            <GroupRoomRow key={room.roomId} room={room} isCentre={isBusinessCentre(roomParams)} />
          ))
      }
    </DetailSection>
  );
}
