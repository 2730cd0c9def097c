/*
 * Draws the round symbol of a video in two forms: `PlayDisc` takes presses and leaves the state to
 * its parent, while `PlayMark` lets touches through to what lies beneath. Both share the glyph and
 * the disc style, so they look alike.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors } from '../../../core/theme/theme';

type Props = { isPlaying: boolean; onPress: () => void };

/**
 * The default is the play symbol, which `PlayMark` relies on.
 */
const Glyph = ({ isPlaying = false }) => (
  <IconFont name={isPlaying ? 'zanting_huaban' : 'bofangsanjiao'} size={25} color={colors.surface} />
);

/** The round button in the middle of a video. */
export const PlayDisc = ({ isPlaying, onPress }: Props) => (
  <Pressable
    role="button"
    accessibilityLabel={isPlaying ? '暂停' : '播放'}
    onPress={onPress}
    style={styles.disc}
  >
    <Glyph isPlaying={isPlaying} />
  </Pressable>
);

/** Marks the cover picture of a video. It can't be tapped itself. */
export const PlayMark = () => (
  <View style={styles.over}>
    <View style={styles.disc}>
      <Glyph />
    </View>
  </View>
);

/**
 * The radius of 30 is half of the 60 point sides and makes the disc a circle.
 */
const styles = StyleSheet.create({
  over: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  disc: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surface,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
});
