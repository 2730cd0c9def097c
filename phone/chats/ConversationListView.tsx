/*
 * Lists conversations from the watched `chats` state, in the order in which the state holds them.
 * Each row sums up one conversation by its title, last message, time and unread count, and a tap
 * passes the facts about it on as an event. If the filter leaves nothing, a notice takes the place
 * of the rows.
 */
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../app/core/theme/IconFont';
import { colors, space, text } from '../../app/core/theme/theme';
import { useToday } from '../../app/core/time/useNow';
import type { ChatMessage, Conversation } from '../../app/domain/chats/chats';
import { raise } from '../events';
import { useWatched } from '../watched';
import { chats, missingText, titleOf } from './chats';
import { Face } from './Face';
import { timeText } from './timeText';

/** All chats, or those on the blacklist. A tap raises "TapImDetailPage". */
export function ConversationListView() {
  const known = useWatched(chats);
  // `isBlacklist` comes from the shared state, not from a prop, so one component serves both
  // lists. The filter compares the two flags, so a blocked person is missing from the ordinary
  // list and appears only in the other.
  const { conversations, isBlacklist } = known;
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      data={conversations.filter(({ isBlocked }) => isBlocked === isBlacklist)}
      keyExtractor={({ imUserId }) => imUserId}
      renderItem={({ item }) => <Row conversation={item} />}
      ListEmptyComponent={
        <Nobody
          isBlacklist={isBlacklist}
          words={missingText(known, isBlacklist ? '黑名单为空' : '暂无聊天')}
        />
      }
      style={styles.list}
    />
  );
}

function Nobody({ isBlacklist, words }: { isBlacklist: boolean; words: string }) {
  // With no words to show, the icon is left out as well.
  if (!words) return null;
  return (
    <View style={styles.empty}>
      <IconFont name={isBlacklist ? 'heimingdan' : 'xiaoxi11'} size={44} color={colors.line} />
      <Text style={styles.emptyText}>{words}</Text>
    </View>
  );
}

function open(conversation: Conversation) {
  // Takes the messages out, so the event carries only the facts about the person however long the
  // chat is. The title is added so that the receiver can show the same name as the row.
  const { messages, ...item } = conversation;
  raise('TapImDetailPage', { ...item, title: titleOf(conversation) });
}

function Row({ conversation }: { conversation: Conversation }) {
  // The badge shows 99 as it is, 100 as "99+" and 0 not at all. It tests `> 0` because a bare 0
  // would be rendered as a child, which React Native doesn't allow outside a Text.
  const { unreadCount, messages } = conversation;
  // Undefined for a chat without messages. The row is still drawn, with its time and last line
  // empty.
  const last = messages.at(-1);
  const today = useToday();
  return (
    <Pressable
      role="button"
      onPress={() => open(conversation)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View>
        <Face imUserId={conversation.imUserId} name={titleOf(conversation)} size={48} />
        {unreadCount > 0 && <Text style={styles.unread}>{unreadCount > 99 ? '99+' : unreadCount}</Text>}
      </View>
      <View style={styles.words}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.title}>
            {titleOf(conversation)}
          </Text>
          <Text style={styles.time}>{last && timeText(last.time, today)}</Text>
        </View>
        <Text numberOfLines={1} style={styles.last}>
          {last && briefly(last)}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Text wins if it is there, even when empty, since `??` passes over only null and undefined. A
 * message with neither text nor house counts as a picture.
 */
const briefly = ({ text, house }: ChatMessage) => text ?? (house ? '[房源]' : '[图片]');

/**
 * The bottom line belongs to `words`, not to `row`, so it begins beside the face and runs to the
 * right edge. In `unread`, a width and line height of 16 with a radius of 8 make a circle for one
 * digit, which widens for "99+".
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.surface },
  empty: { marginTop: 160, gap: space.medium, alignItems: 'center' },
  emptyText: { fontSize: text.normal, color: colors.faint },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: space.medium },
  pressed: { backgroundColor: colors.page },
  unread: {
    position: 'absolute',
    top: -2,
    right: -4,
    minWidth: 16,
    paddingHorizontal: 4,
    overflow: 'hidden',
    borderRadius: 8,
    textAlign: 'center',
    fontSize: 10,
    lineHeight: 16,
    color: colors.surface,
    backgroundColor: colors.danger,
  },
  words: {
    flex: 1,
    gap: 5,
    paddingVertical: 14,
    paddingRight: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  title: { flex: 1, fontSize: 16, lineHeight: 22, color: colors.text },
  time: { fontSize: 11, color: colors.faint },
  last: { fontSize: 13, lineHeight: 18, color: colors.muted },
});
