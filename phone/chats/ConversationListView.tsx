import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../app/core/theme/IconFont';
import { colors, space, text } from '../../app/core/theme/theme';
import { raise } from '../events';
import { useWatched } from '../watched';
import type { Conversation } from './Conversation';
import { changeConversation, chats, titleOf } from './conversations';

/** Those with whom the broker chats, or the blacklist. A tap is told with the event "TapImDetailPage". */
export function ConversationListView() {
  const { conversations, isBlacklist } = useWatched(chats);
  return (
    <FlatList
      data={conversations.filter(({ isBlocked }) => isBlocked === isBlacklist)}
      keyExtractor={({ imUserId }) => imUserId}
      renderItem={({ item }) => <Row conversation={item} />}
      ListEmptyComponent={
        <View style={styles.empty}>
          <IconFont name={isBlacklist ? 'heimingdan' : 'xiaoxi11'} size={44} color={colors.line} />
          <Text style={styles.emptyText}>{isBlacklist ? '黑名单为空' : '暂无聊天'}</Text>
        </View>
      }
      style={styles.list}
    />
  );
}

/** Whoever opens a chat reads it. */
function open(conversation: Conversation) {
  changeConversation(conversation.imUserId, { unreadCount: 0 });
  const { messages, ...item } = conversation;
  raise('TapImDetailPage', { ...item, title: titleOf(conversation) });
}

const tints = ['#5B7FD6', '#3F9C92', '#C8795A', '#7A6CC0', '#B5668A'];

function Row({ conversation }: { conversation: Conversation }) {
  const { imUserId, unreadCount, messages, nickname } = conversation;
  const last = messages.at(-1);
  const tint = tints[Number(imUserId.slice(-3)) % tints.length];
  return (
    <Pressable
      role="button"
      onPress={() => open(conversation)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View>
        <Text style={[styles.face, { backgroundColor: tint }]}>{nickname.slice(0, 1)}</Text>
        {unreadCount > 0 && <Text style={styles.unread}>{unreadCount > 99 ? '99+' : unreadCount}</Text>}
      </View>
      <View style={styles.words}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.title}>
            {titleOf(conversation)}
          </Text>
          <Text style={styles.time}>{last && timeText(last.time)}</Text>
        </View>
        <Text numberOfLines={1} style={styles.last}>
          {last?.text}
        </Text>
      </View>
    </Pressable>
  );
}

/** The time of day, or the day of older ones. */
function timeText(time: number) {
  const date = new Date(time);
  const isToday = date.toDateString() === new Date().toDateString();
  const [one, other, mark] = isToday
    ? [date.getHours(), date.getMinutes(), ':']
    : [date.getMonth() + 1, date.getDate(), '-'];
  return [one, other].map((part) => String(part).padStart(2, '0')).join(mark);
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.surface },
  empty: { marginTop: 160, gap: space.medium, alignItems: 'center' },
  emptyText: { fontSize: text.normal, color: colors.faint },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: space.medium },
  pressed: { backgroundColor: colors.page },
  face: {
    width: 48,
    height: 48,
    overflow: 'hidden',
    borderRadius: 24,
    textAlign: 'center',
    fontSize: 20,
    lineHeight: 48,
    color: colors.surface,
  },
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
