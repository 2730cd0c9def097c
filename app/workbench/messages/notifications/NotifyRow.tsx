/*
 * Draws one notification as a card with its title, time, full text and a last line that depends on
 * two facts. If it has related data, the line says "详情" with an arrow, read or not. If it has none
 * but is unread, the line says "确认", since a tap then just marks it as read. If it has none and is
 * read, the line is left out.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, radius, space, text } from '../../../core/theme/theme';
import { useNow } from '../../../core/time/useNow';
import type { NotifyRecord } from '../../../domain/workbench/notifications';
import { UnreadDot } from '../../../widgets/page/UnreadDot';
import { filterTime } from './filterTime';
import { readRelated } from './notifyTargets';

/**
 * The whole card takes the press, even without a last line. What a press does is up to the owner.
 */
type Props = { notification: NotifyRecord; onPress: () => void };

/** The last line says whether the notification opens something. */
export function NotifyRow({ notification, onPress }: Props) {
  const now = useNow();
  // 'NONE' stands for unread here, and `MessageList` compares with the same value before it
  // reloads its rows.
  const isUnread = notification.notifyReadStatusEnum === 'NONE';
  // Just the number of keys counts here. The values are left to whoever opens the target.
  const leadsOn = Object.keys(readRelated(notification)).length > 0;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.head}>
        <Text style={styles.title}>{notification.title}</Text>
        {isUnread && <UnreadDot style={styles.dot} />}
        <Text style={styles.time}>{filterTime(notification.createTime, now)}</Text>
      </View>
      <Text style={styles.content}>{notification.content}</Text>
      {(leadsOn || isUnread) && (
        <View style={styles.foot}>
          <Text style={styles.act}>{leadsOn ? '详情' : '确认'}</Text>
          {leadsOn && <IconFont name="jiantou" size={11} color={colors.faint} />}
        </View>
      )}
    </Pressable>
  );
}

/**
 * The space at the bottom belongs to the content and not to the card. So the last line sits flush
 * with the edge, and a card without one still has its margin. The time grows to fill the rest of
 * the head, which puts it at the right.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 12,
    paddingTop: space.medium,
    paddingHorizontal: space.medium,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  pressed: { opacity: 0.7 },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.text },
  dot: { marginLeft: 4, marginBottom: 10 },
  time: { flexGrow: 1, marginLeft: space.small, textAlign: 'right', fontSize: 11, color: colors.faint },
  content: {
    marginTop: 6,
    paddingBottom: space.medium,
    fontSize: text.normal,
    lineHeight: 21,
    color: colors.muted,
  },
  foot: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  act: { fontSize: 13, color: colors.active },
});
