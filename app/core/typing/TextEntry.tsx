import {
  type ReactNode,
  type Ref,
  useContext,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type { TextInputProps, TextInputSubmitEditingEvent } from 'react-native';

import { globalToast } from '../toast';
import { CoveredInput, focusAtEnd, type PhonesBox } from './CoveredInput';
import { boxWasLeft } from './endTyping';
import { EnterContext } from './EnterContext';
import { hasKeyboard } from './hasKeyboard';
import { beginAtEnd, keepCursor } from './keepCursor';
import { useTooLong } from './tooLong';
import { readNumber, readTyped, type TypedText } from './typedText';
import { useAutoFocus } from './windowFocus';

export type TextEntryRef = { focus: () => void };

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
  /number-pad|decimal|numeric|tel/.test(inputMode ?? keyboardType ?? '');

/**
 * The box of which all others are made. `onChangeText` gets what can be stored. In the box stands what he types until
 * he leaves it, because a changed text would end the Chinese word that he is writing. The phone's own limit isn't used:
 * iPhones count the letters of such a word, and Androids cut without telling anybody.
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
  const box = useRef<PhonesBox>(null);
  const autoFocus = useAutoFocus(box, props.autoFocus);
  const enter = useContext(EnterContext);
  const beginsHere = autoFocus && !!props.multiline;
  useLayoutEffect(() => {
    if (beginsHere) beginAtEnd(box.current);
  }, [beginsHere]);
  const isHidden = !!props.secureTextEntry;
  const isNumber = !isHidden && isForNumbers(props);
  const rules = {
    clean(text: string) {
      // Androids keep pasted line breaks, and draw them as blanks.
      const line = props.multiline ? text : text.replace(/[\r\n]+/g, ' ');
      return clean(isNumber ? readNumber(line) : line);
    },
    maxLength: maxLength ?? Infinity,
    // Here each touch is a character. With other keyboards it may be part of a Chinese word.
    isPlain: isHidden || isNumber,
    isLine: !props.multiline && !isHidden && !isNumber,
    isNumber,
  };
  const [typed, setTyped] = useState(() => stored(value ?? ''));
  const text = value === undefined || value === typed.taken ? typed : stored(value);
  // The last letter and the end of the typing may come together, before anything is drawn.
  const latest = useRef(text);
  useLayoutEffect(() => {
    latest.current = text;
  });
  useImperativeHandle(ref, () => ({ focus: () => focusAtEnd(box.current, latest.current.shown) }), []);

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
  function tidy() {
    const { shown, taken } = latest.current;
    if (shown.trim() !== taken.trim()) settle();
  }
  /** On a real keyboard he stays in the box. Others close, and he leaves it. */
  function takeByEnter(event: TextInputSubmitEditingEvent) {
    (props.onSubmitEditing ?? enter)?.(event);
    tidy();
  }
  useTooLong(text.isTooLong, settle);

  return (
    <>
      <CoveredInput
        // After a search or a wrong password he types on. A phone's keyboard would cover what has come of it.
        blurOnSubmit={hasKeyboard ? false : undefined}
        {...props}
        onSubmitEditing={hasKeyboard ? takeByEnter : props.onSubmitEditing}
        ref={box}
        autoFocus={autoFocus}
        value={text.shown}
        onChangeText={(next) => {
          const read = readTyped(next, latest.current, rules);
          // Behind dots nobody sees that the end is missing, and nobody looks for it unless he has just typed it.
          const isUnseen = isHidden || next.length !== latest.current.shown.length + 1;
          if (rules.isPlain && read.isTooLong && isUnseen) tellCut();
          show(rules.isPlain ? stored(read.taken) : read);
          if (read.shown !== next) keepCursor(box.current, read.shown);
          onChangeText?.(read.taken);
        }}
        onBlur={(event) => {
          const { isTooLong } = latest.current;
          tidy();
          props.onBlur?.(event);
          boxWasLeft(isTooLong);
        }}
      />
      {below?.(text.shown)}
    </>
  );
}
