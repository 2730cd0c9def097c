/*
 * Draws the rows of a form that are typed into: one line, a range and a long text. Each value
 * passes through `useTypedText`, which gets the form's value, a callback that changes one field,
 * and the row's `clean`; its result is spread into the input. Leaving an input reports its field
 * through `onLeave`, separately from `change`.
 */
import { Text, TextInput, type TextInputProps } from 'react-native';

import { colors } from '../../../core/theme/theme';
import { FormStyles } from '../FormStyles';
import { TextBox } from '../TextBox';
import { RowFrame } from './RowFrame';
import type { RowProps } from './RowProps';
import { useTypedText } from './useTypedText';

/**
 * The keyboard doesn't restrict the text: a paste can bring in other characters.
 */
const keyboards = { text: 'default', number: 'decimal-pad', digits: 'number-pad' } as const;

/** One line of text or a number, with its unit. */
export function TextRow({ row, form, isLocked, change, onLeave }: RowProps<'text' | 'number' | 'digits'>) {
  const { kind, field, label, placeholder, maxLength, unit, clean } = row;
  const typed = useTypedText(form[field], (text) => change({ [field]: text }), clean);

  return (
    <RowFrame row={row}>
      <FormInput
        {...typed}
        accessibilityLabel={label}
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

/** Two numbers with a dash between them. */
export function RangeRow({ row, form, isLocked, change, onLeave }: RowProps<'range'>) {
  // The placeholders also complete the spoken labels: with the label 租金, the inputs are named 租金最低
  // and 租金最高, which tells them apart.
  const { field, upTo, label, placeholders = ['最低', '最高'], maxLength, unit, clean } = row;
  // Each end has its own typed text and its own callback, so a change of one doesn't carry the
  // other along.
  const low = useTypedText(form[field], (text) => change({ [field]: text }), clean);
  const high = useTypedText(form[upTo], (text) => change({ [upTo]: text }), clean);
  // `as const` keeps the keyboard type a literal; a plain string wouldn't fit the input's props.
  const shared = {
    maxLength,
    keyboardType: 'decimal-pad',
    readOnly: isLocked,
    style: FormStyles.doubbleFormInput,
  } as const;

  return (
    <RowFrame row={row}>
      <FormInput
        {...low}
        {...shared}
        accessibilityLabel={label + placeholders[0]}
        placeholder={placeholders[0]}
        onBlur={() => onLeave(field)}
      />
      <Text style={FormStyles.unit}>-</Text>
      <FormInput
        {...high}
        {...shared}
        accessibilityLabel={label + placeholders[1]}
        placeholder={placeholders[1]}
        onBlur={() => onLeave(upTo)}
      />
      {!!unit && <Text style={FormStyles.unit}>{unit}</Text>}
    </RowFrame>
  );
}

/**
 * Goes through `TextBox`, so the defaults of `FormInput`, such as its placeholder, don't apply
 * here.
 */
export function LongTextRow({ row, form, isLocked, change, onLeave }: RowProps<'longText'>) {
  const { field, label, placeholder, maxLength, clean } = row;
  const typed = useTypedText(form[field], (text) => change({ [field]: text }), clean);

  return (
    <RowFrame row={row} isHigh>
      <TextBox
        {...typed}
        accessibilityLabel={label}
        placeholder={placeholder}
        maxLength={maxLength}
        readOnly={isLocked}
        onBlur={() => onLeave(field)}
      />
    </RowFrame>
  );
}

/**
 * The order counts: `input` comes after the defaults and can override them, while `style` is
 * merged last, so the look of a locked input wins over the caller's style. A row without a
 * placeholder passes undefined, which falls back to 请输入.
 */
const FormInput = ({ placeholder = '请输入', style, ...input }: TextInputProps) => (
  <TextInput
    placeholder={placeholder}
    placeholderTextColor={colors.prompt}
    autoCapitalize="none"
    autoCorrect={false}
    {...input}
    style={[FormStyles.formInput, style, input.readOnly && FormStyles.disableText]}
  />
);
