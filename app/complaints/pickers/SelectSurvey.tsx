/*
 * Shows a survey's photos in a grid, with one more tile that stands for all of its videos, and
 * answers with what is ticked. The earlier choice comes in with the route's params and seeds two
 * pieces of state, a list of photos and a flag for the videos. A tap on a tick changes only this
 * state; `confirm` turns it into the answer.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { screen } from '../../core/native/metrics';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { IconFont } from '../../core/theme/IconFont';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, radius, space, text } from '../../core/theme/theme';
import { sameMeaning } from '../../core/tool/sameMeaning';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { TickMark } from '../../widgets/buttons/TickMark';
import { Picture } from '../../widgets/media/Picture';
import { Page } from '../../widgets/page/Page';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';

/** Picks single photos of a survey, but its videos only together. */
export function SelectSurvey({ route: { params } }: ScreenProps<'SelectSurvey'>) {
  const { appointImageModels: photos, appointVideoModels: videos = [], checkImageList = [] } = params;
  // Takes the objects from `photos`, not those of `checkImageList`, because `chosen.includes`
  // compares by identity. The urls tell which belong together. An earlier photo that the survey no
  // longer has drops out.
  const before = photos.filter(({ imgUrl }) => checkImageList.some((one) => one.imgUrl === imgUrl));
  const hadVideo = !!params.checkVideoList?.length;
  const [chosen, setChosen] = useState(before);
  const [hasVideo, setHasVideo] = useState(hadVideo);
  const answer = usePickerAnswer(params.event, {
    // Both lists keep the order of `photos`, so ticking a photo and unticking it again leads back
    // to an equal list.
    isUnchanged: () => hasVideo === hadVideo && sameMeaning(chosen, before),
  });

  // Keeps the other photos as they were and flips this one. With A and C chosen out of A, B, C, a
  // tap on B gives A, B, C: the order is that of the survey, not of the taps.
  const toggle = (photo: (typeof photos)[number]) =>
    setChosen(photos.filter((one) => chosen.includes(one) !== (one === photo)));
  // With nothing ticked, the answer holds two empty lists.
  const confirm = () => void answer({ photos: chosen, videos: hasVideo ? [...videos] : [] });

  // Labels count from 1 but `curentIndex` from 0: 图片3 opens the viewer at 2.
  return (
    <Page
      title="选择实勘"
      right={
        <ThemedButton type="text" onPress={confirm}>
          确定
        </ThemedButton>
      }
    >
      {photos.length ? (
        <ScrollView contentContainerStyle={styles.grid}>
          {photos.map((photo, index) => (
            <Tile
              key={photo.id ?? index}
              name={`图片${index + 1}`}
              isChosen={chosen.includes(photo)}
              onToggle={() => toggle(photo)}
              onOpen={() =>
                push('LookPhotoModal', { imageData: photos.map(({ imgUrl }) => imgUrl), curentIndex: index })
              }
            >
              <Picture url={photo.imgUrl} style={styles.whole} />
            </Tile>
          ))}
          {videos.length > 0 && (
            <Tile
              name="视频"
              isChosen={hasVideo}
              onToggle={() => setHasVideo(!hasVideo)}
              onOpen={() => push('VideoLookModal', { fileData: videos, curentIndex: 0 })}
            >
              <View style={[styles.whole, styles.video]}>
                <IconFont name="shipinbofang" size={40} color={colors.accent} />
              </View>
            </Tile>
          )}
        </ScrollView>
      ) : (
        <Text style={styles.empty}>暂无实勘</Text>
      )}
    </Page>
  );
}

type TileProps = {
  name: string;
  isChosen: boolean;
  onToggle: () => void;
  onOpen: () => void;
  children: React.ReactNode;
};

/**
 * The tick comes after the picture and not inside it, so it lies on top and takes the taps in its
 * corner, while the rest of the tile opens the viewer.
 */
const Tile = ({ name, isChosen, onToggle, onOpen, children }: TileProps) => (
  <View style={styles.tile}>
    <Pressable role="button" accessibilityLabel={`查看${name}`} onPress={onOpen} style={styles.whole}>
      {children}
    </Pressable>
    <Pressable
      role="checkbox"
      aria-checked={isChosen}
      accessibilityLabel={`选择${name}`}
      onPress={onToggle}
      style={styles.mark}
    >
      <View style={styles.disc}>
        <TickMark isChosen={isChosen} size={25} color={colors.accent} />
      </View>
    </Pressable>
  </View>
);

/**
 * Used for the tile's width and for the grid's `gap`, which have to agree, or the third tile may
 * wrap. Rounding down matters too: 334 left for three tiles gives 111 each, while 112 would need
 * 336.
 */
const GAP = 12;
/** Three in a row on any phone. */
const TILE = Math.floor((screen.width - 2 * space.medium - 2 * GAP) / 3);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, padding: space.medium },
  tile: { width: TILE, height: 0.94 * TILE, overflow: 'hidden', borderRadius: radius.small },
  whole: { width: '100%', height: '100%' },
  video: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#444' },
  // Larger than its glyph, so that it is easy to hit.
  mark: { position: 'absolute', top: 0, right: 0, width: 44, height: 44, alignItems: 'flex-end', padding: 4 },
  disc: { borderRadius: 13, backgroundColor: colors.surface },
  empty: { marginTop: 200, textAlign: 'center', fontSize: text.normal, color: colors.faint },
});
