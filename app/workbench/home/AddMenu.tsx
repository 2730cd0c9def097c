/*
 * Opens and closes a small menu of entries above a floating button that stays in place. One flag
 * drives it all: it mounts the backdrop and the entries, turns the icon and switches the label.
 * The menu closes by the main button, the backdrop, the back key or the choice of an entry.
 * `slide` comes from the parent and is only handed on to the buttons' container.
 */
import { type Animated, Pressable, StyleSheet, Text, View } from 'react-native';

import { useHardwareBack } from '../../core/navigation/hardwareBack';
import { IconFont } from '../../core/theme/IconFont';
import { colors, shadow } from '../../core/theme/theme';
import { heldWhileSliding, SlidingButtons } from '../../widgets/buttons/SlidingButtons';
import { Backdrop } from '../../widgets/dialogs/windows/Backdrop';
import { useUntilLeft } from '../../widgets/page/front/useUntilLeft';
import { additions, type Entry, follow } from '../tools/entries';

/** A floating button that opens a menu to add houses, customers and more. */
export function AddMenu({ slide }: { slide: Animated.Value }) {
  const [isOpen, setIsOpen] = useUntilLeft(false);
  const close = () => setIsOpen(false);
  // Back closes the menu first. `true` reports the press as handled, so that it doesn't also leave
  // the screen.
  useHardwareBack(() => {
    close();
    return true;
  }, isOpen);

  function choose(entry: Entry) {
    // Closed before the entry is followed, so the menu isn't still open over the home screen when
    // he comes back.
    close();
    follow(entry);
  }

  // The backdrop stands before the buttons because later siblings are drawn on top: a tap beside
  // the menu closes it, and the entries stay within reach.
  return (
    <>
      {isOpen && <Backdrop isDark={false} onPress={close} />}
      <SlidingButtons slide={slide} bottom={100}>
        {isOpen &&
          additions.map((entry) => (
            <Pressable
              key={entry.label}
              role="button"
              accessibilityLabel={entry.label}
              onPress={() => choose(entry)}
              style={({ pressed }) => [styles.button, styles.item, pressed && styles.pressed]}
            >
              <IconFont name={entry.icon} size={16} color={colors.active} />
              <Text style={styles.label}>{entry.label}</Text>
            </Pressable>
          ))}
        <Pressable
          {...heldWhileSliding}
          role="button"
          accessibilityLabel={isOpen ? '收起新增菜单' : '新增'}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={({ pressed }) => [styles.button, styles.main, pressed && styles.pressed]}
        >
          <View style={isOpen && styles.turned}>
            <IconFont name="tianjia" size={20} color={colors.surface} />
          </View>
        </Pressable>
      </SlidingButtons>
    </>
  );
}

/**
 * Entries and main button share one circle, 44 wide with a radius of 22, and differ in colour.
 * Only the inner view is turned, so the button's shadow keeps its direction.
 */
const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    boxShadow: shadow,
  },
  item: { backgroundColor: colors.surface },
  main: { backgroundColor: colors.active },
  pressed: { opacity: 0.8 },
  turned: { transform: [{ rotate: '45deg' }] },
  label: { fontSize: 10, lineHeight: 13, color: colors.active },
});
