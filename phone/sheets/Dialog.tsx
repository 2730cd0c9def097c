/*
 * Draws a box over a dark backdrop, with an optional heading, any content and buttons below. It
 * holds no state and closes nothing itself: the handlers in the buttons and onBack have to end the
 * sheet or the work it belongs to. Long content scrolls while the buttons stay in view.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../../app/core/theme/ScrollView';
import { colors, radius, space, text } from '../../app/core/theme/theme';
import { app } from '../app';
import { PracticeTag } from './PracticeTag';

type DialogButton = {
  label: string;
  /**
   * Also the name of the style that colours the label, so a new kind needs an entry in styles.
   * Undefined counts as main, which systemAlert relies on for styles it has no kind for.
   */
  kind?: 'main' | 'quiet' | 'danger';
  disabled?: boolean;
  onPress: () => void;
};

type Props = {
  title?: string;
  /**
   * Puts the PracticeTag above the title.
   */
  isPractice?: boolean;
  /** Opened while he was doing something else. No Enter that was meant for that presses a button here. */
  isSudden?: boolean;
  /**
   * Drawn in this order, from left to right or from top to bottom. Their position is their key, so
   * a button whose label or state changes stays the same one.
   */
  buttons?: DialogButton[];
  /** Called for the hardware back key. Without it the broker has to press a button. */
  onBack?: () => void;
  children?: ReactNode;
};

/** Looks like the phone's own dialogs. */
export function Dialog({ title, isPractice, isSudden, buttons = [], onBack, children }: Props) {
  // One or two buttons share the width of a single row, with a thin line before the second. Three
  // or more lie below one another, each with a line above it.
  const isRow = buttons.length <= 2;
  return (
    <app.AppWindow visible onBack={onBack}>
      {isSudden && <app.Backdrop isDark={false} />}
      <KeyboardAvoidingView behavior="padding" style={styles.backdrop}>
        <View style={styles.box}>
          <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
            {isPractice && <PracticeTag />}
            {!!title && (
              <Text role="heading" style={styles.title}>
                {title}
              </Text>
            )}
            {children}
          </ScrollView>
          <View style={isRow ? styles.row : undefined}>
            {buttons.map(({ label, kind = 'main', disabled, onPress }, index) => (
              <Pressable
                key={index}
                role="button"
                disabled={disabled}
                onPress={onPress}
                style={({ pressed }) => [
                  styles.button,
                  isRow && styles.sharing,
                  isRow && index > 0 && styles.divided,
                  pressed && styles.pressed,
                ]}
              >
                <Text style={[styles.label, styles[kind], disabled && styles.disabled]}>{label}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </KeyboardAvoidingView>
    </app.AppWindow>
  );
}

const thin = StyleSheet.hairlineWidth;
const line = '#ddd';

/**
 * The box takes at most 80% of the height. As scroll may shrink but not grow, short content keeps
 * the box small, and long content gives way to the buttons.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: {
    width: '86%',
    maxWidth: 400,
    maxHeight: '80%',
    overflow: 'hidden',
    borderRadius: radius.large,
    backgroundColor: colors.surface,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center', gap: space.small, padding: 20 },
  title: { textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: '500', color: colors.text },
  row: { flexDirection: 'row' },
  button: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: thin,
    borderColor: line,
  },
  sharing: { flex: 1 },
  divided: { borderLeftWidth: thin },
  pressed: { backgroundColor: colors.page },
  label: { fontSize: 16 },
  main: { color: colors.active },
  quiet: { color: colors.muted },
  danger: { color: colors.danger },
  disabled: { color: colors.faint },
});

/**
 * Text in the look of a dialog's message, to be passed as a child of Dialog. Its styles are
 * defined below it, which works because they are read only when it is drawn.
 */
export const DialogText = ({ children }: { children: ReactNode }) => (
  <Text style={dialogText.text}>{children}</Text>
);

const dialogText = StyleSheet.create({
  text: { textAlign: 'center', fontSize: text.medium, lineHeight: 22, color: colors.muted },
});
