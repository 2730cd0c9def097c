/*
 * Draws a list of options in a window of its own, above a backdrop that stays clear and closes the
 * list when pressed. The parent holds all the state: it sets `visible`, and a tap on an option
 * reaches it as `onClose` followed by `onPress`. The same list serves as a menu of actions or as a
 * choice with one option marked, depending on whether `value` is given.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconFont } from '../../../core/theme/IconFont';
import type { IconName } from '../../../core/theme/iconGlyphs';
import { colors, radius, shadow, space, text } from '../../../core/theme/theme';
import { CountBadge } from '../../page/CountBadge';
import { AppWindow } from '../windows/AppWindow';
import { Backdrop } from '../windows/Backdrop';

export type Option<Value> = Readonly<{
  value: Value;
  /**
   * Also the React key of its row, so two options of one list must not share a label.
   */
  label: string;
  icon?: IconName;
  /**
   * Zero is treated like no count: neither draws a badge.
   */
  count?: number;
}>;

type Props<Value, Item extends Option<Value>> = {
  visible: boolean;
  dataSource: readonly Item[];
  value?: Value;
  /** Distances from the edges of the screen, below the status bar. */
  position: { left?: number; right?: number; top?: number };
  onClose: () => void;
  onPress: (option: Item) => void;
};

/** A few options under the control that opens them. Any tap closes it. */
export function OptionPopover<Value, Item extends Option<Value>>({
  visible,
  position,
  ...props
}: Props<Value, Item>) {
  const { dataSource, value, onClose, onPress } = props;
  // The window reaches under the status bar, so the inset is added: a `top` of 40 with an inset of
  // 47 gives 87.
  const top = (position.top ?? 0) + useSafeAreaInsets().top;

  // Closing comes first, so whatever `onPress` sets or opens has the last word. Picking the option
  // that is already chosen is reported like any other.
  function choose(option: Item) {
    onClose();
    onPress(option);
  }

  // In the box's styles `{ top }` has to follow `position`, whose own `top` lacks the inset and
  // would otherwise win.
  return (
    <AppWindow visible={visible} onBack={onClose}>
      <Backdrop isDark={false} onPress={onClose} />
      <View style={[styles.box, position, { top }]}>
        {dataSource.map((option) => (
          <Pressable
            key={option.label}
            // Without a `value` the options are actions and not a choice.
            role={value === undefined ? 'menuitem' : 'radio'}
            aria-checked={value === undefined ? undefined : option.value === value}
            accessibilityLabel={option.label}
            onPress={() => choose(option)}
            style={({ pressed }) => [
              styles.option,
              !!option.icon && styles.withIcon,
              pressed && styles.pressed,
            ]}
          >
            {option.icon && <IconFont name={option.icon} size={20} color={colors.muted} />}
            <Text style={[styles.label, option.value === value && styles.chosen]}>{option.label}</Text>
            {!!option.count && (
              <CountBadge {...(option.icon ? { top: 17, right: 20 } : { top: 3, right: 5 })}>
                {option.count}
              </CountBadge>
            )}
          </Pressable>
        ))}
      </View>
    </AppWindow>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: radius.small,
    backgroundColor: colors.surface,
    boxShadow: shadow,
  },
  option: { width: 100, paddingVertical: 10, alignItems: 'center' },
  withIcon: {
    width: 150,
    flexDirection: 'row',
    gap: space.medium,
    paddingVertical: 14,
    paddingHorizontal: space.medium,
  },
  pressed: { backgroundColor: colors.page },
  label: { fontSize: text.normal, lineHeight: 20, color: colors.text },
  chosen: { color: colors.active },
});
