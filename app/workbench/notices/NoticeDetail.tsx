import { useRef } from 'react';

import { APIS } from '../../core/http/apis';
import { get, post } from '../../core/http/request';
import { untilKnown } from '../../core/http/untilKnown';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { context } from '../../core/session/context';
import { useWork } from '../../core/useWork';
import { WebPage } from '../../widgets/web/WebPage';

/**
 * A notice on a web page of the platform. The only thing that the page may do for the broker is to like the
 * notice.
 */
export function NoticeDetail({ route }: ScreenProps<'NoticeDetail'>) {
  const { id, result } = route.params;
  const notice = useRef(result);
  const work = useWork();

  const like = (likeType: string) =>
    work(async () => {
      const isCounted = async () => (await get(APIS.getHomePageNoticeById, { id }))?.hasLike === likeType;
      if (!(await untilKnown(post(APIS.noticeLike, { likeType, noticeId: id }), isCounted))) return;
      // The page gets it when it loads again.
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
