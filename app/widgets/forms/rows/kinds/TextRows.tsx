/*
 * Draws the rows in which something is typed: one box, two boxes for a range, or a box of several
 * lines. `boxOf` ties each box to its field: the stored value goes in as text, new text goes to
 * `change`, and leaving the box is reported under the name of that field. So the two ends of a
 * range are stored and reported separately.
 */
import { type RefObject, useRef } from 'react';
import { Text } from 'react-native';

import { isIOS } from '../../../../core/native/platform';
import { colors, space } from '../../../../core/theme/theme';
import { PartOfBox } from '../../../../core/typing/PartOfBox';
import { TextEntry, type TextEntryProps, type TextEntryRef } from '../../../../core/typing/TextEntry';
import { FormStyles } from '../../FormStyles';
import { TextBox } from '../../inputs/TextBox';
import type { RowProps } from '../RowProps';
import { nameOf, promptOf, RowFrame } from './RowFrame';

/**
 * Stands in for a missing `clean`. A row's own `clean` replaces it, and has to remove blanks
 * itself if they matter.
 */
const trimmed = (typed: string) => typed.trim();

type AnyTextRow = RowProps<'text' | 'number' | 'digits' | 'phone'> | RowProps<'range'> | RowProps<'longText'>;

/** Connects a box to a field of the form. */
const boxOf = (field: string, { form, now, change, isLocked, onLeave }: Omit<AnyTextRow, 'row'>) => ({
  value: String(form[field] ?? ''),
  // Read through `now()`, because `lookOf` leaves `clean` out of the row that is drawn. This also
  // finds the current function if the row has changed without being drawn again.
  clean: (typed: string) => (now().row.clean ?? trimmed)(typed),
  onChangeText: (text: string) => change({ [field]: text }),
  readOnly: isLocked,
  onBlur: () => onLeave(field),
});

const keyboards = {
  text: 'default',
  number: 'decimal-pad',
  digits: 'number-pad',
  // An iPhone's pad for phone numbers has no dash.
  phone: isIOS ? 'numbers-and-punctuation' : 'phone-pad',
} as const;

export function TextRow({ row, ...props }: RowProps<'text' | 'number' | 'digits' | 'phone'>) {
  const { kind, field, placeholder, maxLength, unit } = row;
  const box = useRef<TextEntryRef>(null);

  return (
    <RowFrame row={row}>
      <FormInput
        ref={box}
        {...boxOf(field, props)}
        accessibilityLabel={nameOf(row)}
        placeholder={placeholder}
        maxLength={maxLength}
        keyboardType={keyboards[kind]}
      />
      <Unit box={box} isLocked={props.isLocked} unit={unit} />
    </RowFrame>
  );
}

export function RangeRow({ row, ...props }: RowProps<'range'>) {
  const { field, upTo, keys = 'number', separator = '-', maxLength, unit } = row;
  // The unit stands behind the second box, so it belongs to that one.
  const upper = useRef<TextEntryRef>(null);
  const placeholders = row.placeholders ?? ['最低', '最高'];
  // If both boxes have the same placeholder, screen readers need other names for them.
  const boxNames = placeholders[0] === placeholders[1] ? ['最低', '最高'] : placeholders;
  const shared = {
    maxLength,
    keyboardType: keyboards[keys],
    style: FormStyles.doubbleFormInput,
  } as const;

  return (
    <RowFrame row={row}>
      <FormInput
        {...boxOf(field, props)}
        {...shared}
        accessibilityLabel={nameOf(row) + boxNames[0]}
        placeholder={placeholders[0]}
      />
      <Text style={FormStyles.unit}>{separator}</Text>
      <FormInput
        ref={upper}
        {...boxOf(upTo, props)}
        {...shared}
        accessibilityLabel={nameOf(row) + boxNames[1]}
        placeholder={placeholders[1]}
      />
      <Unit box={upper} isLocked={props.isLocked} unit={unit} />
    </RowFrame>
  );
}

export function LongTextRow({ row, ...props }: RowProps<'longText'>) {
  // The box of this row isn't a `FormInput`, so the prompt for a locked row has to be worked out
  // here.
  const { field, placeholder, maxLength, autoFocus } = row;

  return (
    <RowFrame row={row} isHigh>
      <TextBox
        {...boxOf(field, props)}
        accessibilityLabel={nameOf(row)}
        placeholder={placeholder && promptOf(placeholder, props.isLocked)}
        maxLength={maxLength}
        autoFocus={autoFocus}
      />
    </RowFrame>
  );
}

type UnitProps = { box: RefObject<TextEntryRef | null>; isLocked?: boolean; unit?: string };

/** As high as the row, since a right thumb lands here. */
const Unit = ({ box, isLocked, unit }: UnitProps) =>
  !!unit && (
    <PartOfBox
      box={box}
      disabled={isLocked}
      hitSlop={{ left: space.small, right: space.small }}
      style={FormStyles.unitBox}
    >
      <Text style={FormStyles.unit}>{unit}</Text>
    </PartOfBox>
  );

/**
 * In a locked box the default 请输入 turns into "--", while 最低 stays, since it doesn't ask for
 * anything. Props in `input` override the settings before them, but the style comes after: there
 * the look of a locked box is last and wins over the caller's.
 */
const FormInput = ({ placeholder = '请输入', style, ...input }: TextEntryProps) => (
  <TextEntry
    placeholder={promptOf(placeholder, input.readOnly)}
    placeholderTextColor={colors.prompt}
    autoCapitalize="none"
    autoCorrect={false}
    {...input}
    style={[FormStyles.formInput, style, input.readOnly && FormStyles.disableText]}
  />
);
