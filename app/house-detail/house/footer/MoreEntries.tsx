/*
 * Shows a box above the footer bar with the entries it gets as children, which scroll sideways if
 * they are too wide. Whether it is open is the caller's state, so the box can only ask to be
 * closed through onClose.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useHardwareBack } from '../../../core/navigation/hardwareBack';
import { ScrollView } from '../../../core/theme/ScrollView';
import { colors, radius, shadow } from '../../../core/theme/theme';
import { useIsFrontScreen } from '../../../widgets/page/front/useIsFront';

/** The actions that don't fit into the bar. They close when the broker leaves the screen. */
export function MoreEntries({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  // HouseFooter passes a new onClose at each render. The effect event calls the latest one without
  // making it a dependency of the effect below.
  const close = useEffectEvent(onClose);
  // Leaves 15 on each side, matching `left` in the styles: a window 390 wide gives 360.
  const maxWidth = useWindowDimensions().width - 30;
  const isFront = useIsFrontScreen();
  useEffect(() => {
    if (!isFront) close();
  }, [isFront]);
  useHardwareBack(() => {
    onClose();
    // Marks the press as handled, so that it closes only the box and not the page.
    return true;
  });

  return (
    <View style={[styles.box, { maxWidth }]}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.entries}>
        {children}
      </ScrollView>
    </View>
  );
}

/**
 * A bottom of 66 puts the box 2 above the bar, whose FOOTER_HEIGHT is 64. They have to be changed
 * together.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: 15,
    bottom: 66,
    height: 60,
    justifyContent: 'center',
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
    boxShadow: shadow,
  },
  entries: { gap: 12, paddingHorizontal: 12, alignItems: 'center' },
});
