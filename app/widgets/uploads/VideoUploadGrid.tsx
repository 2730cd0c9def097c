import { StyleSheet, View } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { IconFont } from '../../core/theme/IconFont';
import { colors } from '../../core/theme/theme';
import { compressVideo } from './compressVideo';
import { pickMedia, type PickedMedia } from './pickMedia';
import { countFault } from './pickRules';
import type { UploadedVideo } from './uploadedFiles';
import { UploadGrid } from './UploadGrid';
import { useUploads } from './useUploads';

type Props<Item> = {
  /** Most videos; 0 for any number. */
  maximum?: number;
  selected: readonly Item[];
  disabled?: boolean;
  onChangeVideo: (videos: Item[]) => void;
};

const reasons = { camera: 'App需要打开相机，用于拍摄视频', album: 'App需要打开相册，用于上传视频' };

/** The videos of a form, added one at a time. */
export function VideoUploadGrid<Item extends UploadedVideo>({
  maximum,
  selected,
  disabled,
  onChangeVideo,
}: Props<Item>) {
  const rules = { maximum, held: selected.length };
  const { upload, isBusy, onCancel } = useUploads({
    url: '/security/upload/video',
    items: selected,
    onChange: onChangeVideo,
    itemOf: (videoUrl) => ({ videoUrl }) as Item,
    prepare: readyToSend,
  });
  const pickFrom = (from: 'camera' | 'album') => async () =>
    upload(await pickMedia({ from, kind: 'video', reason: reasons[from], ...rules }));

  return (
    <UploadGrid
      items={selected}
      addText="上传视频"
      sources={{ 拍摄: pickFrom('camera'), 从相册选择视频: pickFrom('album') }}
      fault={countFault(rules, 'video')}
      disabled={disabled}
      isBusy={isBusy}
      onCancel={onCancel}
      nameOf={() => '视频'}
      draw={() => <VideoFace />}
      onOpen={(video) => push('VideoLookModal', { fileData: selected, curentIndex: selected.indexOf(video) })}
      onDelete={(index) => onChangeVideo(selected.filter((_, position) => position !== index))}
    />
  );
}

async function readyToSend(picked: PickedMedia) {
  const video = await compressVideo(picked);
  return { ...video, name: video.name.toLowerCase() };
}

/** Stands for a video: the server makes no picture of it. */
const VideoFace = () => (
  <View style={styles.video}>
    <IconFont name="shipinbofang" size={30} color={colors.surface} />
  </View>
);

const styles = StyleSheet.create({
  video: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#2B3240',
  },
});
