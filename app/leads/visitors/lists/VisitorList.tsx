/*
 * Lists recent visitors below their summary figures and a filter bar. Period, blacklist filter and
 * order are held here and joined into one query, which drives the list and is also handed to
 * BatchList. A tap on a row opens the visitor's page, and the row's menu offers the same kinds of
 * changes without leaving the list.
 */
import { useState } from 'react';

import { emit, useAppEvent } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { push } from '../../../core/navigation/navigation';
import { usePerson } from '../../../core/session/person';
import { colors } from '../../../core/theme/theme';
import { useToday } from '../../../core/time/useNow';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { VisitorRecord } from '../../../domain/leads/visitors';
import { useChange } from '../../../widgets/changes/useChange';
import { ActionSheet } from '../../../widgets/dialogs/options/ActionSheet';
import { PagedList } from '../../../widgets/lists/PagedList';
import { useFigures } from '../../../widgets/lists/useFigures';
import { usePages } from '../../../widgets/lists/usePages';
import { Page } from '../../../widgets/page/Page';
import { becomeCustomer, useOrderData } from '../becomeCustomer';
import { blacklistText, changeOfBlacklist } from '../blacklist';
import { trackOperation, trackVisitors } from '../visitorUsage';
import { type TimeSort, VisitorFilterBar } from './VisitorFilterBar';
import { lastWeek, periodQuery, periodText, type VisitorPeriod } from './visitorPeriod';
import { VisitorRow } from './VisitorRow';
import { VisitorSummary } from './VisitorSummary';

/** The visitors of the broker's card and houses. */
export function VisitorList() {
  // An empty object until the person is known, so that personInfo.id below can be read without a
  // check.
  const { data: personInfo = {} } = usePerson();
  // Stays undefined until the broker picks a period. The default is worked out from today on each
  // render, so it moves along when the day changes.
  const [period, setPeriod] = useState<VisitorPeriod>();
  const [black, setBlack] = useState(false);
  const [timeSortEnum, setTimeSort] = useState<TimeSort>();
  const today = useToday();
  // On 2026-01-31 the default runs from 2026-01-24 00:00:00 to 2026-01-31 23:59:59.
  const days = periodQuery(period ?? lastWeek(today));
  const query = { pageSize: 20, black, ...days, timeSortEnum };
  const visitors = usePages({ path: APIS.pageVisitor, fields: query });
  // The figures are asked for by days alone, so neither the blacklist filter nor the order affects
  // them.
  const { figures } = useFigures(APIS.getVisitorDataAmount, days, visitors.lastPage?.loadedAt);
  // VisitorDetail emits this once it has loaded a visitor.
  useAppEvent('VisitorRefresh', visitors.reload);

  const orderDataOf = useOrderData();
  const change = useChange();

  function changePeriod(next: VisitorPeriod) {
    setPeriod(next);
    sendBuryingPointAndSave('DATA_MODULE', 'RECENT_VISITORS', 'FILTER_VISITOR_TIME', {
      时间区间: periodText(next),
    });
  }

  // The order data is worked out here from the row and travels with the route, since the detail
  // page needs it to turn the visitor into a customer.
  function open(visitor: VisitorRecord) {
    trackVisitors('QUERY_VISITOR_DETAIL');
    emit('refreshHomeRedPoint');
    const { visitorId } = visitor;
    push('VisitorDetail', { visitorId, personInfo, orderData: orderDataOf(visitor) });
  }

  function offerActions(visitor: VisitorRecord) {
    const { visitorId } = visitor;
    const options = ['取消', '转为客户', '设置标签', blacklistText(black)];
    // The numbers below are positions in options, so reordering the labels means changing them
    // too. Index 0 only closes the sheet.
    void ActionSheet.showActionSheetWithOptions({ options, cancelButtonIndex: 0 }, (index) => {
      // These two are counted as soon as they are picked. Blocking is counted in onDone instead,
      // and unblocking not at all.
      if (index === 1 || index === 2) trackOperation('访客列表', options[index]);
      if (index === 1) becomeCustomer(visitor, orderDataOf(visitor));
      if (index === 2) push('SettingTag', { personInfo, visitorId: [visitorId], single: true });
      if (index !== 3) return;
      // All rows share the filter, so black tells for any of them whether this blocks or unblocks.
      void change({
        ...changeOfBlacklist({
          ids: [visitorId],
          isBlack: black,
          operationId: personInfo.id,
          name: visitor.visitorName,
        }),
        onDone() {
          if (!black) trackOperation('访客列表', options[index]);
        },
      });
    });
  }

  return (
    <Page title="最近访客" background={colors.page}>
      <VisitorSummary
        timeText={period ? periodText(period) : '7日内被查看的行为统计'}
        counts={figures}
        onPeriod={changePeriod}
      />
      <VisitorFilterBar
        black={black}
        sort={timeSortEnum}
        onBatch={() => push('BatchList', { navTitle: '请选择访客', data: query, personInfo })}
        onBlack={() => {
          setBlack(!black);
          trackVisitors('FILTER_BLACKLIST_VISITORS');
        }}
        onSort={setTimeSort}
      />
      <PagedList
        query={visitors}
        rowKey="visitorId"
        countText={null}
        endText="没有更多数据了"
        renderRow={(visitor) => (
          <VisitorRow visitor={visitor} onPress={() => open(visitor)} onMore={() => offerActions(visitor)} />
        )}
      />
    </Page>
  );
}
