/*
 * Shows pictures inside the page and gives buttons that open the full-screen viewers. The
 * addresses are built once from one host and reused by the inline samples, the viewers and the
 * preview data. Some lead nowhere on purpose, so that failed loading can be seen next to the
 * working files. Component state covers just the pager's position and the progress dialog.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { sizedImage } from '../../core/http/pictureAddress';
import { navigate } from '../../core/navigation/navigation';
import { settings } from '../../core/settings';
import { space } from '../../core/theme/theme';
import { AutoHeightImage } from '../../widgets/media/AutoHeightImage';
import { ImageCarousel } from '../../widgets/media/ImageCarousel';
import { Picture } from '../../widgets/media/Picture';
import { ProgressModal } from '../../widgets/media/ProgressModal';
import { PullMorePager } from '../../widgets/media/PullMorePager';
import { Openers, Sample, Samples, type SamplesProps } from '../Samples';

/**
 * Takes the host of the production environment, whichever environment the app is running in.
 */
const host = settings.environments.production.officeHost;
/**
 * `{size}` has no dollar sign, so it stays in the address as plain text: picture('room', '1') ends
 * in /pictures/room/1.svg!vmra_{size}. The carousel and AutoHeightImage pass such addresses
 * through sizedImage with a size; Picture takes them as they are.
 */
const picture = (kind: string, name: string) => `${host}/pictures/${kind}/${name}.svg!vmra_{size}`;
const rooms = ['1', '2', '3'].map((name) => picture('room', name));
const buildings = ['1', '2'].map((name) => picture('building', name));
const video = `${host}/files/tour.mp4`;
const call = `${host}/files/call.wav`;
/**
 * Here the time is text, while the garden images below give theirs in milliseconds.
 * 1_709_643_900_000 is 13:05 UTC on the same day, which is 21:05 at UTC+8, so both forms name the
 * same moment there.
 */
const uploaded = { peopleName: '李明', createTime: '2024-03-05 21:05' };

/**
 * The tab ids repeat the keys of imageData, and activeTabName must be one of them. gardenVideos is
 * empty yet has a tab, while waitroomImages is empty and has none. Image labels are picked by
 * index, so a fourth room picture would need a fourth label.
 */
const preview = {
  imageData: {
    roomVideos: [{ ...uploaded, imgUrl: rooms[0], videoUrl: video }],
    roomImages: rooms.map((imgUrl, index) => ({
      ...uploaded,
      imgUrl,
      appointImageTypeEnumDesc: ['前台', '会议室', '办公室'][index],
      isAudit: index === 1,
    })),
    waitroomImages: [],
    gardenImages: buildings.map((imgUrl) => ({ imgUrl, typeDesc: '外观', createTime: 1_709_643_900_000 })),
    gardenVideos: [],
  },
  tabs: [
    { id: 'roomVideos', name: '视频' },
    { id: 'roomImages', name: '房源图' },
    { id: 'gardenImages', name: '大厦图' },
    { id: 'gardenVideos', name: '大厦视频' },
  ],
  activeTabName: 'roomImages',
  curentIndex: 2,
  hasSaveImg: true,
};

/**
 * The keys become the labels of the buttons. The values are functions, so that navigation happens
 * on a press and not while this object is built.
 */
const viewers = {
  // Three room pictures and one broken address make four entries; index 1 is the second room.
  PhotoLookModal: () =>
    navigate('PhotoLookModal', {
      fileData: [...rooms.map((imgUrl) => ({ imgUrl })), { imgUrl: `${host}/nowhere.jpg` }],
      curentIndex: 1,
      isRotate: true,
    }),
  // Takes plain addresses in imageData, where the viewers with fileData take objects.
  LookPhotoModal: () =>
    navigate('LookPhotoModal', {
      imageData: buildings,
      curentIndex: 0,
      hasSaveImg: true,
      appointImageType: ['外观图', '平面图'],
      unitName: ['A座'],
    }),
  // The entries name their address videoUrl or accessoryUrl, so both fields are tried. The `?2`
  // makes a second address for the same file, and the last entry cannot load.
  VideoLookModal: () =>
    navigate('VideoLookModal', {
      fileData: [{ videoUrl: video }, { accessoryUrl: `${video}?2` }, { videoUrl: `${host}/nowhere.mp4` }],
      curentIndex: 0,
    }),
  // Tries two field names as well, audioFileUrl and url, again with one file under two addresses.
  AudioLookModal: () =>
    navigate('AudioLookModal', { fileData: [{ audioFileUrl: call }, { url: `${call}?2` }], curentIndex: 0 }),
  // Opens with the same data as releasing PullMorePager past its end.
  previewFileModal: () => navigate('previewFileModal', preview),
  PdfWebView: () => navigate('PdfWebView', { url: `${host}/files/none.pdf` }),
};

/** Pictures as rows show them, and buttons for all full-screen viewers. */
export function MediaSamples({ title }: SamplesProps) {
  // undefined means the dialog is closed. The check compares with undefined rather than testing
  // truth, so a progress of 0 would still show it.
  const [percent, setPercent] = useState<number>();
  // The pager is controlled: it moves because onIndexChange writes here and index reads it back.
  const [page, setPage] = useState(0);

  return (
    <Samples title={title}>
      <Sample name="ImageCarousel" margin={-20}>
        <ImageCarousel
          imageData={rooms.map((url) => sizedImage(url, '750x556'))}
          onPress={(curentIndex) => navigate('LookPhotoModal', { imageData: rooms, curentIndex })}
        />
      </Sample>
      <Sample name="PullMorePager" margin={-20}>
        <PullMorePager
          count={rooms.length}
          index={page}
          onIndexChange={setPage}
          pageWidth={300}
          initText="滑动查看更多"
          releaseText="释放查看更多"
          onRelease={() => navigate('previewFileModal', preview)}
          style={styles.pager}
          draw={(index) => <Picture url={rooms[index]} style={styles.page} />}
        />
      </Sample>
      <Sample name="Picture · AutoHeightImage">
        <View style={styles.row}>
          <Picture url={rooms[0]} style={styles.picture} />
          <Picture url={`${host}/nowhere.jpg`} style={styles.picture} />
          <Picture style={styles.picture} />
          <AutoHeightImage
            source={{ uri: sizedImage(rooms[1], '400x800') }}
            width={50}
            style={styles.round}
          />
        </View>
      </Sample>
      <Sample name="整页查看">
        <Openers of={viewers} />
      </Sample>
      <Sample name="等待下载">
        <Openers of={{ ProgressModal: () => setPercent(37) }} />
      </Sample>
      <ProgressModal
        progressModalVisible={percent !== undefined}
        progress={percent}
        canclePress={() => setPercent(undefined)}
      />
    </Samples>
  );
}

/**
 * A radius of 25 is half the image's width of 50, which gives it fully rounded ends.
 */
const styles = StyleSheet.create({
  pager: { height: 200, paddingLeft: 20 },
  page: { flex: 1, marginRight: 10 },
  row: { flexDirection: 'row', gap: space.medium },
  picture: { width: 80, height: 60, borderRadius: 4 },
  round: { borderRadius: 25 },
});
