/*
 * Shows a product's pictures as a cover and opens the gallery on a tap, which is also recorded as
 * usage. Both lists of pictures go through useLastPictures, so a reload without pictures doesn't
 * empty the cover.
 */
import { useState } from 'react';

import { CoverPictures } from '../../business/houses/CoverPictures';
import { sizedImage } from '../../core/http/pictureAddress';
import { push } from '../../core/navigation/navigation';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { OutletPicture } from '../../domain/houses/outlets/outlets';
import type { ShareRoomRecord } from '../../domain/houses/outlets/shareRoomRecord';

/**
 * The ids must match the keys of imageData below.
 */
const tabs = [
  { id: 'shareRoomImages', name: '房源图片' },
  { id: 'areaImages', name: '区域图片' },
];

/** The pictures at the top. A tap opens them, together with those of the shared areas. */
export function ProductMedia({ product }: { product: ShareRoomRecord }) {
  const shareRoomImages = useLastPictures(product.imgUrlList);
  const areaImages = useLastPictures(product.shareAreaImages);
  return (
    <CoverPictures
      urls={shareRoomImages.map(({ imgUrl }) => sizedImage(imgUrl, '750x556'))}
      onPress={(curentIndex) => {
        // The index counts within shareRoomImages, so that tab has to be the active one and its
        // list must keep the order of the cover.
        push('previewFileModal', {
          imageData: { shareRoomImages, areaImages },
          curentIndex,
          hasSaveImg: true,
          activeTabName: 'shareRoomImages',
          tabs,
        });
        sendBuryingPointAndSave('ROOM', 'ROOM_QUERY', 'QUERY_ROOM_PHOTO_VIDEO', {
          房源ID: product.shareRoomId,
          产品编号: product.productNo,
        });
      }}
    />
  );
}

/** Keeps the last pictures if a reload brings none. */
function useLastPictures(newest: readonly OutletPicture[] | null | undefined) {
  const [last, setLast] = useState<readonly OutletPicture[]>([]);
  // Setting state while rendering makes React render again at once. The comparison ends this, as
  // newest is last by then.
  if (newest?.length && newest !== last) setLast(newest);
  return newest?.length ? newest : last;
}
