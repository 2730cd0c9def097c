/*
 * Draws a bottom sheet whose rows answer with their index in `options`. It keeps no state: rows,
 * cancel row and closing the sheet all end in `onPress`, and the parent decides about `visible`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../../../core/theme/ScrollView';
import { colors, text } from '../../../core/theme/theme';
import { BottomSheet } from '../BottomSheet';

export type Options = { options: string[]; cancelButtonIndex?: number; title?: string };

type Props = Options & { visible: boolean; onPress: (index: number) => void };

/** A sheet with rows to choose from and the cancel row apart below them. A tap beside it cancels, too. */
export function OptionSheet({ options, cancelButtonIndex = -1, title, visible, onPress }: Props) {
  // Takes the index in the full list, so moving the cancel row out shifts no answer. With three
  // options and a `cancelButtonIndex` of 2, rows 0 and 1 scroll and row 2 stands below them.
  const row = (index: number) => (
    <Pressable
      key={index}
      role="button"
      onPress={() => onPress(index)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text style={[styles.label, index === cancelButtonIndex && styles.cancel]}>{options[index]}</Text>
    </Pressable>
  );

  // Without a cancel row, closing the sheet answers -1, which callers must not use as an index.
  return (
    <BottomSheet visible={visible} onClose={() => onPress(cancelButtonIndex)}>
      {!!title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      <ScrollView style={styles.rows} bounces={false}>
        {options.map((_, index) => index !== cancelButtonIndex && row(index))}
      </ScrollView>
      {cancelButtonIndex in options && (
        <>
          <View style={styles.gap} />
          {row(cancelButtonIndex)}
        </>
      )}
    </BottomSheet>
  );
}

/**
 * `rows` is as high as its content and may shrink, so a long list scrolls.
 */
const styles = StyleSheet.create({
  title: { paddingVertical: 14, textAlign: 'center', fontSize: text.small, color: colors.muted },
  rows: { flexGrow: 0, flexShrink: 1 },
  row: {
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  pressed: { backgroundColor: colors.page },
  label: { fontSize: 16, color: colors.text },
  cancel: { color: colors.muted },
  gap: { height: 8, backgroundColor: colors.page },
});
