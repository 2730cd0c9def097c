/*
 * Shows two paged lists of complaints under two tabs, one for those a person filed and one for
 * those about him. Both ask the same path and differ in the field that carries the person. The
 * queries live in ComplainList and not in the tabs, so that app events and a change of tab can
 * reach either of them. Rows and the way to the detail are shared, and just the lines of text
 * differ.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { usePerson } from '../../core/session/person';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { ComplaintRecord } from '../../domain/complaints/complaintRecord';
import { RoundButton } from '../../widgets/buttons/RoundButton';
import { PagedList } from '../../widgets/lists/PagedList';
import { type Pages, usePages } from '../../widgets/lists/usePages';
import { Page } from '../../widgets/page/Page';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { TextTabBar } from '../../widgets/page/tabs/TextTabBar';
import { filedLines, receivedLines } from './complaintLines';
import { ComplaintRow } from './ComplaintRow';

/** The broker's own complaints, and those about him. */
export function ComplainList({ route }: ScreenProps<'ComplainList'>) {
  const signedIn = usePerson().data?.id;
  // The person in the route goes before the one signed in. While neither is known this is
  // undefined, and both queries stay disabled.
  const personId = route.params?.userInfo?.id ?? signedIn;
  const filed = useComplaints({ createOperatorId: personId });
  const received = useComplaints({ respondentId: personId });
  // A new complaint starts the list over, while another change reloads it.
  useAppEvent('complainRefresh', (isNew) => (isNew ? filed.refresh() : filed.reload()));
  useAppEvent('myComplainRefresh', received.reload);

  const [index, setIndex] = useState(0);
  // The list to refresh follows from the tab that is entered: going to 1 leaves 0, so filed is
  // refreshed, and going to 0 refreshes received.
  function goTo(next: number) {
    // Without this, pressing the tab that is already open would refresh the list of the other one.
    if (next === index) return;
    setIndex(next);
    // Reloads the list that is left, so that it is up to date and at its top when the broker returns.
    (next ? filed : received).refresh();
  }

  return (
    <Page title="投诉举报">
      <PagedTabs
        tabs={['我的投诉', '我被投诉']}
        index={index}
        onIndexChange={goTo}
        tabBar={(bar) => <TextTabBar {...bar} />}
      >
        <View style={styles.page}>
          <Complaints query={filed} linesOf={filedLines} />
          <View style={styles.button}>
            <RoundButton
              icon="tousu"
              label="投诉"
              onPress={() => push('ComplainForm', { isAddComplain: true })}
            />
          </View>
        </View>
        <Complaints query={received} linesOf={receivedLines} />
      </PagedTabs>
    </Page>
  );
}

// Without a person the server would list the complaints of all brokers.
const useComplaints = (person: { createOperatorId?: string; respondentId?: string }) =>
  usePages({
    path: APIS.pageComplaintList,
    fields: { pageSize: 20, ...person },
    enabled: Object.values(person).some(Boolean),
  });

/**
 * The type of filedLines also fits receivedLines, since both turn a complaint into labels with
 * values.
 */
type Props = { query: Pages<ComplaintRecord>; linesOf: typeof filedLines };

const Complaints = ({ query, linesOf }: Props) => (
  <PagedList
    query={query}
    rowKey="id"
    countText={null}
    endText="没有更多数据了"
    renderRow={(complaint) => (
      <ComplaintRow complaint={complaint} lines={linesOf(complaint)} onPress={() => open(complaint)} />
    )}
  />
);

/**
 * The detail gets just the id and whether the lease is shared. A complaint without a lease type
 * counts as not shared.
 */
function open({ id, leaseTypeEnum }: ComplaintRecord) {
  sendBuryingPointAndSave('MY', 'MY_COMPLAINT', '进入投诉详情', { 投诉单id: id });
  push('ComplainDetail', { id, isShare: leaseTypeEnum === 'SHARE' });
}

/**
 * The button floats over the list, which therefore keeps the full height of the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  button: { position: 'absolute', right: 15, bottom: 136 },
});
