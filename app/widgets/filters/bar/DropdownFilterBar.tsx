import { Activity, Children, isValidElement, type ReactElement, type ReactNode, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { screen } from '../../../core/native/metrics';
import { useHardwareBack } from '../../../core/navigation/hardwareBack';
import type { IconName } from '../../../core/theme/iconGlyphs';
import { colors } from '../../../core/theme/theme';
import { DropdownBarLabel } from './DropdownBarLabel';
import { navContext } from './filterBarContext';
import { TABS_HEIGHT } from './useCoveredHeight';
import { type BarListeners, useOpenTab } from './useOpenTab';

type TabPaneProps = {
  /** The tab's key, unique within the bar. */
  index: string;
  /** The title. A tab with an icon shows only the icon and is read out by its title. */
  tab: string;
  iconName?: IconName;
  /** Without the arrow of those that drop something. */
  isPlain?: boolean;
  /** In place of a panel: runs when the tab is tapped. */
  goToPage?: () => void;
  /** The panel. */
  children?: ReactNode;
};

/** Declares one tab of a bar with its panel. The bar reads it and does the drawing. */
export const TabPane = (_: TabPaneProps) => null;

type Props = BarListeners & {
  /** How high the area under the tabs is, which the panel and its shade cover. */
  height: number;
  /** What a tab shows in place of its title, by `index`. */
  navActionText?: Record<string, string | undefined>;
  /** Texts of five or more characters show their first three. */
  brief?: boolean;
  /** How wide the text of a tab may be. */
  textWidth?: number;
  /** Room at both ends of the row, for one with few tabs. */
  inset?: number;
  children: ReactNode;
};

/** A row of tabs over a list; a tab drops its panel over the list. */
export function DropdownFilterBar({ height, navActionText = {}, children, ...props }: Props) {
  const { brief, textWidth, inset = 0, ...listeners } = props;
  const { active, opening, slide, press, close } = useOpenTab(listeners);
  const panes = Children.toArray(children).filter((child): child is ReactElement<TabPaneProps> =>
    isValidElement(child),
  );

  // A panel is built when it is first opened, and kept.
  const [built, setBuilt] = useState<string[]>([]);
  if (active && !built.includes(active)) setBuilt([...built, active]);

  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [-height - 30, 0] });

  return (
    <View style={styles.bar}>
      <View style={[styles.tabs, { paddingHorizontal: 15 + inset }]}>
        {panes.map(({ props: { index, tab, iconName, isPlain, goToPage } }) => (
          <DropdownBarLabel
            key={index}
            text={navActionText[index] || tab}
            title={tab}
            icon={iconName}
            isPlain={isPlain}
            brief={brief}
            width={textWidth}
            active={active === index || !!navActionText[index]}
            open={active === index}
            onPress={goToPage ?? (() => press(index))}
          />
        ))}
      </View>
      <View style={[styles.dropArea, { height: active ? height : 0 }]}>
        <Animated.View style={{ height, transform: [{ translateY }] }}>
          <navContext.Provider value={{ active, opening, close }}>
            {panes
              .filter(({ props }) => built.includes(props.index))
              .map(({ props }) => (
                <Activity key={props.index} mode={props.index === active ? 'visible' : 'hidden'}>
                  <View style={styles.panel}>{props.children}</View>
                </Activity>
              ))}
          </navContext.Provider>
          {!!active && <Shade onClose={close} />}
        </Animated.View>
      </View>
    </View>
  );
}

/** There only while a panel is open, so it is the first to hear the back key. */
function Shade({ onClose }: { onClose: () => void }) {
  useHardwareBack(() => {
    onClose();
    return true;
  });
  return <Pressable role="button" accessibilityLabel="收起筛选" style={styles.shade} onPress={onClose} />;
}

const styles = StyleSheet.create({
  bar: { zIndex: 999 },
  tabs: {
    height: TABS_HEIGHT,
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: colors.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  // As wide as the window, also where the bar shares its row with a button.
  dropArea: { position: 'absolute', top: TABS_HEIGHT, left: 0, width: screen.width, overflow: 'hidden' },
  panel: { flexShrink: 1, backgroundColor: colors.surface },
  // Even the longest panel leaves room to tap beside it, and ends above the foot of a page whose tabs slide away.
  shade: { flex: 1, minHeight: 44, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
});
