/*
 * Chooses the row by the room's own `leaseTypeEnum`, not by what the customer wants: `SHARE` gets
 * the row for shared rooms, anything else the one for houses.
 */
import { HouseListRow } from '../../business/houses/rows/HouseListRow';
import { ShareRoomListRow } from '../../business/houses/rows/ShareRoomListRow';
import type { RecommendedRoom } from '../../domain/houses/houseRecords';

export const RecommendedRoomRow = ({ item }: { item: RecommendedRoom }) =>
  item.leaseTypeEnum === 'SHARE' ? (
    <ShareRoomListRow item={item} pageType="house" />
  ) : (
    <HouseListRow
      item={item}
      actualUseEnum={item.actualUseEnum}
      leaseTypeEnum={item.leaseTypeEnum}
      pageType="house"
    />
  );
