import { LinearGradient } from 'expo-linear-gradient';
import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TouchThrough } from '../../../core/native/touch/TouchThrough';
import { IconFont } from '../../../core/theme/IconFont';
import type { IconName } from '../../../core/theme/iconGlyphs';
import { colors, text } from '../../../core/theme/theme';
import { ThemedButton } from '../../buttons/ThemedButton';
import { BackButton } from '../../page/BackButton';
import { LightStatusBar } from '../../page/front/LightStatusBar';
import { useIsScrolled } from './useIsScrolled';

export const useBarHeight = () => useSafeAreaInsets().top + 44;

export type TopBarProps = {
  title?: string;
  /** A smaller line below the title. With it both stand next to the arrow instead of in the middle. */
  subtitle?: string;
  /** Shows the title even over the pictures. */
  isTitleAlwaysShown?: boolean;
  /** The buttons on the right. One without an icon shows its label. */
  actions?: { label: string; icon?: IconName; color?: string; press: () => void }[];
  /** Called instead of closing the page. */
  onBackPress?: (event: GestureResponderEvent) => void;
  isOverMedia: boolean;
};

/** Dark enough for white icons, and not too dark over a pale picture. */
const SHADE = ['rgba(62, 84, 128, 0.6)', 'rgba(62, 84, 128, 0)'] as const;

/** The bar of a detail page: transparent over pictures, opaque once the broker scrolls. */
export function TopBar({ title, subtitle, actions = [], ...props }: TopBarProps) {
  const { top } = useSafeAreaInsets();
  const height = useBarHeight();
  const isScrolled = useIsScrolled();
  const isClear = props.isOverMedia && !isScrolled;
  const hasTitle = !isClear || props.isTitleAlwaysShown;
  const color = isClear ? colors.surface : colors.text;

  return (
    <View style={[styles.bar, { height, paddingTop: top }, !isClear && styles.opaque]}>
      {isClear && <LightStatusBar />}
      {isClear && (
        <TouchThrough>
          <LinearGradient colors={SHADE} style={{ height: height + 20 }} />
        </TouchThrough>
      )}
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
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'transparent',
  },
  opaque: { backgroundColor: colors.surface, borderBottomColor: colors.line },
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
