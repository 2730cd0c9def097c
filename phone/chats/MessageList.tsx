import { useRef, useState } from 'react';
import { type NativeScrollEvent, Pressable, StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../../app/core/theme/ScrollView';
import { colors, shadow, space, text } from '../../app/core/theme/theme';
import { useToday } from '../../app/core/time/useNow';
import type { ChatMessage, Conversation } from '../../app/domain/chats/chats';
import { MessageRow } from './MessageRow';
import { timeText } from './timeText';

/** A message shows its time if the one before it is older by more than this. */
const PAUSE = 5 * 60_000;

const isLater = (message: ChatMessage, before?: ChatMessage) => !before || message.time - before.time > PAUSE;

/** Within this distance of the end, the broker counts as being there. */
const NEARLY = 40;

type Props = {
  chat: Conversation;
  /** Ids of messages that couldn't be sent yet. */
  waiting: readonly string[];
};

/** Scrolls to new messages, unless the broker reads further up: there a button says that there are some. */
export function MessageList({ chat, waiting }: Props) {
  const { messages } = chat;
  const last = messages.at(-1);
  const list = useRef<React.ComponentRef<typeof ScrollView>>(null);
  const [isAtEnd, setIsAtEnd] = useState(true);
  const [lastSeen, setLastSeen] = useState(last?.id);
  const today = useToday();

  const isNew = last?.id !== lastSeen;
  if (isNew && isAtEnd) setLastSeen(last?.id);
  // His own message always scrolls into view.
  const isFollowing = isAtEnd || (isNew && last?.isOwn);

  const toEnd = (animated = false) => list.current?.scrollToEnd({ animated });
  const follow = () => {
    if (isFollowing) toEnd();
  };
  // Told of every step of the scrolling: where a step is left out, a screen that opens in that moment
  // would leave him counted as being at the end.
  function notice({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
    // In a browser, covered screens measure 0.
    if (!layoutMeasurement.height) return;
    setIsAtEnd(contentSize.height - layoutMeasurement.height - contentOffset.y < NEARLY);
  }

  return (
    <View style={styles.list}>
      <ScrollView
        ref={list}
        onContentSizeChange={follow}
        onLayout={follow}
        scrollEventThrottle={1}
        onScroll={({ nativeEvent }) => notice(nativeEvent)}
        contentContainerStyle={styles.messages}
      >
        {messages.map((message, index) => (
          <View key={message.id}>
            {isLater(message, messages[index - 1]) && (
              <Text style={styles.time}>{timeText(message.time, today, true)}</Text>
            )}
            <MessageRow message={message} from={chat} isWaiting={waiting.includes(message.id)} />
          </View>
        ))}
      </ScrollView>
      {isNew && !isFollowing && (
        <Pressable
          role="button"
          onPress={() => toEnd(true)}
          style={({ pressed }) => [styles.news, pressed && styles.pressed]}
        >
          <Text style={styles.newsText}>有新消息</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  messages: { gap: space.medium, padding: space.medium },
  time: { marginBottom: space.medium, textAlign: 'center', fontSize: 11, color: colors.faint },
  news: {
    position: 'absolute',
    bottom: 12,
    alignSelf: 'center',
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: colors.surface,
    boxShadow: shadow,
  },
  pressed: { opacity: 0.8 },
  newsText: { fontSize: text.small, lineHeight: 32, color: colors.active },
});
