import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { NARROWNESS } from '../../../core/theme/ScreenRatio';
import { colors, radius, text } from '../../../core/theme/theme';
import { Picture } from '../../../widgets/media/Picture';

/** For rooms of a viewing plan. */
export type Planned = {
  /** Its place in the plan, counted from 1. */
  place: number;
  /** The customer wants to see it. */
  isWanted: boolean;
};

type Props = {
  /** The address of the picture, as the server sends it. */
  uri?: string | null;
  /** Covers the picture from its top left corner, as a `Veil` does. */
  tag?: ReactNode;
  /** Shows that there is also a video. */
  video?: boolean;
  planned?: Planned;
};

/** The picture on the left of a house in a list. */
export const HouseThumbnail = ({ uri, tag, video, planned }: Props) => (
  <View style={styles.box}>
    {uri ? (
      <Picture url={uri} style={styles.picture} />
    ) : (
      <>
        <IconFont name="xiangji" size={14} color={colors.faint} />
        <Text style={styles.missing}>待拍摄</Text>
      </>
    )}
    {!!tag && <View style={styles.tag}>{tag}</View>}
    {planned?.isWanted && <Text style={[styles.tag, styles.wanted]}>客户想看</Text>}
    {planned && <Text style={styles.place}>{planned.place}</Text>}
    {video && <IconFont name="shipinbofang" size={18} color={colors.surface} style={styles.video} />}
  </View>
);

/**
 * Covers the picture with the reason why the house isn't
 * available. With `light` the picture can still be recognised.
 */
export const Veil = ({ light, children }: { light?: boolean; children: string }) => (
  <Text numberOfLines={1} style={[styles.veil, light && styles.lightVeil]}>
    {children}
  </Text>
);

const size = { width: 105 * NARROWNESS, height: 80 * NARROWNESS };

const styles = StyleSheet.create({
  box: {
    ...size,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.small,
    backgroundColor: '#ECEFF5',
  },
  picture: size,
  missing: { marginTop: 2, fontSize: text.small, color: colors.faint },
  tag: { position: 'absolute', top: 0, left: 0 },
  // Without the shadow it couldn't be seen on a bright picture.
  video: {
    position: 'absolute',
    left: 4,
    bottom: 4,
    textShadowColor: 'rgba(0, 0, 0, 0.6)',
    // An iPhone draws none without it.
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 3,
  },
  wanted: {
    paddingHorizontal: 5,
    fontSize: 11,
    lineHeight: 18,
    fontWeight: 'bold',
    color: colors.surface,
    backgroundColor: '#EB6B60',
  },
  place: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    minWidth: 18,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: colors.surface,
    borderRadius: 9,
    fontSize: text.small,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.surface,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  veil: {
    ...size,
    lineHeight: size.height,
    fontSize: text.normal,
    textAlign: 'center',
    color: colors.surface,
    backgroundColor: 'rgba(153, 153, 153, 0.9)',
  },
  lightVeil: { color: colors.text, backgroundColor: 'rgba(236, 238, 241, 0.8)' },
});
