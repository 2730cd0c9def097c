import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { isIOS } from '../../core/native/platform';
import { DialogBox } from './DialogBox';

type Button = { text: string; style?: StyleProp<TextStyle>; callback?: () => void };
type Question = { title?: string; content?: ReactNode | string[] };

type PopupOptions = Question & { btns: Button[]; buttonFlow?: string };
/** `index` is -1 when the popup was closed without a button. */
export type PopupAnswer = { index: number; button?: Omit<Button, 'callback'> };

export type PopupRef = {
  alert: (...texts: string[]) => Promise<PopupAnswer>;
  tip: (question: Question & { btn?: Partial<Button> }) => Promise<PopupAnswer>;
  /** A button with a `callback` leaves the popup open until the callback closes it. */
  confirm: (question: Question & { ok?: Partial<Button>; cancel?: Partial<Button> }) => Promise<PopupAnswer>;
  pop: (options: PopupOptions) => Promise<PopupAnswer>;
  close: () => void;
};

type Props = {
  ref: Ref<PopupRef>;
  isOverlay?: boolean;
  isOverlayClickClose?: boolean;
  /** Called when a tap beside the box has closed the popup. */
  onDismiss?: () => void;
  /** Any tap closes the popup, also one on its box. */
  isLoginOut?: boolean;
};

/** A dialog that a screen draws once and opens through its `ref`. Each opening resolves with the tapped button. */
export function Popup({
  ref,
  isOverlay = true,
  isOverlayClickClose = true,
  onDismiss,
  isLoginOut = false,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const [{ title, content, btns, buttonFlow = 'auto' }, setOptions] = useState<PopupOptions>({ btns: [] });
  const waiting = useRef<(answer: PopupAnswer) => void>(undefined);

  function takeWaiting() {
    const answer = waiting.current;
    waiting.current = undefined;
    return answer;
  }

  function close() {
    takeWaiting()?.({ index: -1 });
    setIsOpen(false);
  }

  function pop(options: PopupOptions) {
    takeWaiting()?.({ index: -1 });
    setOptions(options);
    setIsOpen(true);
    return new Promise<PopupAnswer>((answer) => {
      waiting.current = answer;
    });
  }

  function press({ callback, ...button }: Button, index: number) {
    // Taken first: the callback may close the popup, which would answer -1.
    const answer = takeWaiting();
    callback?.();
    answer?.({ index, button });
  }

  /** Without a callback of its own, a button closes the popup. */
  const closing = (label: string, { text = label, callback = close, ...look }: Partial<Button> = {}) => ({
    text,
    callback,
    ...look,
  });

  useImperativeHandle(ref, () => ({
    pop,
    close,
    alert: (...texts) => pop({ content: texts, btns: [closing('OK')], buttonFlow: 'column' }),
    tip({ btn, ...question }) {
      const closeAndTell = () => {
        close();
        btn?.callback?.();
      };
      return pop({
        ...question,
        btns: [closing('OK', { ...btn, callback: closeAndTell })],
        buttonFlow: 'row',
      });
    },
    confirm: ({ ok, cancel, ...question }) =>
      pop({ ...question, btns: [closing('Cancel', cancel), closing('OK', ok)], buttonFlow: 'row' }),
  }));

  function pressBackdrop() {
    if (isLoginOut) return close();
    if (!isOverlay || !isOverlayClickClose) return;
    close();
    onDismiss?.();
  }

  const flow = buttonFlow.toLowerCase();
  return (
    <DialogBox
      visible={isOpen}
      title={title}
      buttons={btns.map((button, index) => ({
        ...button,
        style: [styles.label, button.style],
        onPress: () => press(button, index),
      }))}
      isStacked={flow === 'column' || (flow === 'auto' && btns.length !== 1)}
      isDark={isOverlay || isLoginOut}
      onBack={close}
      onBackdropPress={pressBackdrop}
      onBoxPress={isLoginOut ? close : undefined}
      style={styles.box}
    >
      <View style={styles.content}>{isTexts(content) ? <Lines of={content} /> : content}</View>
    </DialogBox>
  );
}

const isTexts = (content: Question['content']): content is string[] =>
  Array.isArray(content) && content.every((line) => typeof line === 'string');

const Lines = ({ of: texts }: { of: string[] }) =>
  texts.slice(0, 10).map(
    (line, index) =>
      !!line && (
        <Text key={index} style={styles.line}>
          {line}
        </Text>
      ),
  );

const styles = StyleSheet.create({
  // A little above the middle, where the eye looks first.
  box: { marginBottom: 200 },
  content: { alignItems: 'center' },
  line: {
    margin: 5,
    ...(isIOS && { marginTop: 3, marginBottom: 7 }),
    textAlign: 'center',
    fontSize: 16,
    color: '#000',
  },
  label: { color: '#149be0' },
});
