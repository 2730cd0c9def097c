/*
 * Lists the categories of notifications with their latest message and unread count.
 * `categoriesWith` joins the summaries from the server to the fixed categories, and each row opens
 * the `MessageList` of its category. That page gets the name of an event to emit when its
 * notifications change, which makes `Message` reload the query behind these rows.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { push } from '../../../core/navigation/navigation';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, space } from '../../../core/theme/theme';
import { useNow } from '../../../core/time/useNow';
import { listOf } from '../../../core/tool/arrays';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { MessageCategory, NotifySummary } from '../../../domain/workbench/notifications';
import type { RecordQuery } from '../../../widgets/details/useRecord';
import { ListView } from '../../../widgets/lists/ListView';
import { CountBadge } from '../../../widgets/page/CountBadge';
import { StatusView } from '../../../widgets/page/status/StatusView';
import { categoriesWith, categoryLooks } from './categories';
import { filterTime } from './filterTime';

/**
 * Owned by `Message`, so a pull here and a retry there act on the same query.
 */
type Props = { menu: RecordQuery<{ items: readonly NotifySummary[] }> };

/** The categories of notifications. */
export function CategoryList({ menu }: Props) {
  // `categoriesWith` makes a row for every category even from an empty list. Without the check on
  // the length below, a failed or unfinished load would show bare names instead of the status with
  // its retry.
  const summaries = listOf(menu.record?.items);
  return (
    <ListView
      rows={summaries.length ? categoriesWith(summaries) : []}
      rowKey="type"
      renderRow={(category) => <CategoryRow category={category} />}
      empty={
        <StatusView status={menu.status || 'no-data-message'} loading={menu.isLoading} onRetry={menu.retry} />
      }
      onPull={menu.pull}
      isPulled={menu.isPulled}
    />
  );
}

/**
 * A category without a summary still gets its row: the name stands alone, without a badge or a
 * line of content.
 */
function CategoryRow({ category }: { category: MessageCategory }) {
  const { type, name, createTime, content } = category;
  // A missing count becomes NaN, and `NaN > 0` is false, so no badge appears.
  const unread = Number(category.unReadCount);
  const now = useNow();
  const { icon, tint } = categoryLooks[type];

  function open() {
    sendBuryingPointAndSave('NEWS', 'NEWS', '进入消息模块');
    // `Message` listens for this event. The category goes along as it is now, and the next page
    // takes its type and title from it.
    push('MessageList', { msgItem: category, eventName: 'refreshMsgMenu' });
  }

  return (
    <Pressable role="button" onPress={open} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      <View style={[styles.picture, { backgroundColor: tint }]}>
        <IconFont name={icon} size={24} color={colors.surface} />
        {unread > 0 && (
          <CountBadge top={-2} right={-4}>
            {unread}
          </CountBadge>
        )}
      </View>
      <View style={styles.words}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.time}>{filterTime(createTime, now)}</Text>
        </View>
        {!!content && (
          <Text numberOfLines={1} style={styles.content}>
            {content}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

/**
 * The border belongs to the words and not to the row, so the line between rows starts at the right
 * of the picture.
 */
const styles = StyleSheet.create({
  row: { height: 78, flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: space.medium },
  pressed: { backgroundColor: colors.page },
  picture: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center', borderRadius: 25 },
  words: {
    flex: 1,
    height: '100%',
    justifyContent: 'center',
    gap: 5,
    paddingRight: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  name: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.text },
  time: { fontSize: 11, color: colors.faint },
  content: { height: 20, fontSize: 13, lineHeight: 20, color: colors.muted },
});
