/*
 * Draws the rows whose value is chosen rather than typed, and one that only states a fact. Select
 * and pick rows show a `ChosenValue` that leads elsewhere for the choice, while radio and multi
 * rows offer their options in place. What is drawn comes from `row` and `form`; what a tap needs
 * fresh comes from `now()`.
 */
import { Text, View } from 'react-native';

import { screen } from '../../../../core/native/metrics';
import { openPicker } from '../../../../core/navigation/openPicker';
import type { EnumItem } from '../../../../domain/enumItems';
import { ChoiceButtons } from '../../../filters/choices/ChoiceButtons';
import { pickOption } from '../../../pickers/pickOption';
import { FormStyles } from '../../FormStyles';
import { RadioGroup } from '../../inputs/RadioGroup';
import type { RowProps } from '../RowProps';
import { ChosenValue } from './ChosenValue';
import { nameOf, RowFrame } from './RowFrame';

export function SelectRow({ row, form, isLocked, now, change }: RowProps<'select'>) {
  const { field, nameField, title = nameOf(row), options, url, onScreen, cleared } = row;
  const selected = form[field];
  // What was typed with an earlier version of the app may lack the name.
  const name = (nameField && form[nameField]) || options?.find(({ id }) => id === selected)?.name;

  // Both pickers end here. No option means no change; otherwise id and name go into one change, so
  // the form doesn't hold a new id beside an old name.
  const take = (option: EnumItem | undefined) =>
    option && change({ [field]: option.id, ...(nameField && { [nameField]: option.name }) });
  // `canChoose` is read through `now()` at the tap, because the drawn `row` lacks functions that
  // are called later.
  const open = () =>
    onScreen
      ? openPicker('SelectPicker', { title, data: options, url, selected }, take)
      : void pickOption({ title, options, url, selected, canChoose: now().row.canChoose }).then(take);

  return (
    <ChosenValue
      row={row}
      text={name}
      isLocked={isLocked}
      onPress={open}
      onClear={cleared && (() => change(cleared))}
    />
  );
}

export function PickRow({ row, form, isLocked, now, change }: RowProps<'pick'>) {
  const { nameField, text, cleared, lines } = row;
  function open() {
    // One call gives the row and the whole form of the same moment; the `form` that was drawn has
    // only the row's own fields.
    const latest = now();
    latest.row.open(latest.form, change);
  }
  return (
    <ChosenValue
      row={row}
      text={nameField ? form[nameField] : text}
      lines={lines}
      isLocked={isLocked}
      onPress={open}
      onClear={cleared && (() => change(cleared))}
    />
  );
}

export function RadioRow({ row, form, isLocked, change }: RowProps<'radio'>) {
  // With `canClear`, choosing the selected option again clears it: if 2 is selected, 2 stores null
  // and 3 stores 3.
  const { field, options, canClear } = row;
  const selected = form[field];
  return (
    <RowFrame row={row}>
      <View style={FormStyles.radioBox}>
        <RadioGroup
          accessibilityLabel={nameOf(row)}
          data={options}
          selected={selected}
          disabled={isLocked}
          onChange={({ id }) => change({ [field]: canClear && id === selected ? null : id })}
        />
      </View>
    </RowFrame>
  );
}

export function MultiRow({ row, form, isLocked, change }: RowProps<'multi'>) {
  const { field, options } = row;
  const chosen: readonly EnumItem['id'][] = form[field] ?? [];
  // `toggle` keeps an option if it was either chosen or tapped, but not both. With options 1, 2, 3
  // and [3, 1] chosen, a tap on 2 gives [1, 2, 3] and a tap on 3 gives [1]. Chosen ids that aren't
  // among the options drop out at the next tap.
  const isChosen = ({ id }: EnumItem) => chosen.includes(id);
  // In the order of the options, whatever the order of the taps.
  const toggle = (tapped: EnumItem) =>
    change({
      [field]: options.filter((option) => isChosen(option) !== (option.id === tapped.id)).map(({ id }) => id),
    });

  return (
    <RowFrame row={row} isHigh>
      <View aria-disabled={isLocked} style={isLocked && FormStyles.itemDisabled}>
        <ChoiceButtons
          width={screen.width - 40}
          options={options.map((option) => ({ ...option, label: option.name }))}
          isChosen={isChosen}
          onPress={toggle}
        />
      </View>
    </RowFrame>
  );
}

/**
 * Needs neither `form` nor `change`, as its text is already worked out in the row.
 */
export const FactRow = ({ row }: RowProps<'fact'>) => (
  <RowFrame row={row}>
    <Text style={[FormStyles.formText, !row.text && FormStyles.ca8]}>{row.text || row.placeholder}</Text>
  </RowFrame>
);
