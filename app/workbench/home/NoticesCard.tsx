/*
 * Shows the latest notices on the home page, with a tab for each type and a link to the full list.
 * Three records work together: the types give the tabs, the chosen tab decides which notices are
 * loaded, and the unread count shapes the link. The notices therefore have to wait for the types.
 * When the broker returns, the choice is cleared and the three records get another try. A pressed
 * line goes through `useOpening` to `findNotice`.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import { colors, space, text } from '../../core/theme/theme';
import { listOf } from '../../core/tool/arrays';
import { IMPORTANT_NOTICES, type NoticeRecord } from '../../domain/workbench/notices';
import { useOpening } from '../../widgets/dialogs/useOpening';
import { useRecord } from '../../widgets/details/useRecord';
import { useOnReturn } from '../../widgets/page/front/useOnReturn';
import { StatusView } from '../../widgets/page/status/StatusView';
import { findNotice } from '../notices/findNotice';
import { noticeTags, NoticeTags } from '../notices/NoticeTags';
import { NoticeTypeTabs } from '../notices/NoticeTypeTabs';
import { HomeCard } from './HomeCard';

/**
 * Also the page size of the request, so no more notices are loaded than the card shows.
 */
const SHOWN = 5;

/** The latest notices of each type. */
export function NoticesCard() {
  const types = useRecord(APIS.queryNoticeTypeEnum, {});
  const unread = useRecord(APIS.getUnreadNotice, {});
  // The first type is for unread notices. The link at the top opens it.
  const tabs = listOf(types.record).slice(1);
  // Empty means that he hasn't chosen, and the first tab then counts.
  const [chosen, setChosen] = useState('');
  // A choice holds only while its tab exists. With the tabs A and B, a chosen B stays B; if B is
  // no longer among the types, it falls back to A. Without tabs it is undefined, and the query
  // below gets `null` instead of parameters.
  const type = tabs.some(({ id }) => id === chosen) ? chosen : tabs[0]?.id;
  const notices = useRecord(
    APIS.queryHomePageNotice,
    type ? { pageSize: SHOWN, currentPage: 1, type, publishStatus: 'PUBLISHED' } : null,
  );
  useOnReturn(() => {
    setChosen('');
    for (const query of [types, unread, notices]) query.retry();
  });

  const open = useOpening();
  const rows = listOf(notices.record?.items);
  const isLoading = types.isLoading || notices.isLoading;
  // A failure of the types comes first: without them there is no type to ask notices for, so it is
  // the cause of the empty card.
  const status = types.status || notices.status;

  return (
    <HomeCard title="通知公告" more={linkFor(Number(unread.record) || 0)}>
      {tabs.length > 0 && <NoticeTypeTabs types={tabs} chosen={type} onChoose={({ id }) => setChosen(id)} />}
      {rows.length > 0 ? (
        <View style={styles.rows}>
          {rows.map((notice) => (
            <NoticeLine
              key={notice.id}
              notice={notice}
              onPress={() => open(() => findNotice(notice.id, '首页'))}
            />
          ))}
        </View>
      ) : (
        <View style={styles.empty}>
          <StatusView
            small={!!status}
            loading={isLoading}
            status={status || 'no-data-notice'}
            onRetry={status ? types.refreshAll : undefined}
          />
        </View>
      )}
    </HomeCard>
  );
}

/** A link to the unread notices, or to the important ones if all are read. */
const linkFor = (unread: number) =>
  unread
    ? {
        count: unread > 99 ? `${unread}+` : `${unread}条`,
        text: '未读',
        // 99 unread notices read as 99条, 100 as 100+. While the count is missing or no number, the
        // caller passes 0, which leads to the other link.
        press: () => push('NoticeList', { type: '' }),
      }
    : { text: '查看全部', press: () => push('NoticeList', { type: IMPORTANT_NOTICES }) };

type LineProps = { notice: NoticeRecord; onPress: () => void };

const NoticeLine = ({ notice, onPress }: LineProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.line, pressed && styles.pressed]}
  >
    {/* Keeps the titles aligned. */}
    {noticeTags(notice).length > 0 ? <NoticeTags notice={notice} /> : <View style={styles.noTag} />}
    <Text numberOfLines={1} style={styles.title}>
      {notice.title}
    </Text>
  </Pressable>
);

/**
 * `noTag` keeps a place for a missing tag, so the titles begin in line. `empty` has a fixed
 * height, so the card doesn't collapse while it has no rows.
 */
const styles = StyleSheet.create({
  rows: { marginTop: space.small, marginBottom: -6 },
  line: { height: 34, flexDirection: 'row', alignItems: 'center', gap: 6 },
  pressed: { opacity: 0.6 },
  noTag: { width: 27 },
  title: { flex: 1, fontSize: text.normal, color: colors.text },
  empty: { height: 190, paddingTop: space.medium },
});
