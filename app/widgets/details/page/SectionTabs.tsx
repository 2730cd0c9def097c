/*
 * Shows the tabs below the bar and turns a tap into a scroll to a section. `Tabs` is mounted only
 * while the page is scrolled, so its measuring is put off until then. Measuring fills the labels
 * in the page's place, which notifies `Tabs` to draw them.
 */
import { useContext, useEffect, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, text } from '../../../core/theme/theme';
import { PagePlaceContext } from './pagePlace';
import { useBarHeight } from './TopBar';
import { useIsScrolled } from './useIsScrolled';

/**
 * The page adds this to the height that covers its top, so that a section scrolled to stops below
 * the tabs and not behind them.
 */
export const TABS_HEIGHT = 40;

type Props = { onPress?: (tab: string) => void };

/** Tabs that lead to the sections. They show below the bar once the broker scrolls. */
export const SectionTabs = (props: Props) => useIsScrolled() && <Tabs {...props} />;

function Tabs({ onPress }: Props) {
  const place = useContext(PagePlaceContext)!;
  const labels = useSyncExternalStore(place.subscribe, place.labels);
  const lit = useSyncExternalStore(place.subscribe, place.lit);
  const height = useSyncExternalStore(place.subscribe, place.contentHeight);
  const top = useBarHeight();
  // Sections may have moved whenever the page's height changes, so they are measured again. Labels
  // stay empty until a first measure has reported, and nothing is drawn before that.
  useEffect(() => place.measure(), [place, height]);
  // A single tab would lead nowhere.
  if (labels.length < 2) return null;

  return (
    <View role="tablist" style={[styles.tabs, { top }]}>
      {labels.map((label, index) => (
        <Pressable
          key={label}
          role="tab"
          aria-selected={index === lit}
          onPress={() => {
            // The index fits because the place builds its labels from the same sorted list of
            // sections that `goTo` looks into.
            place.goTo(index);
            onPress?.(label);
          }}
          style={styles.tab}
        >
          <Text style={[styles.label, index === lit && styles.lit]}>{label}</Text>
          {index === lit && <View style={styles.line} />}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: TABS_HEIGHT,
    flexDirection: 'row',
    backgroundColor: colors.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  // Longer names take room from shorter ones.
  tab: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: text.normal, color: colors.muted },
  lit: { fontWeight: 'bold', color: colors.active },
  line: {
    position: 'absolute',
    bottom: 5,
    width: 18,
    height: 2,
    borderRadius: 1,
    backgroundColor: colors.accent,
  },
});
