import { StyleSheet, Text, View } from 'react-native';

import { HouseMediaSwiper } from '../../business/houses/detail/HouseMediaSwiper';
import { push } from '../../core/navigation/navigation';
import { usePerson } from '../../core/session/person';
import { text } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { RoomRecord } from '../../domain/roomRecord';
import { houseMedia } from './houseMedia';
import { VerifyBanner } from './VerifyBanner';

const tabs = [
  { id: 'roomVideos', name: '视频' },
  { id: 'roomImages', name: '房源图' },
  { id: 'gardenImages', name: '大厦图' },
  { id: 'gardenVideos', name: '大厦视频' },
];

/** The pictures and videos at the head of a house. A tap opens them all, with those of its building. */
export const HouseMedia = ({ house }: { house: RoomRecord }) => (
  <View>
    <Strip house={house} />
    <VerifyBanner house={house} />
  </View>
);

function Strip({ house }: { house: RoomRecord }) {
  const { data: person } = usePerson();
  const media = houseMedia(house, person?.id);
  if (!media.roomImages.length) {
    return (
      <View style={styles.none}>
        <Text style={styles.noneText}>暂无图片</Text>
      </View>
    );
  }
  return (
    <HouseMediaSwiper
      imageData={[...media.roomVideos, ...media.roomImages]}
      hasPagination
      onOpenPreview={(curentIndex, { videoUrl }) => {
        const activeTabName = videoUrl ? 'roomVideos' : 'roomImages';
        push('previewFileModal', { imageData: media, curentIndex, hasSaveImg: true, activeTabName, tabs });
        void sendBuryingPointAndSave('ROOM', 'ROOM_QUERY', 'QUERY_ROOM_PHOTO_VIDEO', {
          房源ID: house.roomId,
          房源编号: house.roomNo,
        });
      }}
    />
  );
}

const styles = StyleSheet.create({
  none: { height: 278, alignItems: 'center', justifyContent: 'center', backgroundColor: '#ECEFF5' },
  noneText: { fontSize: text.medium, color: '#959AA5' },
});
