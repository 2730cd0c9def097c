/*
 * Shows one house as a detail page that ends in tabs. The loaded record goes to DetailPage, which
 * hands it to the child function for the facts. The tabs come in through `end` and take nothing
 * from the record: Records keeps the chosen tab, and each tab has a paged list with its own
 * request.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { APIS } from '../../core/http/apis';
import { colors, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { DetailPage } from '../../widgets/details/DetailPage';
import { DetailSection } from '../../widgets/details/DetailSection';
import { FactTable } from '../../widgets/details/FactTable';
import { useRecord } from '../../widgets/details/useRecord';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { PagedTabs } from '../../widgets/page/PagedTabs';
import { TextTabBar } from '../../widgets/page/TextTabBar';

/**
 * Describes both the single record and the rows of the lists. The lists use roomId as their row
 * key, so it must differ between rows.
 */
type House = { roomId: string; gardenName: string; regionName: string; roomNo: string };

/** A detail that ends in a tab area with lists of its own. */
export function CustomerSample({ title }: { title: string }) {
  const house = useRecord<House>(APIS.getRoomKivDetail, { roomId: '100786' });
  return (
    <DetailPage
      query={house}
      title={title}
      actions={[{ label: '编辑', press: () => globalToast.show('编辑') }]}
      end={() => <Records />}
    >
      {({ gardenName, regionName, roomNo }) => (
        <>
          <DetailSection>
            <Text style={styles.name}>{gardenName}</Text>
          </DetailSection>
          {['客户信息', '客户意向', '看房方案'].map((part) => (
            <DetailSection key={part} title={part}>
              <FactTable
                facts={[
                  { label: '订单编号:', text: roomNo },
                  { label: '位置:', text: regionName },
                  { label: '楼盘:', text: gardenName },
                  { label: '备注:', text: '' },
                ]}
              />
            </DetailSection>
          ))}
        </>
      )}
    </DetailPage>
  );
}

/**
 * The names serve as React keys and must differ. Their order counts as well, since the chosen tab
 * is kept as a position: 1 is 带看.
 */
const tabs = ['跟进', '带看', '报备', '合作'];

/**
 * The chosen tab is state of this component, so switching tabs doesn't render the facts above
 * again.
 */
function Records() {
  const [tab, setTab] = useState(0);
  // The children are made from the same array as the tab names, which keeps tab and list at the
  // same position.
  return (
    <PagedTabs tabs={tabs} index={tab} onIndexChange={setTab} tabBar={(bar) => <TextTabBar {...bar} />}>
      {tabs.map((name) => (
        <Houses key={name} />
      ))}
    </PagedTabs>
  );
}

/**
 * Each tab mounts its own copy with its own pages. They all ask the same path, so the tabs differ
 * in name and not in their request.
 */
function Houses() {
  const houses = usePages<House>({ path: APIS.pageRoom });
  return (
    <PagedList
      query={houses}
      countText={null}
      rowKey="roomId"
      separator
      renderRow={({ gardenName, regionName }) => (
        <Text style={styles.row}>{gardenName + ' ' + regionName}</Text>
      )}
    />
  );
}

const styles = StyleSheet.create({
  name: { padding: space.medium, fontSize: text.title, fontWeight: '600', color: colors.text },
  row: { padding: space.medium, fontSize: text.medium, color: colors.text },
});
