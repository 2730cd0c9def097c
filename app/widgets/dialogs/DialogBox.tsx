import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { HostInstance, StyleProp, ViewStyle } from 'react-native';

import { isIOS, isWeb } from '../../core/native/platform';
import { holdTapsBriefly } from '../../core/native/touch/doubleTaps';
import { IconFont } from '../../core/theme/IconFont';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, radius } from '../../core/theme/theme';
import { type DialogButton, DialogButtons } from './DialogButtons';
import { AppWindow } from './windows/AppWindow';
import { Backdrop } from './windows/Backdrop';

type Props = {
  visible: boolean;
  title?: string;
  buttons?: DialogButton[];
  /** Puts the buttons under each other. */
  isStacked?: boolean;
  isDark?: boolean;
  /** Opened by the app while he was doing something else. It takes no tap that was meant for that. */
  isSudden?: boolean;
  /** The hardware back key. Without it the broker has to choose a button. */
  onBack?: () => void;
  onBackdropPress?: () => void;
  /** Shows a cross in the corner that calls this. */
  onClose?: () => void;
  /** Called for a tap on the box outside of its buttons. */
  onBoxPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A white box over the dimmed app, with title, content and buttons. Every dialog is one. */
export function DialogBox({
  visible,
  title,
  buttons,
  isStacked,
  isDark,
  isSudden,
  style,
  children,
  ...on
}: Props) {
  const { width } = useWindowDimensions();
  // Where the last button isn't surely the expected answer, he has to choose it.
  const isPlain = buttons?.length === 1 || (!isStacked && !!on.onBack);
  const backdrop = useRef<HostInstance>(null);
  /**
   * In a browser a click on the window's text takes the focus from the backdrop, which hears Enter. The box can't have it:
   * Shift and Tab would stop there, and not at the last button.
   */
  function giveFocusBack() {
    if (document.activeElement === document.body) backdrop.current?.focus();
  }
  return (
    <AppWindow visible={visible} onBack={on.onBack}>
      {isSudden && <FirstMoment />}
      <KeyboardAvoidingView behavior="padding" style={styles.window}>
        <Backdrop
          ref={backdrop}
          isDark={isDark}
          onPress={on.onBackdropPress}
          onEnter={visible && isPlain && !isSudden ? buttons?.at(-1)?.onPress : undefined}
        />
        <View
          style={[styles.box, { width: width - 50 }, style]}
          onStartShouldSetResponder={() => !!on.onBoxPress}
          onResponderRelease={on.onBoxPress}
          onPointerUp={isWeb ? giveFocusBack : undefined}
        >
          {!!title && (
            <Text role="heading" style={[styles.title, !!on.onClose && styles.besideClose]}>
              {title}
            </Text>
          )}
          <ScrollView style={[styles.content, !!title && styles.underTitle]} bounces={false}>
            {children}
          </ScrollView>
          {!!on.onClose && (
            <Pressable
              role="button"
              accessibilityLabel="关闭"
              hitSlop={10}
              onPress={on.onClose}
              style={styles.close}
            >
              <IconFont name="guanbi" size={14} color={colors.faint} />
            </Pressable>
          )}
          {!!buttons && <DialogButtons buttons={buttons} isStacked={isStacked} />}
        </View>
      </KeyboardAvoidingView>
    </AppWindow>
  );
}

/** Appears together with the window, which may have to wait for its turn. */
function FirstMoment() {
  useLayoutEffect(() => holdTapsBriefly(), []);
  return null;
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    maxHeight: '80%',
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: radius.large,
    backgroundColor: colors.surface,
  },
  title: {
    marginTop: 15,
    paddingHorizontal: 20,
    textAlign: 'center',
    fontSize: isIOS ? 20 : 19,
    lineHeight: 30,
    fontWeight: '500',
    color: '#000',
  },
  besideClose: { paddingHorizontal: 36 },
  content: { flexGrow: 0, flexShrink: 1, marginVertical: 15 },
  underTitle: { marginTop: 10 },
  close: { position: 'absolute', top: 15, right: 15 },
});
