/*
 * Draws small previews of what sharing as a poster, a puzzle or several pictures will look like.
 * Each pane goes through `TitledPreview`, which puts a title above its content and both into
 * `PreviewFrame` below the broker. The puzzle and the multi-picture pane share `Photos`, which
 * picks a layout by the number of pictures. The poster pane instead measures the free height first
 * and fits its thumbnail into it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';

import { colors, radius, space, text } from '../../../core/theme/theme';
import type { Sharing } from '../../../domain/sharing';
import { contentOf } from '../../posters/contentOf';
import { HousePhoto } from '../../posters/pieces/HousePhoto';
import { posterDesigns } from '../../posters/posterDesigns';
import { PosterThumbnail } from '../../posters/PosterThumbnail';
import { profileOf } from '../../shared-facts/profile';
import { type PhotoLayout, PhotoGrid } from '../PhotoGrid';
import { useMiniProgramCode } from '../useMiniProgramCode';
import { PreviewFrame } from './PreviewFrame';

type Props = { sharing: Sharing };

/** The first poster design. */
export function PosterPreviewPane({ sharing }: Props) {
  // The code is `undefined` while loading and "" after a failure. The content is built in either
  // case, so the preview doesn't wait for it.
  const content = contentOf(sharing, useMiniProgramCode(sharing).code);
  const [design] = posterDesigns[sharing.sharePageType];
  // The height left below the title, known only after the first layout. Until then it is 0 and no
  // thumbnail is drawn, as it would have no height to fit into.
  const [room, setRoom] = useState(0);
  return (
    <TitledPreview sharing={sharing}>
      <View style={styles.rest} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
        <View style={styles.poster}>
          {room > 0 && <PosterThumbnail design={design} content={content} width={120} mostHeight={room} />}
        </View>
      </View>
    </TitledPreview>
  );
}

/** Some pictures on one card. */
export const PuzzlePreviewPane = ({ sharing }: Props) => (
  <TitledPreview sharing={sharing} title={sharing.shareData.gardenName}>
    <LinearGradient colors={['#2F6BE6', '#A9C8FF']} style={styles.puzzle}>
      <View style={styles.card}>
        <Photos of={sharing} most={4} />
      </View>
    </LinearGradient>
  </TitledPreview>
);

/** Pictures as they look in the WeChat moments. */
export const MultiImagePreviewPane = ({ sharing }: Props) => (
  <TitledPreview sharing={sharing} titleStyle={styles.post}>
    <View style={styles.photos}>
      <Photos of={sharing} most={9} />
    </View>
  </TitledPreview>
);

/**
 * `title` may be null because a record's `gardenName` can be passed on as it is.
 */
type TitledProps = Props & { title?: string | null; titleStyle?: TextStyle; children: ReactNode };

/**
 * `||` lets an empty title fall back to the profile's just like a missing one. `titleStyle` comes
 * last in the list so that it overrides the size, weight and margin of `styles.title`.
 */
const TitledPreview = ({ sharing, title, titleStyle, children }: TitledProps) => (
  <PreviewFrame sharing={sharing}>
    <View style={styles.body}>
      <Text numberOfLines={2} style={[styles.title, titleStyle]}>
        {title || profileOf(sharing).title}
      </Text>
      {children}
    </View>
  </PreviewFrame>
);

/** By the number of photos. */
const layouts: PhotoLayout[] = [
  { rows: [1], height: 79, share: 0.5 },
  { rows: [1, 1], height: 150, share: 0.49 },
  { rows: [1, 2], height: 150 },
  { columns: [2, 2], height: 150 },
  { columns: [3, 2], height: 210 },
  { rows: [2, 2, 2], height: 180 },
  { rows: [2, 3, 2], height: 210 },
  { rows: [3, 2, 3], height: 210 },
  { rows: [3, 3, 3], height: 210 },
];

/**
 * `most` must not exceed the nine entries of `layouts`, or the lookup finds nothing. With 7
 * pictures and `most` 4, four are kept and `layouts[3]` puts them into two columns of two; with
 * `most` 9 all seven stay and `layouts[6]` makes rows of 2, 3 and 2.
 */
function Photos({ of: sharing, most }: { of: Sharing; most: number }) {
  const photos = profileOf(sharing).pictures.slice(0, most);
  // Has to come before the lookup: with no photos the index would be -1.
  if (!photos.length) return <HousePhoto style={styles.missing} />;
  return <PhotoGrid photos={photos} layout={layouts[photos.length - 1]} gap={3} />;
}

/**
 * `body` grows with the frame and `rest` takes what the title leaves of it. The poster pane
 * depends on this, since it measures `rest`; `minHeight` keeps some room for the thumbnail when
 * there is little.
 */
const styles = StyleSheet.create({
  /** Indented like the texts below a name in the WeChat moments. */
  body: { flexGrow: 1, paddingLeft: 60 },
  title: { marginBottom: space.medium, fontSize: 19, fontWeight: 'bold', color: colors.text },
  post: { marginBottom: 10, fontSize: text.medium, fontWeight: 'normal' },
  rest: { flex: 1, minHeight: 100 },
  poster: { alignSelf: 'flex-start', overflow: 'hidden', borderRadius: radius.small },
  photos: { width: 205 },
  missing: { aspectRatio: 1, borderRadius: radius.small },
  puzzle: {
    width: 205,
    padding: space.medium,
    borderRadius: radius.small,
  },
  card: { padding: 6, borderRadius: radius.small, backgroundColor: colors.surface },
});
