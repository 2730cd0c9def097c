import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type TextInput, type TextInputProps } from 'react-native';

import { isAndroid, isWeb } from '../native/platform';
import { globalToast } from '../toast';
import { CoveredInput } from './CoveredInput';
import { useTooLong } from './tooLong';
import { readTyped, type TypedText } from './typedText';
import { useAutoFocus } from './windowFocus';

export type TextEntryRef = ComponentRef<typeof TextInput>;

export type TextEntryProps = Omit<TextInputProps, 'value' | 'defaultValue' | 'onChange'> & {
  /** Without it the box keeps its text itself. */
  value?: string;
  /** Turns the typed text into the one that is stored, before it is cut to `maxLength`. */
  clean?: (typed: string) => string;
  /** Drawn below the box, for the text that stands in it. */
  below?: (shown: string) => ReactNode;
  ref?: Ref<TextEntryRef>;
};

const asTyped = (text: string) => text;
const stored = (value: string): TypedText => ({ shown: value, taken: value, isTooLong: false });

/** With these keyboards each touch is a character. With others it may be part of a Chinese word. */
const isPlainKeyboard = ({ secureTextEntry, inputMode, keyboardType }: Partial<TextInputProps>) =>
  !!secureTextEntry || /pad|numeric|decimal|tel/.test(inputMode ?? keyboardType ?? '');

/**
 * The box of which all others are made. `onChangeText` gets what can be stored. In the box stands what he types until
 * he leaves it, because a changed text would end the Chinese word that he is writing.
 */
export function TextEntry({
  value,
  onChangeText,
  clean = asTyped,
  maxLength,
  below,
  ref,
  ...props
}: TextEntryProps) {
  const box = useRef<TextEntryRef>(null);
  useImperativeHandle(ref, () => box.current!, []);
  const autoFocus = useAutoFocus(box, props.autoFocus);
  const rules = { clean, maxLength: maxLength ?? Infinity, isPlain: isPlainKeyboard(props) };
  // An iPhone counts the letters of an unfinished word and takes no more of them. Others count the finished one.
  const isCutByPhone = rules.isPlain ? clean === asTyped : isWeb || isAndroid;
  const [typed, setTyped] = useState(() => stored(value ?? ''));
  const text = value === undefined || value === typed.taken ? typed : stored(value);
  // The last letter and the end of the typing may come together, before anything is drawn.
  const latest = useRef(text);
  useLayoutEffect(() => {
    latest.current = text;
  });

  function show(next: TypedText) {
    latest.current = next;
    setTyped(next);
  }
  function settle() {
    const { taken, isTooLong } = latest.current;
    show(stored(taken));
    if (isTooLong) globalToast.show(`最多${rules.maxLength}个字，多出的已去掉`);
  }
  useTooLong(text.isTooLong, settle);

  return (
    <>
      <CoveredInput
        {...props}
        ref={box}
        autoFocus={autoFocus}
        maxLength={isCutByPhone ? maxLength : undefined}
        value={text.shown}
        onChangeText={(next) => {
          const read = readTyped(next, latest.current, rules);
          show(read);
          onChangeText?.(read.taken);
        }}
        onBlur={(event) => {
          const { shown, taken } = latest.current;
          if (shown.trim() !== taken.trim()) settle();
          props.onBlur?.(event);
        }}
      />
      {below?.(text.shown)}
    </>
  );
}
