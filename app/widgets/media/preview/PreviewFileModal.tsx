/*
 * Shows the lists from the route as one row of pages, and keeps in state which page is in front
 * and whether its video plays. Title, tabs, marks and download read from the same joined sequence,
 * so an index means the same item in each of them. Page turns and tabs both end in `show`. A
 * playing video lies over the viewer, which is locked meanwhile, and downloads run through
 * `useDownload`, whose `percent` opens the progress window.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { system } from '../../../core/native/metrics';
import { isIOS } from '../../../core/native/platform';
import { TouchThrough } from '../../../core/native/touch/TouchThrough';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, space, text } from '../../../core/theme/theme';
import { ActionSheet } from '../../dialogs/options/ActionSheet';
import { captionShadow, ZoomViewer } from '../photos/ZoomViewer';
import { ProgressModal } from '../ProgressModal';
import { barGround, endOfBar } from '../ViewerBar';
import { AuditMark } from './AuditMark';
import { sequenceOf, timeOf, titleOf } from './mediaSequence';
import { MediaTabs } from './MediaTabs';
import { ModalVideoPlayer } from './ModalVideoPlayer';
import { PlayDisc, PlayMark } from './PlayDisc';
import { useDownload } from './useDownload';

/** How far the tabs stand below the top of the window and below the bar at least, so that no tap on that meets them. */
const TABS = { top: system.isIphoneX ? 90 : 80, gap: 8 };

/** All photos and videos of a house or an outlet, one after the other. */
export function PreviewFileModal({ route }: ScreenProps<'previewFileModal'>) {
  // `curentIndex` counts through the joined lists, not within the tab: with one video before two
  // photos, 1 is the first photo. It only sets the page to start with.
  const { imageData, tabs, activeTabName, curentIndex, hasSaveImg } = route.params;
  const sequence = sequenceOf(imageData);
  const [index, setIndex] = useState(curentIndex);
  const [isPlaying, setIsPlaying] = useState(false);
  const { save, percent, hide } = useDownload();
  // The box of the tabs begins here, and its padding makes up the rest down to `TABS.top`. If the
  // bar ends at 64 and the top is 80, the padding is 16; if it ends at 90, the gap of 8 is used
  // instead of -10.
  const barEnd = endOfBar(useSafeAreaInsets().top);

  // Undefined if the lists are empty or the index lies outside them. Then the download button, the
  // audit mark and the line of origin are left out, and the tab from the route stays active.
  const item = sequence[index];
  const tab = item?.tab ?? activeTabName;
  // `isPlaying` belongs to whichever item is in front. If it stayed true, a video on the next page
  // would start without a press.
  function show(next: number) {
    setIndex(next);
    setIsPlaying(false);
  }

  // Needs no check for a missing item, because its button is drawn only with one. A photo is saved
  // in the size that `sequenceOf` has put into its address.
  const download = () => (item.videoUrl ? save(item.videoUrl, 'video') : save(item.url, 'photo'));
  // This saves the picture only. For a video that is its cover, whereas the download button takes
  // the video.
  const offerToSave = () =>
    ActionSheet.showActionSheetWithOptions({ options: ['保存图片', '取消'], cancelButtonIndex: 1 }, (row) => {
      if (row === 0) save(item.url, 'photo');
    });

  return (
    <ZoomViewer
      urls={sequence.map(({ url }) => url)}
      index={index}
      onIndexChange={show}
      title={titleOf(sequence, index)}
      right={
        item && (
          <Pressable
            role="button"
            accessibilityLabel="下载"
            hitSlop={8}
            style={styles.download}
            onPress={download}
          >
            <IconFont name="xiazai" size={22} color={colors.surface} />
          </Pressable>
        )
      }
      // Only the one in front can be pressed.
      drawMarks={(page) =>
        !!sequence[page].videoUrl &&
        (page === index ? (
          <View style={styles.play}>
            <PlayDisc isPlaying={false} onPress={() => setIsPlaying(true)} />
          </View>
        ) : (
          <PlayMark />
        ))
      }
      isLocked={isPlaying}
      onLongPress={hasSaveImg && !isIOS ? offerToSave : undefined}
    >
      <View style={[styles.tabs, { top: barEnd, paddingTop: Math.max(TABS.top - barEnd, TABS.gap) }]}>
        <MediaTabs tabs={tabs} sequence={sequence} active={tab} onOpen={show} />
      </View>
      {item?.isAudit && <AuditMark style={styles.audit} />}
      {item && (
        <TouchThrough>
          <Text style={styles.origin}>
            {!!item.peopleName && `上传人：${item.peopleName}\u2003`}
            {!!item.createTime && `上传时间：${timeOf(item) ?? ''}`}
          </Text>
        </TouchThrough>
      )}
      {isPlaying && !!item?.videoUrl && (
        <ModalVideoPlayer
          key={item.videoUrl}
          url={item.videoUrl}
          title={tab === 'gardenVideos' ? item.videoCategoryDesc : ''}
          updateVideoVisible={setIsPlaying}
        />
      )}
      <ProgressModal
        progressModalVisible={percent !== undefined}
        title="已下载"
        progress={percent}
        needCancle={false}
        onRequestClose={hide}
      />
    </ZoomViewer>
  );
}

/**
 * With `box-none`, touches beside the tabs or the disc pass through to what lies beneath.
 */
const styles = StyleSheet.create({
  download: { paddingRight: space.medium },
  tabs: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingBottom: TABS.gap,
    backgroundColor: barGround,
    pointerEvents: 'box-none',
  },
  audit: { top: '32%' },
  origin: {
    ...captionShadow,
    position: 'absolute',
    right: space.medium,
    bottom: 150,
    fontSize: text.small,
    color: '#EBEBF5',
  },
  play: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
