import { Pressable, Text } from 'react-native';

import { FormStyles } from '../FormStyles';
import { RowEnd } from './RowEnd';

type Props = {
  row: { label: string; placeholder?: string };
  text?: string | null;
  isLocked: boolean;
  onPress: () => void;
  /** With it, the row can be emptied. */
  onClear?: () => void;
};

/** What is chosen in a row. A tap leads to the choice, unless the row is locked. */
export function ChosenValue({ row, text, isLocked, onPress, onClear }: Props) {
  const { label, placeholder = '请选择' } = row;
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={label}
        aria-disabled={isLocked}
        disabled={isLocked}
        onPress={onPress}
        style={FormStyles.selectBox}
      >
        <Text numberOfLines={1} style={[FormStyles.selectText, lookOf(text, isLocked)]}>
          {text || placeholder}
        </Text>
      </Pressable>
      <RowEnd label={label} isLocked={isLocked} onClear={text ? onClear : undefined} />
    </>
  );
}

/** How a chosen value differs from one that is missing or can't be changed. */
export const lookOf = (text: string | null | undefined, isLocked: boolean) => [
  !text && FormStyles.ca8,
  isLocked && FormStyles.disableText,
];
