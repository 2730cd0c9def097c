/*
 * Shows the notices of one type at a time, with tabs for the types above the list. The chosen type
 * goes into `fields`, and these decide what is loaded. Opening a notice and liking one both change
 * it on the server, so the list is reloaded in place after either. The path and the fields must be
 * the same in loading and reloading, or another list would be refreshed.
 */
import { useEffect, useState } from 'react';

import { APIS } from '../../core/http/apis';
import { get, post } from '../../core/http/request';
import { untilKnown } from '../../core/http/untilKnown';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { listOf } from '../../core/tool/arrays';
import { sendBuryingPointAndSave } from '../../core/usage';
import { useWork } from '../../core/useWork';
import { type NoticeRecord, type NoticeType, UNREAD_NOTICES } from '../../domain/workbench/notices';
import { useOpening } from '../../widgets/dialogs/useOpening';
import { useRecord } from '../../widgets/details/useRecord';
import { PagedList } from '../../widgets/lists/PagedList';
import { reloadInPlace, usePages } from '../../widgets/lists/usePages';
import { useOnReturn } from '../../widgets/page/front/useOnReturn';
import { Page } from '../../widgets/page/Page';
import { findNotice } from './findNotice';
import { NoticeRow } from './NoticeRow';
import { NoticeTypeTabs } from './NoticeTypeTabs';

const PATH = APIS.queryHomePageNotice;

/** The platform's notices, by type. */
export function NoticeList({ route }: ScreenProps<'NoticeList'>) {
  const types = useRecord(APIS.queryNoticeTypeEnum, {});
  const tabs = listOf(types.record);
  const [chosen, setChosen] = useState(route.params?.type);
  // The broker's choice or the one from the route comes first, then the first tab. Until the types
  // have arrived, and if there are none, the unread notices are asked for.
  const type = chosen || tabs[0]?.id || UNREAD_NOTICES;
  const fields = { pageSize: 20, publishStatus: 'PUBLISHED', type };
  const notices = usePages({ path: PATH, fields, emptyStatus: 'no-data-notice' });
  // The opened notice is now read, and may have been liked.
  useOnReturn(() => void reloadInPlace(PATH, fields));
  // The empty list of dependencies reports the visit once, not again at each change of tab.
  useEffect(() => sendBuryingPointAndSave('NOTICE', 'NOTICE', 'ENTER_NOTICE_LIST'), []);

  function choose({ id, name }: NoticeType) {
    setChosen(id);
    sendBuryingPointAndSave('NOTICE', 'NOTICE', 'SWITCH_TABS', { 落地标签: name });
  }

  const open = useOpening();
  const work = useWork();
  // Turns the like around: 'Y' becomes 'N', and anything else, a missing value included, becomes
  // 'Y'.
  const like = ({ id, hasLike }: NoticeRecord) =>
    work(async () => {
      sendBuryingPointAndSave('NOTICE', 'NOTICE', 'FABULOUS_NOTICE');
      const likeType = hasLike === 'Y' ? 'N' : 'Y';
      const isCounted = async () => {
        // Asks for all loaded rows as one page, since the notice may stand on a later one: with 40
        // rows on screen it is page 1 of size 40.
        const { items } = await get(PATH, { ...fields, pageSize: notices.rows.length, currentPage: 1 });
        return listOf(items).some((notice) => notice.id === id && notice.hasLike === likeType);
      };
      const answer = untilKnown(post(APIS.noticeLike, { likeType, noticeId: id }), isCounted);
      // Reloads after a failure too, so that the row shows what the server has. The failure is
      // still passed on to `work` afterwards.
      await answer.finally(() => reloadInPlace(PATH, fields));
    }, id);

  return (
    <Page title="官方公告">
      {tabs.length > 0 && <NoticeTypeTabs isGrid types={tabs} chosen={type} onChoose={choose} />}
      <PagedList
        query={notices}
        rowKey="id"
        separator
        countText={null}
        endText="没有更多数据了"
        renderRow={(notice) => (
          <NoticeRow
            notice={notice}
            onPress={() => open(() => findNotice(notice.id, '列表页'))}
            onLike={() => like(notice)}
          />
        )}
      />
    </Page>
  );
}
