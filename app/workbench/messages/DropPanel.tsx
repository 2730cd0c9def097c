/*
 * Lays a shade and a sliding panel over the area of its parent. `isOpen` is constant here, so the
 * owner opens the panel by mounting it and must unmount it in `onClose`.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useHardwareBack } from '../../core/navigation/hardwareBack';
import { colors } from '../../core/theme/theme';
import { SlidingPanel } from '../../widgets/page/SlidingPanel';

type Props = { onClose: () => void; children: ReactNode };

/** A panel that slides down over the page. A tap beside it closes it. */
export function DropPanel({ onClose, children }: Props) {
  // Returning true follows React Native's convention for a back press that has been handled.
  useHardwareBack(() => {
    onClose();
    return true;
  });

  return (
    <View style={styles.area}>
      <Pressable role="button" accessibilityLabel="收起筛选" onPress={onClose} style={styles.shade} />
      <SlidingPanel isOpen from="top" duration={150} style={styles.panel}>
        {children}
      </SlidingPanel>
    </View>
  );
}

/**
 * The area clips the panel while it slides, and the height limit leaves some shade to tap.
 */
const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  panel: { maxHeight: '80%', backgroundColor: colors.surface },
});
