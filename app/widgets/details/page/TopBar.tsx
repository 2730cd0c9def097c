import { LinearGradient } from 'expo-linear-gradient';
import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';

import { screen } from '../../../core/native/metrics';
import { IconFont } from '../../../core/theme/IconFont';
import type { IconName } from '../../../core/theme/iconGlyphs';
import { colors, text } from '../../../core/theme/theme';
import { ThemedButton } from '../../buttons/ThemedButton';
import { BackButton } from '../../page/BackButton';
import { useIsScrolled } from './useIsScrolled';

export const BAR_HEIGHT = screen.statusBarHeight + 44;

export type TopBarProps = {
  title?: string;
  /** A smaller line under the title. Both then stand beside the arrow. */
  subtitle?: string;
  /** Shows the title over the pictures, too. */
  isTitleAlwaysShown?: boolean;
  /** At the right: icons, or words where there is none. */
  actions?: { label: string; icon?: IconName; color?: string; press: () => void }[];
  /** In place of closing the page. */
  onBackPress?: (event: GestureResponderEvent) => void;
  isOverMedia: boolean;
};

/** White icons can be seen on it, and it looks clean over a pale ground, too. */
const SHADE = ['rgba(62, 84, 128, 0.6)', 'rgba(62, 84, 128, 0)'] as const;

/** See-through over pictures, and opaque as soon as text may come under it. */
export function TopBar({ title, subtitle, actions = [], ...props }: TopBarProps) {
  const isScrolled = useIsScrolled();
  const isClear = props.isOverMedia && !isScrolled;
  const hasTitle = !isClear || props.isTitleAlwaysShown;
  const color = isClear ? colors.surface : colors.text;

  return (
    <View style={[styles.bar, !isClear && styles.opaque]}>
      {isClear && <LinearGradient colors={SHADE} style={styles.shade} />}
      <View style={!subtitle && styles.side}>
        <BackButton onBackPress={props.onBackPress} color={color} />
      </View>
      <View style={subtitle ? styles.besideArrow : styles.inMiddle}>
        {hasTitle && (
          <Text role="heading" numberOfLines={1} style={[subtitle ? styles.upper : styles.title, { color }]}>
            {title}
          </Text>
        )}
        {hasTitle && !!subtitle && (
          <Text numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        )}
      </View>
      <View style={[styles.actions, !subtitle && styles.side]}>
        {actions.map(({ label, icon, press, ...look }) => (
          <ThemedButton key={label} type="view" accessibilityLabel={label} onPress={press}>
            {icon ? (
              <IconFont name={icon} size={20} color={look.color ?? color} />
            ) : (
              <Text style={[styles.word, isClear && { color }]}>{label}</Text>
            )}
          </ThemedButton>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: BAR_HEIGHT,
    paddingTop: screen.statusBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'transparent',
  },
  opaque: { backgroundColor: colors.surface, borderBottomColor: colors.line },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: BAR_HEIGHT + 20, pointerEvents: 'none' },
  // Equal sides keep the title in the middle whatever stands beside it.
  side: { flex: 1 },
  inMiddle: { maxWidth: '64%' },
  besideArrow: { flex: 1, paddingRight: 15 },
  title: { fontSize: text.large, fontWeight: 'bold' },
  upper: { fontSize: text.medium, fontWeight: 'bold' },
  subtitle: { fontSize: text.small, color: colors.faint },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 18, paddingRight: 15 },
  word: { fontSize: text.normal, color: colors.active },
});
