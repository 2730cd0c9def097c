/*
 * Puts together the screen of one chat from the watched `chats` state, and reports back to that
 * state what has been read. The parts below it get the conversation or its id as props.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, text } from '../../app/core/theme/theme';
import { app } from '../app';
import { useWatched } from '../watched';
import { ChatButtons } from './ChatButtons';
import { change, chats, missingText } from './chats';
import { MessageList } from './MessageList';
import { enterChat } from './operations';
import { WriteBar } from './WriteBar';

type Props = { conversationItem: { imUserId?: string } };

export function ChatView({ conversationItem: { imUserId = '' } }: Props) {
  const known = useWatched(chats);
  const { conversations, waiting } = known;
  const chat = conversations.find((one) => one.imUserId === imUserId);
  const last = chat?.messages.at(-1)?.id;
  const unread = chat?.unreadCount;

  // Runs again when the screen is given another person. A function returned by `enterChat` would
  // serve React as the cleanup.
  useEffect(() => enterChat(imUserId), [imUserId]);
  const isSeen = app.useIsSeen();
  // With `last` as a dependency, a message that arrives while the chat is open is marked too. A
  // count of 0 or a chat without messages changes nothing.
  useEffect(() => {
    // Messages count as read while the chat is on screen.
    if (isSeen && unread && last) change({ kind: 'read', imUserId, last });
  }, [isSeen, imUserId, unread, last]);

  // Has to stay below the hooks, which React needs in every render.
  if (!chat) return <Text style={styles.notice}>{missingText(known, '暂无聊天记录')}</Text>;
  return (
    <View style={styles.chat}>
      <MessageList chat={chat} waiting={waiting} />
      <ChatButtons chat={chat} />
      <WriteBar imUserId={imUserId} />
    </View>
  );
}

const styles = StyleSheet.create({
  chat: { flex: 1, backgroundColor: colors.page },
  notice: { marginTop: 160, textAlign: 'center', fontSize: text.normal, color: colors.muted },
});
