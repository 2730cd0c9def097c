import { useId } from 'react';
import { Pressable, Text, View } from 'react-native';

import { FormStyles } from '../../FormStyles';
import { RowEnd } from './RowEnd';
import { nameOf, promptOf, type RowFace, RowLabel } from './RowFrame';

type Props = {
  row: RowFace;
  text?: string | null;
  isLocked: boolean;
  onPress: () => void;
  /** Shows a cross that calls this to clear the row. */
  onClear?: () => void;
  lines?: number;
};

/** A row that shows a chosen value. A tap anywhere on it opens the choice, unless it is locked. */
export function ChosenValue({ row, text, isLocked, onPress, onClear, lines = 1 }: Props) {
  const valueId = useId();
  const shown = text || promptOf(row.placeholder ?? '请选择', isLocked);
  return (
    <View style={FormStyles.formItem}>
      <View style={FormStyles.selectBox}>
        <Pressable
          role="button"
          accessibilityLabel={nameOf(row)}
          accessibilityValue={{ text: shown }}
          // Browsers read no value of a button.
          {...{ 'aria-describedby': valueId }}
          aria-disabled={isLocked}
          disabled={isLocked}
          onPress={onPress}
          style={FormStyles.selectBox}
        >
          <RowLabel row={row} />
          <Text
            id={valueId}
            numberOfLines={lines}
            style={[FormStyles.selectText, lookOfText(text, isLocked)]}
          >
            {shown}
          </Text>
        </Pressable>
        <RowEnd label={nameOf(row)} isLocked={isLocked} onClear={text ? onClear : undefined} />
      </View>
      {row.end}
    </View>
  );
}

/** The style of a value that is missing or locked. */
export const lookOfText = (text: string | null | undefined, isLocked: boolean) => [
  !text && FormStyles.ca8,
  isLocked && FormStyles.disableText,
];
