import { type Ref, useImperativeHandle, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { emitNamed } from '../../core/events';
import type { EnumItem } from '../../domain/enumItems';
import { ChoiceSheet } from './ChoiceSheet';

export type BottomOptionPickerRef = { show: () => void; hide: () => void };

/** The chosen option, with the `type` and `index` that the form gave the picker. */
type BottomOption = EnumItem & { type?: string; index: number };

type Props = {
  ref?: Ref<BottomOptionPickerRef>;
  options: readonly EnumItem[];
  title?: string;
  selected?: EnumItem['id'] | null;
  type?: string;
  index?: number;
  /** Also sends the choice as an event of this name. Two open forms need two names. */
  eventName?: string;
  onSelected?: (option: BottomOption) => void;
  /** Called with the option at `initialOptionIndex` when the sheet is closed without a choice. */
  onCancel?: (option?: EnumItem) => void;
  initialOptionIndex?: number;
  /** Whether it is open at first. Later only `show` and `hide` count. */
  modalVisible?: boolean;
  disableOverlay?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * One sheet for all fields of a form that offer a few options. New forms are
 * tables of rows, or use `pickOption`.
 */
export function BottomOptionPicker({ ref, options, type, index = 0, eventName, ...props }: Props) {
  const { onSelected, onCancel, initialOptionIndex = 0, modalVisible = false, ...look } = props;
  const [isOpen, setIsOpen] = useState(modalVisible);
  const [initialOption] = useState(options[initialOptionIndex]);
  useImperativeHandle(ref, () => ({ show: () => setIsOpen(true), hide: () => setIsOpen(false) }));

  function close(option?: EnumItem) {
    setIsOpen(false);
    if (!option) return onCancel?.(initialOption);
    const choice = { type, index, ...option };
    onSelected?.(choice);
    if (eventName) emitNamed(eventName, choice);
  }

  return <ChoiceSheet {...look} options={options} visible={isOpen} onClose={close} />;
}
