import { Pressable, Text, View } from 'react-native';

import { FormStyles } from '../../FormStyles';
import { RowEnd } from './RowEnd';
import { nameOf, promptOf, type RowFace, RowLabel } from './RowFrame';

type Props = {
  row: RowFace;
  text?: string | null;
  isLocked: boolean;
  onPress: () => void;
  /** With it, the row can be emptied. */
  onClear?: () => void;
  lines?: number;
};

/** A row that shows what is chosen. A tap anywhere on it leads to the choice, unless it is locked. */
export function ChosenValue({ row, text, isLocked, onPress, onClear, lines = 1 }: Props) {
  const shown = text || promptOf(row.placeholder ?? '请选择', isLocked);
  return (
    <View style={FormStyles.formItem}>
      <View style={FormStyles.selectBox}>
        <Pressable
          role="button"
          accessibilityLabel={nameOf(row)}
          accessibilityValue={{ text: shown }}
          aria-disabled={isLocked}
          disabled={isLocked}
          onPress={onPress}
          style={FormStyles.selectBox}
        >
          <RowLabel row={row} />
          <Text numberOfLines={lines} style={[FormStyles.selectText, lookOfText(text, isLocked)]}>
            {shown}
          </Text>
        </Pressable>
        <RowEnd label={nameOf(row)} isLocked={isLocked} onClear={text ? onClear : undefined} />
      </View>
      {row.end}
    </View>
  );
}

/** How a chosen value differs from one that is missing or can't be changed. */
export const lookOfText = (text: string | null | undefined, isLocked: boolean) => [
  !text && FormStyles.ca8,
  isLocked && FormStyles.disableText,
];
