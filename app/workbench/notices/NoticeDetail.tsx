import { useRef } from 'react';

import { APIS } from '../../core/http/apis';
import { get, post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { context } from '../../core/session/context';
import { useWork } from '../../core/useWork';
import { WebPage } from '../../widgets/web/WebPage';

/** A notice on a page of the platform, which may like it for the broker and nothing else. */
export function NoticeDetail({ route }: ScreenProps<'NoticeDetail'>) {
  const { id, result } = route.params;
  const notice = useRef(result);
  const work = useWork();

  const like = (likeType: string) =>
    work(async () => {
      if (!(await post(APIS.noticeLike, { likeType, noticeId: id }))) return;
      // Handed to the page when it is next loaded.
      notice.current = (await get(APIS.getHomePageNoticeById, { id })) ?? notice.current;
    });

  return (
    <WebPage
      title="通知详情"
      host={context.webViewBaseURL}
      path="/mobile/davur/noticeDetail.html"
      onLoadEnd={() => notice.current}
      onMessage={({ data }) => {
        if (data === 'Y' || data === 'N') void like(data);
      }}
    />
  );
}
