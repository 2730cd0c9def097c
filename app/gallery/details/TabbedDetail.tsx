/*
 * Shows a building as a detail page that ends in tabs with lists. DetailPage gets the record and
 * passes it to the child function, which repeats the same facts in three titled sections. The tab
 * area comes in through `end` and doesn't use the record: Records holds the chosen tab, and the
 * lists under it load their pages themselves.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { APIS } from '../../core/http/apis';
import { colors, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { DetailSection } from '../../widgets/details/DetailSection';
import { FactTable } from '../../widgets/details/FactTable';
import { DetailPage } from '../../widgets/details/page/DetailPage';
import { useRecord } from '../../widgets/details/useRecord';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { TextTabBar } from '../../widgets/page/tabs/TextTabBar';
import type { SamplesProps } from '../Samples';

/** A detail that ends in tabs, whose lists scroll by themselves. */
export function TabbedDetail({ title }: SamplesProps) {
  const building = useRecord('/samples/building', {});
  // The title is the section's name and not the building's, so it is known before the record has
  // loaded.
  return (
    <DetailPage
      query={building}
      title={title}
      actions={[{ label: '编辑', press: () => globalToast.show('编辑') }]}
      end={() => <Records />}
    >
      {({ name, place, number }) => (
        <>
          <DetailSection>
            <Text style={styles.name}>{name}</Text>
          </DetailSection>
          {['客户信息', '客户意向', '看房方案'].map((part) => (
            <DetailSection key={part} title={part}>
              <FactTable
                facts={[
                  { label: '订单编号:', text: number },
                  { label: '位置:', text: place },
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
 * These are both tab names and React keys, so a name may occur only once. The chosen tab is an
 * index into this array.
 */
const tabs = ['跟进', '带看', '报备', '合作'];

/**
 * Holds the chosen tab apart from TabbedDetail, so a switch doesn't render the sections above
 * again.
 */
function Records() {
  const [tab, setTab] = useState(0);
  return (
    <PagedTabs tabs={tabs} index={tab} onIndexChange={setTab} tabBar={(bar) => <TextTabBar {...bar} />}>
      {tabs.map((name) => (
        <Houses key={name} />
      ))}
    </PagedTabs>
  );
}

/**
 * One is mounted for each tab, with pages of its own, though they all ask the same path.
 */
function Houses() {
  const houses = usePages({ path: APIS.pageRoom });
  // join leaves out a value that is null or undefined, where adding the strings would print the
  // word itself.
  return (
    <PagedList
      query={houses}
      countText={null}
      rowKey="roomId"
      separator
      renderRow={({ gardenName, regionName }) => (
        <Text style={styles.row}>{[gardenName, regionName].join(' ')}</Text>
      )}
    />
  );
}

const styles = StyleSheet.create({
  name: { padding: space.medium, fontSize: text.title, fontWeight: '600', color: colors.text },
  row: { padding: space.medium, fontSize: text.medium, color: colors.text },
});
