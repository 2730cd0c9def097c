import type { OfferedShareRoom } from '../../../business/houses/rows/planShareRoomFacts';
import type { OutletListingRecord } from '../../../domain/houses/outlets/outlets';

/** A product of an outlet's own list under the names that other lists have for its facts. */
export const offeredRoom = ({
  id,
  name,
  coverPicture,
  shareRoomCustomWayEnum,
  ...facts
}: OutletListingRecord): OfferedShareRoom => ({
  ...facts,
  shareRoomId: id,
  name: name || '---',
  imgUrlList: coverPicture ? [{ imgUrl: coverPicture }] : [],
  customWay: shareRoomCustomWayEnum ?? '',
});
