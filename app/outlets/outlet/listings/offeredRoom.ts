import type { OfferedShareRoom } from '../../../business/houses/rows/planShareRoomFacts';
import type { OutletListingRecord } from '../../../domain/houses/outlets/outlets';

/** Renames the fields of a product to those of other lists. */
export const offeredRoom = ({ id, name, coverPicture, ...facts }: OutletListingRecord): OfferedShareRoom => ({
  ...facts,
  shareRoomId: id,
  name: name || '---',
  imgUrlList: coverPicture ? [{ imgUrl: coverPicture }] : [],
});
