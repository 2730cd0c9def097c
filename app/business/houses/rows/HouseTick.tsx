import { type GestureResponderEvent, Pressable, StyleSheet } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, space } from '../../../core/theme/theme';

/** The mark at the left of a row that can be chosen. */
export type Tick = {
  isChosen: boolean;
  /** Can't be chosen. A tap is reported all the same, so that the list can say why. */
  isRefused?: boolean;
  /** The colour of the mark once it is chosen */
  color?: string;
  /** Only the mark ticks, the row still opens something. Without it the whole row ticks, through its `onPress`. */
  onPress?: (event: GestureResponderEvent) => void;
};

export const TickIcon = ({ isChosen, isRefused, color = colors.price }: Tick) => (
  <IconFont
    name={isRefused ? 'zhuanwuxiao1' : isChosen ? 'xuanzhong' : 'weixuanzhong'}
    size={16}
    color={isRefused ? '#CCCCCC' : isChosen ? color : colors.faint}
  />
);

/** Stands beside the row and not inside: one button can't hold another. */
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
  tick: { justifyContent: 'center', paddingLeft: space.medium },
});
