import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../app/core/theme/theme';
import type { ChatMessage } from '../../app/domain/chats/chats';
import { useWatched } from '../watched';
import { ChatButtons } from './ChatButtons';
import { change, chats } from './chats';
import { MessageRow } from './MessageRow';
import { enterChat } from './operations';
import { timeText } from './timeText';
import { WriteBar } from './WriteBar';

/** A message shows its time if the one before it is older by more than this. */
const PAUSE = 5 * 60_000;

const isLater = (message: ChatMessage, before?: ChatMessage) => !before || message.time - before.time > PAUSE;

type Props = { conversationItem: { imUserId?: string } };

export function ChatView({ conversationItem: { imUserId = '' } }: Props) {
  const { conversations, waiting } = useWatched(chats);
  const chat = conversations.find((one) => one.imUserId === imUserId);
  const messages = chat?.messages ?? [];
  const last = messages.at(-1)?.id;
  const unread = chat?.unreadCount;

  useEffect(() => enterChat(imUserId), [imUserId]);
  useEffect(() => {
    // Messages that arrive in an open chat count as read.
    if (unread && last) change({ kind: 'read', imUserId, last });
  }, [imUserId, unread, last]);

  const list = useRef<React.ComponentRef<typeof ScrollView>>(null);
  const toEnd = () => list.current?.scrollToEnd({ animated: false });

  if (!chat) return <Text style={styles.notice}>暂无聊天记录</Text>;
  return (
    <View style={styles.chat}>
      <ScrollView
        ref={list}
        onContentSizeChange={toEnd}
        onLayout={toEnd}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.messages}
      >
        {messages.map((message, index) => (
          <View key={message.id}>
            {isLater(message, messages[index - 1]) && (
              <Text style={styles.time}>{timeText(message.time)}</Text>
            )}
            <MessageRow message={message} from={chat} isWaiting={waiting.includes(message.id)} />
          </View>
        ))}
      </ScrollView>
      <ChatButtons chat={chat} />
      <WriteBar imUserId={imUserId} />
    </View>
  );
}

const styles = StyleSheet.create({
  chat: { flex: 1, backgroundColor: colors.page },
  messages: { gap: space.medium, padding: space.medium },
  time: { marginBottom: space.medium, textAlign: 'center', fontSize: 11, color: colors.faint },
  notice: { marginTop: 160, textAlign: 'center', fontSize: text.normal, color: colors.muted },
});
