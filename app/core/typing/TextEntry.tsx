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
import { keepCursor } from './keepCursor';
import { useTooLong } from './tooLong';
import { readNumber, readTyped, type TypedText } from './typedText';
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

const isForNumbers = ({ inputMode, keyboardType }: Partial<TextInputProps>) =>
  /pad|numeric|decimal|tel/.test(inputMode ?? keyboardType ?? '');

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
  const isHidden = !!props.secureTextEntry;
  const isNumber = !isHidden && isForNumbers(props);
  const rules = {
    clean: isNumber ? (text: string) => clean(readNumber(text)) : clean,
    maxLength: maxLength ?? Infinity,
    // Here each touch is a character. With other keyboards it may be part of a Chinese word.
    isPlain: isHidden || isNumber,
  };
  // An iPhone counts the letters of an unfinished word and takes no more of them. Others count the finished one.
  const isCutByPhone = !rules.isPlain && (isWeb || isAndroid);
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
  const tellCut = () => globalToast.show(`最多${rules.maxLength}个字，多出的已去掉`);
  function settle() {
    const { taken, isTooLong } = latest.current;
    show(stored(taken));
    if (isTooLong) tellCut();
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
          // Behind dots nobody sees that the end is missing, and in a pasted number nobody looks for it.
          const isUnseen = isHidden || next.length > latest.current.shown.length + 1;
          if (rules.isPlain && read.isTooLong && isUnseen) tellCut();
          show(rules.isPlain ? stored(read.taken) : read);
          if (read.shown !== next) keepCursor(box.current, read.shown);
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
