/*
 * Shows one visitor with a head, a tab of his interactions, a tab of follow-up notes and a footer
 * of actions. The ids from the route params feed three requests: one for the record and two for
 * the paged lists. Until the record is there, the page shows a status view without tabs or footer.
 * After that the footer acts on the loaded record, and takes personInfo and orderData from the
 * params.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { emit, useAppEvent } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { push } from '../../../core/navigation/navigation';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { colors, space } from '../../../core/theme/theme';
import type { VisitorDetailRecord } from '../../../domain/leads/visitors';
import { useChange } from '../../../widgets/changes/useChange';
import { FooterItem } from '../../../widgets/details/FooterItem';
import { useRecord } from '../../../widgets/details/useRecord';
import type { PagedListHandle } from '../../../widgets/lists/QueryList';
import { usePages } from '../../../widgets/lists/usePages';
import { Page } from '../../../widgets/page/Page';
import { StatusView } from '../../../widgets/page/status/StatusView';
import { PagedTabs } from '../../../widgets/page/tabs/PagedTabs';
import { TextTabBar } from '../../../widgets/page/tabs/TextTabBar';
import { becomeCustomer } from '../becomeCustomer';
import { blacklistText, changeOfBlacklist } from '../blacklist';
import { VisitorFooter } from '../VisitorFooter';
import { VisitorHead } from '../VisitorHead';
import { trackOperation } from '../visitorUsage';
import { VisitorFollowTab, VisitorInteractionTab } from './VisitorTabs';

export function VisitorDetail({ route: { params } }: ScreenProps<'VisitorDetail'>) {
  const { visitorId, personInfo } = params;
  const personId = personInfo?.id;
  const detail = useRecord(APIS.getVisitorDetail, { visitorId, personId });
  const interactions = usePages({
    path: APIS.interactionVisitorPage,
    fields: { pageSize: 20, visitorId, personId },
    emptyStatus: 'no-data-found',
  });
  // This request knows the visitor as visitId, the name FollowForm also sends, while the two above
  // take visitorId.
  const follows = usePages({
    path: APIS.selectVisitorFollowList,
    fields: { pageSize: 20, visitId: visitorId, personId },
    emptyStatus: 'no-data-found',
  });
  useAppEvent('VisitorDetailRefresh', detail.refresh);
  useAppEvent('FollowRefresh', follows.refresh);

  // Opening a visitor removes his mark as new, so the list has to reload.
  const { record } = detail;
  // Runs again when useRecord hands out another record object, and emits nothing while there is
  // none. VisitorList reloads on this event.
  useEffect(() => {
    if (record) emit('VisitorRefresh');
  }, [record]);

  const [index, setIndex] = useState(0);
  const history = useRef<PagedListHandle>(null);
  const notes = useRef<PagedListHandle>(null);
  // Index 0 is the interactions and 1 the follow-ups, matching the order of the tabs and their
  // children below. Going from 0 to 1 reloads follows and scrolls notes, and leaves the other list
  // alone. A tap on the open tab returns early, so it causes no request.
  function goTo(next: number) {
    if (next === index) return;
    setIndex(next);
    (next ? follows : interactions).reload();
    (next ? notes : history).current?.scrollToStart(false);
  }

  // The hooks stand above this return because React needs them to run in the same order on every
  // render. A record of null is shown as no data found, while undefined leaves the choice to the
  // status of the request.
  if (!record) {
    return (
      <Page title="详情">
        <StatusView
          loading={detail.isLoading}
          status={record === null ? 'no-data-found' : detail.status}
          // Also reloads the lists below, which have failed with him.
          onRetry={detail.pull}
        />
      </Page>
    );
  }
  return (
    <Page title="详情" footer={<Footer visitor={record} params={params} />}>
      <View style={styles.head}>
        <VisitorHead visitor={record} />
      </View>
      <PagedTabs
        tabs={['互动历史', '跟进记录']}
        index={index}
        onIndexChange={goTo}
        tabBar={(bar) => <TextTabBar {...bar} />}
      >
        <VisitorInteractionTab ref={history} query={interactions} />
        <VisitorFollowTab ref={notes} query={follows} />
      </PagedTabs>
    </Page>
  );
}

type FooterProps = { visitor: VisitorDetailRecord; params: ScreenProps<'VisitorDetail'>['route']['params'] };

/** Shown after the visitor has loaded, because it depends on whether he is a customer or blocked. */
function Footer({ visitor, params: { personInfo, orderData } }: FooterProps) {
  const { visitorId, visitorName, black } = visitor;
  const change = useChange();
  const track = (operation: string) => trackOperation('访客详情', operation);
  return (
    <VisitorFooter>
      <FooterItem
        icon="kehu1"
        label="转为客户"
        onPress={() => {
          // Counted only if becomeCustomer returns something truthy, unlike the next two actions,
          // which are counted on every tap.
          if (becomeCustomer(visitor, orderData)) track('转为客户');
        }}
      />
      <FooterItem
        icon="genjin"
        label="写跟进"
        onPress={() => {
          track('写跟进');
          push('FollowForm', { visitorId, visitorName, personInfo });
        }}
      />
      <FooterItem
        icon="buludaikan"
        label="设置标签"
        onPress={() => {
          track('设置标签');
          // The tag screen takes a list of ids, because BatchList sends it several.
          push('SettingTag', { personInfo, visitorId: [visitorId], single: true });
        }}
      />
      <FooterItem
        icon="heimingdan"
        label={blacklistText(black)}
        onPress={() =>
          change({
            ...changeOfBlacklist({
              ids: [visitorId],
              isBlack: black,
              operationId: personInfo?.id,
              name: visitor.visitorName,
            }),
            // black still has its value from the tap, so this counts blocking a visitor and not
            // unblocking him.
            onDone() {
              if (!black) track('加入黑名单');
            },
          })
        }
      />
    </VisitorFooter>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    padding: space.medium,
    borderBottomWidth: 8,
    borderBottomColor: colors.page,
  },
});
