import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { Pager } from './Pager';

const turning = {
  transitionProperty: 'transform',
  transitionDuration: 50,
  transitionTimingFunction: 'linear',
} as const;

type Props = Omit<ComponentProps<typeof Pager>, 'end'> & {
  /** Shown behind the last page. Once that has been pulled far enough, `releaseText` takes its place. */
  initText: string;
  releaseText: string;
  onRelease: () => void;
};

/** Pages with more behind them, which opens when the last one is pulled aside. */
export const PullMorePager = ({ initText, releaseText, onRelease, ...pager }: Props) => (
  <Pager
    {...pager}
    end={{
      onRelease,
      draw: (isFarEnough) => (
        <View style={styles.panel}>
          <Animated.View style={[turning, { transform: [{ rotate: isFarEnough ? '180deg' : '0deg' }] }]}>
            <IconFont name="jiantouzuo" size={16} color={colors.faint} />
          </Animated.View>
          <Text style={styles.text}>{isFarEnough ? releaseText : initText}</Text>
        </View>
      ),
    }}
  />
);

const styles = StyleSheet.create({
  panel: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.tiny },
  // So narrow that the characters stand one under the other.
  text: { width: 23, textAlign: 'center', fontSize: text.small, lineHeight: 16, color: colors.faint },
});
