/*
 * Lists the follow-ups of an appointment below a box for writing another. The box posts its text
 * with the appointment's id, and its `tellOthers` refreshes the list through a ref shared with the
 * timeline, so that the new entry shows up without leaving the page.
 */
import { useRef } from 'react';

import { FollowWriteBox } from '../../business/houses/follow-ups/FollowWriteBox';
import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { handleDate } from '../../core/time/dates';
import { useNow } from '../../core/time/useNow';
import type { PagedListHandle } from '../../widgets/lists/QueryList';
import { usePages } from '../../widgets/lists/usePages';
import { Page } from '../../widgets/page/Page';
import { Timeline } from './Timeline';

export function ReserveFollow({ route: { params } }: ScreenProps<'ReserveFollow'>) {
  const { appointId } = params;
  // The creation time of each row is written in relation to this one moment.
  const now = useNow();
  // Empty until the timeline is mounted, hence the `?.` where it is used.
  const list = useRef<PagedListHandle>(null);
  const follows = usePages({
    path: APIS.pageAppointFollowInfo,
    fields: { appointId, pageSize: 20 },
    emptyStatus: 'no-data-follow',
  });
  return (
    <Page title="跟进信息">
      <FollowWriteBox
        record={appointId}
        placeholder="请输入跟进信息"
        button="保存"
        emptyText="请输入跟进信息"
        save={(followInfo, signal) => post(APIS.saveAppointFollowInfo, { followInfo, appointId }, signal)}
        tellOthers={() => list.current?.refresh()}
      />
      <Timeline
        ref={list}
        query={follows}
        lineOf={({ followInfo, createTime, createOperatorName }) => ({
          content: followInfo,
          notes: [handleDate(createTime, now), createOperatorName],
        })}
      />
    </Page>
  );
}
