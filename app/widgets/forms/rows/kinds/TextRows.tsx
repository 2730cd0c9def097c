import { Text, TextInput, type TextInputProps } from 'react-native';

import { colors } from '../../../../core/theme/theme';
import { FormStyles } from '../../FormStyles';
import { TextBox } from '../../inputs/TextBox';
import type { RowProps } from '../RowProps';
import { nameOf, promptOf, RowFrame } from './RowFrame';
import { useTypedText } from './useTypedText';

const keyboards = { text: 'default', number: 'decimal-pad', digits: 'number-pad' } as const;

export function TextRow({
  row,
  form,
  isLocked,
  now,
  change,
  onLeave,
}: RowProps<'text' | 'number' | 'digits'>) {
  const { kind, field, placeholder, maxLength, unit } = row;
  const typed = useTypedText(form[field], (text) => change({ [field]: text }), now);

  return (
    <RowFrame row={row}>
      <FormInput
        {...typed}
        accessibilityLabel={nameOf(row)}
        placeholder={placeholder}
        maxLength={maxLength}
        keyboardType={keyboards[kind]}
        readOnly={isLocked}
        onBlur={() => onLeave(field)}
      />
      {!!unit && <Text style={FormStyles.unit}>{unit}</Text>}
    </RowFrame>
  );
}

export function RangeRow({ row, form, isLocked, now, change, onLeave }: RowProps<'range'>) {
  const { field, upTo, keys = 'number', separator = '-', maxLength, unit } = row;
  const placeholders = row.placeholders ?? ['最低', '最高'];
  const low = useTypedText(form[field], (text) => change({ [field]: text }), now);
  const high = useTypedText(form[upTo], (text) => change({ [upTo]: text }), now);
  // If both boxes have the same placeholder, screen readers need other names for them.
  const boxNames = placeholders[0] === placeholders[1] ? ['最低', '最高'] : placeholders;
  const shared = {
    maxLength,
    keyboardType: keyboards[keys],
    readOnly: isLocked,
    style: FormStyles.doubbleFormInput,
  } as const;

  return (
    <RowFrame row={row}>
      <FormInput
        {...low}
        {...shared}
        accessibilityLabel={nameOf(row) + boxNames[0]}
        placeholder={placeholders[0]}
        onBlur={() => onLeave(field)}
      />
      <Text style={FormStyles.unit}>{separator}</Text>
      <FormInput
        {...high}
        {...shared}
        accessibilityLabel={nameOf(row) + boxNames[1]}
        placeholder={placeholders[1]}
        onBlur={() => onLeave(upTo)}
      />
      {!!unit && <Text style={FormStyles.unit}>{unit}</Text>}
    </RowFrame>
  );
}

export function LongTextRow({ row, form, isLocked, now, change, onLeave }: RowProps<'longText'>) {
  const { field, placeholder, maxLength, autoFocus } = row;
  const typed = useTypedText(form[field], (text) => change({ [field]: text }), now);

  return (
    <RowFrame row={row} isHigh>
      <TextBox
        {...typed}
        accessibilityLabel={nameOf(row)}
        placeholder={placeholder && promptOf(placeholder, isLocked)}
        maxLength={maxLength}
        autoFocus={autoFocus}
        readOnly={isLocked}
        onBlur={() => onLeave(field)}
      />
    </RowFrame>
  );
}

const FormInput = ({ placeholder = '请输入', style, ...input }: TextInputProps) => (
  <TextInput
    placeholder={promptOf(placeholder, input.readOnly)}
    placeholderTextColor={colors.prompt}
    autoCapitalize="none"
    autoCorrect={false}
    {...input}
    style={[FormStyles.formInput, style, input.readOnly && FormStyles.disableText]}
  />
);
