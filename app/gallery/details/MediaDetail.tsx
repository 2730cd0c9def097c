/*
 * Shows a building from one main and three side requests. The building is the query of DetailPage
 * and fills the head, the pictures and the facts. Each side request is handed to a single section,
 * so the page can be seen with sections in different states at once. BasicFacts makes a section of
 * its own and keeps the open state of the remark.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { sizedImage } from '../../core/http/pictureAddress';
import { push } from '../../core/navigation/navigation';
import { colors, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import type { SampleBuilding } from '../../domain/replies/samples';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { DetailSection } from '../../widgets/details/DetailSection';
import { FactTable } from '../../widgets/details/FactTable';
import { DetailPage } from '../../widgets/details/page/DetailPage';
import { useRecord } from '../../widgets/details/useRecord';
import { ImageCarousel } from '../../widgets/media/ImageCarousel';

/** A detail with pictures, whose side requests fail, find nothing or are slow. */
export function MediaDetail() {
  const building = useRecord('/samples/building', {});
  // Fails, so its section has no rows to draw and its child function just returns null.
  const notes = useRecord('/nowhere', {});
  // Finds nothing, which is when 暂无跟进信息 applies. Rows, if there were some, would use their own
  // text as key.
  const follows = useRecord('/samples/none', {});
  // Its rows become facts labelled from 1, so the row at index 0 gets the label 1. Unlike the
  // other two, its section is given no text for an empty answer.
  const surroundings = useRecord('/samples/slow', {});
  const { record } = building;

  // Until the building has loaded, the title is undefined and the subtitle empty; a price of 8000
  // and an area of 200 then give 8000元/月  200㎡. The footer button pushes this section once more,
  // and each page opened that way makes its own four requests.
  return (
    <DetailPage
      query={building}
      title={record?.name}
      subtitle={record ? `${record.price}元/月  ${record.coveredArea}㎡` : ''}
      actions={[{ label: '分享', icon: 'fenxiang', press: () => globalToast.show('分享') }]}
      media={({ pictures }) => (
        <ImageCarousel imageData={pictures.map((url) => sizedImage(url, '750x556'))} />
      )}
      footer={() => (
        <ThemedButton
          type="highlight"
          width="92%"
          style={styles.button}
          onPress={() => push('Gallery', { section: '详情' })}
        >
          再开一个
        </ThemedButton>
      )}
    >
      {(facts) => (
        <>
          <DetailSection tab="房源">
            <Text style={styles.name}>{facts.name}</Text>
          </DetailSection>
          <BasicFacts {...facts} />
          <DetailSection tab="笔记" title="笔记" query={notes} empty="暂无笔记">
            {() => null}
          </DetailSection>
          <DetailSection tab="跟进" title="跟进信息" query={follows} empty="暂无跟进信息">
            {(rows) => rows.map((row) => <Text key={row}>{row}</Text>)}
          </DetailSection>
          <DetailSection tab="周边" title="周边" query={surroundings}>
            {(rows) => <FactTable facts={rows.map((text, index) => ({ label: `${index + 1}`, text }))} />}
          </DetailSection>
          <DetailSection tab="大厦" title="大厦信息">
            <FactTable
              facts={[
                { label: '竣工时间', text: null },
                { label: '车位数', text: 320, unit: '个' },
              ]}
            />
          </DetailSection>
        </>
      )}
    </DetailPage>
  );
}

/**
 * Returns the whole section, tab included. The direct child of the page is therefore BasicFacts
 * and not a DetailSection, and the tab 详细 can't be read from that child's props.
 */
function BasicFacts(building: SampleBuilding) {
  // Being state of this section, it leaves the pictures and the other sections alone when it
  // changes.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <DetailSection
      tab="详细"
      title="基础信息"
      more={{ text: '全部', press: () => globalToast.show('全部信息') }}
    >
      <FactTable
        facts={[
          [
            { label: '使用率:', text: building.usageRate, unit: '%', empty: '0%' },
            { label: '物业费:', text: building.propertyFee, limit: 5 },
          ],
          [
            { label: '地铁口:', text: building.hasMetro },
            { label: '租赁备案:', text: building.isRecorded },
          ],
          {
            label: '房源编号:',
            text: building.number,
            action: '复制',
            // The toast is all that this press does.
            press: () => globalToast.show('已复制'),
          },
          { label: '备注说明:', text: building.remark, shown: isOpen },
        ]}
      />
      <ThemedButton type="text" style={styles.button} onPress={() => setIsOpen(!isOpen)}>
        {isOpen ? '收起更多' : '查看更多'}
      </ThemedButton>
    </DetailSection>
  );
}

/**
 * The button style is shared by the footer and the switch under the facts.
 */
const styles = StyleSheet.create({
  name: { padding: space.medium, fontSize: text.title, fontWeight: '600', color: colors.text },
  button: { alignSelf: 'center', marginVertical: space.small },
});
