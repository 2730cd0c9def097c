import { favourites } from '../../business/houses/favourites/favourites';
import { followSource, latestFields } from '../../business/houses/follow-ups/followSource';
import { APIS } from '../../core/http/apis';
import type { ShareRoomRecord } from '../../domain/houses/outlets/shareRoomRecord';
import { type Question, useRecord } from '../../widgets/details/useRecord';
import { buildingFields } from '../blocks/useBuilding';

/** Something that a shared office lets, in full. */
export const useProduct = (shareRoomId: string) =>
  useRecord(APIS.queryShareRoomById, { id: shareRoomId }, 'get', sectionQuestions);

/** What the sections of its page are going to ask. */
function sectionQuestions(product: ShareRoomRecord): Question[] {
  const follows = followSource(product);
  return [
    [follows.path, latestFields(follows)],
    [APIS.getGardenBasicKivDetail, buildingFields(product)],
    [favourites.SHARE.isKept, favourites.SHARE.named(product.shareRoomId)],
  ];
}
