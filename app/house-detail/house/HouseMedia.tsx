/*
 * Shows the pictures and videos at the top of the house page and opens the preview on a tap. Strip
 * takes the house's own media from houseMedia, asks for those of the building only if the house
 * has pictures, and draws either the swiper or NoPictures. Everything for the preview is gathered
 * in imageData. VerifyBanner comes after the strip, so it lies on top.
 */
import { View } from 'react-native';

import { buildingVideos, houseMedia } from '../../business/houses/detail/houseMedia';
import { HouseMediaSwiper } from '../../business/houses/detail/HouseMediaSwiper';
import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import { usePerson } from '../../core/session/person';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { NextFrame } from '../../widgets/details/NextFrame';
import { useRecord } from '../../widgets/details/useRecord';
import { NoPictures } from './NoPictures';
import { VerifyBanner } from './VerifyBanner';

/**
 * The ids are also the keys of imageData, and `as const` keeps them literal so that imageData[id]
 * can be typed. The preview gets the tabs in this order.
 */
const tabs = [
  { id: 'roomVideos', name: '视频' },
  { id: 'roomImages', name: '房源图' },
  { id: 'gardenImages', name: '大厦图' },
  { id: 'gardenVideos', name: '大厦视频' },
] as const;

/** The pictures and videos at the top. A tap opens them all, together with those of the building. */
export const HouseMedia = ({ house }: { house: RoomRecord }) => (
  <View>
    <NextFrame height={278}>
      <Strip house={house} />
    </NextFrame>
    <VerifyBanner house={house} />
  </View>
);

function Strip({ house }: { house: RoomRecord }) {
  const { data: person } = usePerson();
  const media = houseMedia(house, person?.id);
  const { cityCode, gardenId, buildingId } = house;
  // Videos don't count: a house with 2 videos and no picture gets NoPictures, and nothing is
  // requested for its building.
  const hasPictures = media.roomImages.length > 0;
  const pictures = useRecord(
    APIS.queryGardenImageForAll,
    hasPictures && { cityCode, gardenId, imgSize: '750x556' },
  );
  const videos = useRecord(APIS.queryGardenVideoForAll, hasPictures && { cityCode, gardenId, buildingId });
  // gardenVideos stays undefined until the videos are loaded, which is what the filter of the tabs
  // below relies on. An empty list would pass that filter, since [] is truthy.
  const imageData = {
    ...media,
    gardenImages: pictures.record,
    gardenVideos: videos.record && buildingVideos(videos.record),
  };
  if (!hasPictures) return <NoPictures house={house} />;
  return (
    <HouseMediaSwiper
      imageData={[...media.roomVideos, ...media.roomImages]}
      hasPagination
      onOpenPreview={(curentIndex, { videoUrl }) => {
        // The tapped item tells its own kind: with a videoUrl the preview starts on the videos,
        // without one on the pictures.
        const activeTabName = videoUrl ? 'roomVideos' : 'roomImages';
        push('previewFileModal', {
          imageData,
          curentIndex,
          hasSaveImg: true,
          activeTabName,
          // Tabs of the building are missing while their pictures are loading, because their number isn't known.
          tabs: tabs.filter(({ id }) => imageData[id]),
        });
        sendBuryingPointAndSave('ROOM', 'ROOM_QUERY', 'QUERY_ROOM_PHOTO_VIDEO', {
          房源ID: house.roomId,
          房源编号: house.roomNo,
        });
      }}
    />
  );
}
