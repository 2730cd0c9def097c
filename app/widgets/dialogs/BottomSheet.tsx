import type { ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { screen } from '../../core/native/metrics';
import { colors, radius } from '../../core/theme/theme';
import { AppWindow } from './windows/AppWindow';
import { Backdrop } from './windows/Backdrop';
import { useAppearing } from './windows/useAppearing';

type Props = {
  visible: boolean;
  /** Called for a tap beside the sheet and for the back key. */
  onClose: () => void;
  /** Doesn't dim the app behind the sheet, nor close when it is tapped. */
  disableOverlay?: boolean;
  /** A tap beside it does nothing. */
  isFirm?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A white sheet that slides up over the dimmed app. */
export const BottomSheet = ({ visible, onClose, disableOverlay, isFirm, style, children }: Props) => (
  <AppWindow visible={visible} onBack={onClose}>
    <Backdrop isDark={!disableOverlay} onPress={disableOverlay || isFirm ? undefined : onClose} />
    <KeyboardAvoidingView behavior="padding" style={styles.window}>
      <Panel style={style}>{children}</Panel>
    </KeyboardAvoidingView>
  </AppWindow>
);

function Panel({ style, children }: Pick<Props, 'style' | 'children'>) {
  const place = useAppearing({ holdsTaps: true });
  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [screen.height / 3, 0] });
  const paddingBottom = useSafeAreaInsets().bottom;
  return (
    <Animated.View style={[styles.panel, { paddingBottom }, style, { transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  panel: {
    maxHeight: '85%',
    overflow: 'hidden',
    borderTopLeftRadius: radius.large,
    borderTopRightRadius: radius.large,
    backgroundColor: colors.surface,
  },
});
