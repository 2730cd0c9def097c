import { Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import type { IconName } from '../../../core/theme/iconGlyphs';
import { colors } from '../../../core/theme/theme';

type Props = {
  text: string;
  /** Shown instead of the text. */
  icon?: IconName;
  /** Shows no arrow. */
  isPlain?: boolean;
  /** Shortens a text of five or more characters to three. Screen readers get all of it. */
  brief?: boolean;
  /** The greatest width of the text. */
  width?: number;
  /** For screen readers: what the icon means. */
  title?: string;
  /** The tab is open or filters the list, and is drawn in the active colour. */
  active: boolean;
  open: boolean;
  onPress: () => void;
};

/** One tab of a filter bar. */
export function DropdownBarLabel({ text, icon, isPlain, brief, width = 60, ...props }: Props) {
  const { title, active, open, onPress } = props;
  return (
    <Pressable
      role="button"
      aria-expanded={open}
      accessibilityLabel={icon ? title : text}
      onPress={onPress}
      hitSlop={{ left: 8, right: 8 }}
      style={[styles.label, !!icon && styles.iconOnly]}
    >
      {icon ? (
        <IconFont name={icon} size={12} color={active ? colors.active : colors.muted} />
      ) : (
        <>
          <Text numberOfLines={1} style={[styles.text, { maxWidth: width }, active && styles.active]}>
            {brief && text.length > 4 ? `${text.slice(0, 3)}...` : text}
          </Text>
          {!isPlain && (
            <IconFont
              name={open ? 'xiala' : 'xiala-down'}
              size={8}
              color={active ? colors.active : colors.muted}
            />
          )}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  iconOnly: { width: 20, justifyContent: 'center' },
  text: { fontSize: 13, color: colors.text },
  active: { color: colors.active },
});
