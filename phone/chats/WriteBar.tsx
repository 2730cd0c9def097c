/*
 * Lets the broker write to one chat, with a row of ready phrases above a text box and a send
 * button. Typing, tapping a phrase and clearing the box after sending all go through `write`, so
 * the box and the stored unsent text stay equal. The button and, where there is a keyboard, Enter
 * both end in `send`, which hands the trimmed words to `sayText`.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../../app/core/theme/ScrollView';
import { colors, radius, space, text } from '../../app/core/theme/theme';
import { hasKeyboard } from '../../app/core/typing/hasKeyboard';
import { keepingFocus } from '../../app/core/typing/keepingFocus';
import { TextEntry, type TextEntryRef } from '../../app/core/typing/TextEntry';
import { cutTooLong } from '../../app/core/typing/tooLong';
import { raise } from '../events';
import { useWatched } from '../watched';
import { begunFor, chats, keepBegun } from './chats';
import { sayText } from './operations';

/** Text that isn't sent stays for the next time. A tapped phrase can be changed before it is sent. */
export function WriteBar({ imUserId }: { imUserId: string }) {
  const { phrases } = useWatched(chats);
  // React uses this value for the first render only; later the state itself holds the text. It
  // starts empty if nothing was begun for this person or nobody is signed in.
  const [words, setWords] = useState(begunFor(imUserId));
  const box = useRef<TextEntryRef>(null);
  // Spaces and line breaks alone count as empty. This turns the button off and also guards `send`,
  // because Enter doesn't go through the button.
  const isEmpty = !words.trim();

  // Stores the text at each change and not when the view goes away, so leaving at any moment loses
  // nothing.
  function write(next: string) {
    keepBegun(imUserId, next);
    setWords(next);
  }
  // Puts the phrase at the end without a space: "您好，" and "在吗" become "您好，在吗".
  function add(phrase: string) {
    write(words + phrase);
    // Else Enter would press the phrase again.
    if (hasKeyboard) box.current?.focus();
  }
  function send() {
    // Empty text returns before `cutTooLong` is called. If that answers true, nothing is sent and
    // the words stay in the box.
    if (isEmpty || cutTooLong()) return;
    sayText(imUserId, words.trim());
    // Clears the stored text too. With `setWords` alone the sent words would be back when the chat
    // is opened again.
    write('');
  }

  /** Also called for each other key. */
  function sendByEnter(event: { preventDefault: () => void; nativeEvent: object }) {
    const { key, shiftKey, isComposing, keyCode, repeat } = event.nativeEvent as KeyboardEvent;
    // In the middle of a Chinese word Enter only ends that. Safari tells it by the code alone.
    if (key !== 'Enter' || shiftKey || isComposing || keyCode === 229) return;
    // Comes before the check for a held key, so that a held Enter neither sends nor adds a new
    // line. Shift+Enter has already returned above and keeps its usual effect.
    event.preventDefault();
    // One that is held may have opened the conversation.
    if (!repeat) send();
  }

  return (
    <View style={styles.bar}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.phrases}>
        <Phrase label="＋ 添加" isAction onPress={() => raise('TapIMCLAddButton', {})} />
        {phrases.map(({ id, content }) => (
          <Phrase key={id} label={content} onPress={() => add(content)} />
        ))}
      </ScrollView>
      <View style={styles.line}>
        <TextEntry
          ref={box}
          autoFocus={hasKeyboard}
          multiline
          maxLength={1000}
          placeholder="请输入消息"
          placeholderTextColor={colors.faint}
          accessibilityLabel="消息"
          value={words}
          onChangeText={write}
          // The keyboard of a phone has no other key for a new line.
          onKeyPress={hasKeyboard ? sendByEnter : undefined}
          style={[styles.input, growing]}
        />
        <Pressable
          {...keepingFocus}
          role="button"
          aria-disabled={isEmpty}
          disabled={isEmpty}
          onPress={send}
          style={[styles.send, isEmpty && styles.off]}
        >
          <Text style={styles.sendText}>发送</Text>
        </Pressable>
      </View>
    </View>
  );
}

type PhraseProps = { label: string; isAction?: boolean; onPress: () => void };

/**
 * A long label is cut to one line, but `add` still gets the whole phrase. `isAction` changes
 * nothing but the colour.
 */
const Phrase = ({ label, isAction, onPress }: PhraseProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.phrase, pressed && styles.pressed]}
  >
    <Text numberOfLines={1} style={[styles.phraseText, isAction && styles.action]}>
      {label}
    </Text>
  </Pressable>
);

/** Lets the text box of a browser grow with its text. */
const growing = { fieldSizing: 'content' } as object;

/**
 * One line of text makes the box 22 + 2 × 8 = 38 high, the same as the button. Four lines need
 * 104, so with a fifth it reaches its limit of 110 and scrolls. `flex-end` keeps the button at the
 * bottom while the box grows.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: colors.surface },
  phrases: { gap: space.small, paddingTop: 10, paddingHorizontal: space.medium },
  phrase: { maxWidth: 180, paddingHorizontal: 10, borderRadius: radius.small, backgroundColor: colors.page },
  pressed: { opacity: 0.6 },
  phraseText: { fontSize: text.small, lineHeight: 26, color: colors.muted },
  action: { color: colors.active },
  line: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    padding: 10,
    paddingHorizontal: space.medium,
  },
  input: {
    flex: 1,
    minHeight: 38,
    maxHeight: 110,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: radius.medium,
    fontSize: text.medium,
    lineHeight: 22,
    color: colors.text,
    backgroundColor: colors.field,
    outlineWidth: 0,
  },
  send: {
    width: 60,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.medium,
    backgroundColor: colors.active,
  },
  off: { backgroundColor: colors.disabled },
  sendText: { fontSize: text.normal, color: colors.surface },
});
