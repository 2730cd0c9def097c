import { type GestureResponderEvent, Pressable, StyleSheet } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, space } from '../../../core/theme/theme';

/** The tick on the left of a row that can be chosen. */
export type Tick = {
  isChosen: boolean;
  /** The row can't be chosen. Taps are still reported, so that the list can say why. */
  isRefused?: boolean;
  /** The colour of the tick if the row is chosen. */
  color?: string;
  /**
   * Makes only the tick choose the row, so that the rest of it can open
   * something. Without this, the whole row chooses through its `onPress`.
   */
  onPress?: (event: GestureResponderEvent) => void;
};

export const TickIcon = ({ isChosen, isRefused, color = colors.price }: Tick) => (
  <IconFont
    name={isRefused ? 'zhuanwuxiao1' : isChosen ? 'xuanzhong' : 'weixuanzhong'}
    size={16}
    color={isRefused ? colors.disabled : isChosen ? color : colors.faint}
  />
);

/** Beside the row, not inside it, because a button can't contain another one. */
export const HouseTick = ({ tick, title }: { tick: Tick; title: string }) => (
  <Pressable
    role="checkbox"
    aria-checked={tick.isChosen}
    accessibilityLabel={`选择${title ?? ''}`}
    style={styles.tick}
    onPress={tick.onPress}
  >
    <TickIcon {...tick} />
  </Pressable>
);

const styles = StyleSheet.create({
  // Lies over the row's own margin: a finger that just misses the icon must not open the house.
  tick: {
    zIndex: 1,
    justifyContent: 'center',
    marginRight: -space.medium,
    paddingHorizontal: space.medium,
  },
});
