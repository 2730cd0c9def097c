/*
 * Shows a customer's follow-ups, viewings, reports and cooperation as tabs, remembers which one is
 * open and tracks each switch.
 */
import { useState } from 'react';

import { sendBuryingPointAndSave } from '../core/usage';
import type { CustomerOrder } from '../domain/customers/customerOrder';
import { PagedTabs } from '../widgets/page/tabs/PagedTabs';
import { TextTabBar } from '../widgets/page/tabs/TextTabBar';
import { CooperationTab } from './cooperation/CooperationTab';
import { CustomerFollowUps } from './follow-ups/CustomerFollowUps';
import { BandReportTab } from './reports/BandReportTab';
import { CustomerViewings } from './viewings/CustomerViewings';

/**
 * The order must match that of the children below. Callers also rely on it, since `start` is an
 * index into it: 2 opens 报备.
 */
const tabs = ['跟进', '带看', '报备', '合作'];

type Props = {
  order: CustomerOrder;
  start: number;
  /** The broker can change the reports. */
  canHelp: boolean;
};

/** A red dot marks a viewing or a report that is still open. */
export function RecordTabs({ order, start, canHelp }: Props) {
  // Later changes of `start` have no effect; a new `key` is needed to begin again.
  const [index, setIndex] = useState(start);
  // An empty string equals none of the tabs, so it marks nothing.
  const marked = [
    order.bandLookStatusEnum === 'APPOINT_BAND_LOOK' ? '带看' : '',
    order.bandReportStatusCount > 0 ? '报备' : '',
  ];

  function goTo(next: number) {
    // Without this, a report of the tab already open would be tracked as a switch.
    if (next === index) return;
    setIndex(next);
    sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'VIEW_CUSTOMER', 'SWITCH_DETAIL_TABS', {
      落地标签: tabs[next],
    });
  }

  return (
    <PagedTabs
      tabs={tabs}
      index={index}
      onIndexChange={goTo}
      tabBar={(bar) => <TextTabBar {...bar} marked={marked} />}
    >
      <CustomerFollowUps isPreview orderId={order.orderId} />
      <CustomerViewings isPreview order={order} />
      <BandReportTab order={order} canChange={canHelp} />
      <CooperationTab order={order} />
    </PagedTabs>
  );
}
