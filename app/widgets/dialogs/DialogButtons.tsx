/*
 * Draws the buttons of a dialog side by side, or one above the other when `isStacked` is set. It
 * keeps no state: a tap runs the `onPress` of its button, and closing the dialog is left to that
 * callback.
 */
import { Fragment } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { colors } from '../../core/theme/theme';

/**
 * `style` is for the label, not for the touch area. It comes after `styles.label`, so its values
 * win.
 */
export type DialogButton = { text: string; style?: StyleProp<TextStyle>; onPress: () => void };

type Props = { buttons: DialogButton[]; isStacked?: boolean };

/** The buttons at the foot of a dialog, with thin lines between them. */
export function DialogButtons({ buttons, isStacked = false }: Props) {
  // Three buttons get two lines, since index 0 has none before it. In a row, `flexGrow` shares out
  // the width that the labels leave over.
  return (
    <View style={isStacked ? styles.column : styles.row}>
      {buttons.map(({ text, style, onPress }, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={isStacked ? styles.lineAcross : styles.lineUpright} />}
          <Pressable
            role="button"
            onPress={onPress}
            style={({ pressed }) => [styles.button, !isStacked && styles.sharing, pressed && styles.pressed]}
          >
            <Text style={[styles.label, style]}>{text}</Text>
          </Pressable>
        </Fragment>
      ))}
    </View>
  );
}

const line = '#ddd';
const thin = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: thin, borderTopColor: line },
  column: { borderTopWidth: thin, borderTopColor: line },
  lineUpright: { width: thin, backgroundColor: line },
  lineAcross: { height: thin, backgroundColor: line },
  button: { height: 50, paddingHorizontal: 8, alignItems: 'center', justifyContent: 'center' },
  sharing: { flexGrow: 1 },
  pressed: { backgroundColor: colors.page },
  label: { textAlign: 'center', fontSize: 16, color: colors.active },
});
