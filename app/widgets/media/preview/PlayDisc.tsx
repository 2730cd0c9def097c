import { Pressable, StyleSheet } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors } from '../../../core/theme/theme';

type Props = { isPlaying: boolean; onPress: () => void };

/** The round button in the middle of a video. */
export const PlayDisc = ({ isPlaying, onPress }: Props) => (
  <Pressable
    role="button"
    accessibilityLabel={isPlaying ? '暂停' : '播放'}
    onPress={onPress}
    style={styles.disc}
  >
    <IconFont name={isPlaying ? 'zanting_huaban' : 'bofangsanjiao'} size={25} color={colors.surface} />
  </Pressable>
);

const styles = StyleSheet.create({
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
