import { Activity, Children, isValidElement, type ReactElement, type ReactNode, useState } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { isWeb } from '../../../core/native/platform';
import { useHardwareBack } from '../../../core/navigation/hardwareBack';
import type { IconName } from '../../../core/theme/iconGlyphs';
import { colors } from '../../../core/theme/theme';
import { useKeyboardOpen } from '../../../core/typing/useKeyboardOpen';
import { DropdownBarLabel } from './DropdownBarLabel';
import { navContext } from './filterBarContext';
import { TABS_HEIGHT } from './useCoveredHeight';
import { type BarListeners, useOpenTab } from './useOpenTab';

type TabPaneProps = {
  /** The tab's key, unique within the bar. */
  index: string;
  /** The title. A tab with an icon shows only that, and the title is for screen readers. */
  tab: string;
  iconName?: IconName;
  /** Shows no arrow. */
  isPlain?: boolean;
  /** Called when the tab is tapped, for a tab without a panel. */
  goToPage?: () => void;
  children?: ReactNode;
};

/** Declares one tab of a bar with its panel. It draws nothing itself: `DropdownFilterBar` reads its properties. */
export const TabPane = (_: TabPaneProps) => null;

type Props = BarListeners & {
  /** The height of the area below the tabs, which the panel and its shade cover. */
  height: number;
  /** The texts that tabs show instead of their titles, by `index`. */
  navActionText?: Record<string, string | undefined>;
  /** Shortens texts of five or more characters to three. */
  brief?: boolean;
  /** The greatest width of a tab's text. */
  textWidth?: number;
  /** More room at both ends of the row, for a bar with few tabs. */
  inset?: number;
  children: ReactNode;
};

/** A row of filter tabs above a list. The panel of a tab drops down over the list. */
export function DropdownFilterBar({ height, navActionText = {}, children, ...props }: Props) {
  const { brief, textWidth, inset = 0, ...listeners } = props;
  const { active, opening, slide, press, close } = useOpenTab(listeners);
  // The panels are as wide as the window, even if the bar shares its row with a button.
  const { width } = useWindowDimensions();
  // Above a keyboard the panel needs all the room, and his first way out closes that.
  const shade = useKeyboardOpen() ? 0 : SHADE;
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
      <View style={[styles.dropArea, { width, height: active ? height : 0 }]}>
        <Animated.View style={{ height, transform: [{ translateY }] }}>
          <navContext.Provider value={{ active, opening, room: height - shade, close }}>
            {panes
              .filter(({ props }) => built.includes(props.index))
              .map(({ props }) => (
                <Activity key={props.index} mode={props.index === active ? 'visible' : 'hidden'}>
                  <View style={styles.panel}>{props.children}</View>
                </Activity>
              ))}
          </navContext.Provider>
          {!!active && <Shade height={shade} onClose={close} />}
        </Animated.View>
      </View>
    </View>
  );
}

/** The dark area below an open panel. It exists only then, so it is the first to get the back key. */
function Shade({ height, onClose }: { height: number; onClose: () => void }) {
  useHardwareBack(() => {
    onClose();
    return true;
  });
  return (
    <Pressable
      role="button"
      accessibilityLabel="收起筛选"
      style={[styles.shade, { minHeight: height }]}
      onPress={onClose}
    />
  );
}

/**
 * Even below the longest panel there is room for a tap that closes it, above the
 * lower edge of a page whose tabs slide away.
 */
const SHADE = 44;

const styles = StyleSheet.create({
  // On phones this view may not be one of its own: an Android's lists hear no touch outside of such a view, and the
  // panels hang below it.
  bar: isWeb ? { zIndex: 999 } : {},
  tabs: {
    height: TABS_HEIGHT,
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: colors.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  dropArea: { position: 'absolute', top: TABS_HEIGHT, left: 0, zIndex: 999, overflow: 'hidden' },
  panel: { flexShrink: 1, backgroundColor: colors.surface },
  shade: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
});
