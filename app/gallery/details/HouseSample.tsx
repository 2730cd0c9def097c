/*
 * Shows a house from three separate requests. The house itself feeds the head, the pictures and
 * the facts, and is the query DetailPage is given. Notes and surroundings each go to one section
 * as its query, so the rest of the page doesn't depend on them. Facts holds the switch that opens
 * and closes the long remark.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { APIS } from '../../core/http/apis';
import { sizedImage } from '../../core/http/pictureAddress';
import { push } from '../../core/navigation/navigation';
import { colors, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { DetailPage } from '../../widgets/details/DetailPage';
import { DetailSection } from '../../widgets/details/DetailSection';
import { FactTable } from '../../widgets/details/FactTable';
import { useRecord } from '../../widgets/details/useRecord';
import { ImageCarousel } from '../../widgets/media/ImageCarousel';

/**
 * usageRate is already a percentage: it is shown with % after it and is not multiplied. The areas
 * are in square metres.
 */
type House = {
  roomNo: string;
  gardenName: string;
  buildingName: string;
  coveredArea: number;
  usageRate: number;
  insideArea: number;
  roomDecorationEnumDesc: string;
  roomRentInfoModel: { price: number };
  appointImageModel: { imgUrl: string }[];
};

/** A detail with pictures at its head: one side request is slow, one fails, one has nothing to tell. */
export function HouseSample() {
  const house = useRecord<House>(APIS.getRoomKivDetail, { roomId: '100786' });
  // The rows are plain strings that also serve as React keys, so two equal rows would clash. The
  // same holds for the notes.
  const nearby = useRecord<string[]>('/samples/slow', {});
  // FailedForm uses this path too, to get a load that fails.
  const notes = useRecord<string[]>('/nowhere', {});
  const { record } = house;

  // Title and subtitle are worked out on every render, also before the record is there, hence the
  // checks. A price of 5000 and an area of 120 give 5000元/月  120㎡. The pictures and the sections
  // get the record as an argument instead, and need no such check.
  return (
    <DetailPage
      query={house}
      title={record?.gardenName}
      subtitle={record ? `${record.roomRentInfoModel.price}元/月  ${record.coveredArea}㎡` : ''}
      actions={[{ label: '分享', icon: 'fenxiang', press: () => globalToast.show('分享') }]}
      media={({ appointImageModel }) => (
        <ImageCarousel imageData={appointImageModel.map(({ imgUrl }) => sizedImage(imgUrl, '750x556'))} />
      )}
      footer={() => (
        <ThemedButton
          type="highlight"
          width="92%"
          style={styles.button}
          onPress={() => push('Gallery', { section: '详情' })}
        >
          再开一套
        </ThemedButton>
      )}
    >
      {({ gardenName, buildingName, ...facts }) => (
        <>
          <DetailSection tab="房源">
            <Text style={styles.name}>{gardenName + ' ' + buildingName}</Text>
          </DetailSection>
          <DetailSection
            tab="详细"
            title="基础信息"
            more={{ text: '复制房源信息', press: () => globalToast.show('复制') }}
          >
            <Facts {...facts} />
          </DetailSection>
          <DetailSection tab="笔记" title="笔记" query={notes} empty="暂无笔记">
            {(rows) => rows.map((row) => <Line key={row}>{row}</Line>)}
          </DetailSection>
          <DetailSection tab="周边" title="周边" query={nearby} empty="周边暂无信息">
            {(rows) => rows.map((row) => <Line key={row}>{row}</Line>)}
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
 * Gets what is left of the record once the two names are taken out for the first section; the Omit
 * has to match that destructuring.
 */
function Facts(house: Omit<House, 'gardenName' | 'buildingName'>) {
  // Kept here and not in HouseSample, so opening the remark renders only the facts again.
  const [isOpen, setIsOpen] = useState(false);
  // Facts in an inner array are passed as a pair, the others singly. The remark is 37 characters
  // repeated 12 times, 444 in all, which makes it long enough for the switch to matter. Its
  // `shown` and the button's text follow the same state, so they can't disagree.
  return (
    <>
      <FactTable
        facts={[
          [
            { label: '装修:', text: house.roomDecorationEnumDesc },
            { label: '使用率:', text: house.usageRate, unit: '%', empty: '0%' },
          ],
          [
            { label: '套内面积:', text: house.insideArea, unit: '平米' },
            { label: '物业费:', text: '25元/平米·月，含中央空调', limit: 5 },
          ],
          [
            { label: '地铁口:', text: true },
            { label: '租赁备案:', text: null },
          ],
          { label: '房源编号:', text: house.roomNo, action: '复制', press: () => globalToast.show('已复制') },
          {
            label: '备注:',
            text: '业主下月回国，可约周末看房；需提前一天联系物业登记，地下停车场可停两小时。'.repeat(12),
            shown: isOpen,
          },
        ]}
      />
      <ThemedButton type="text" width="auto" style={styles.button} onPress={() => setIsOpen(!isOpen)}>
        {isOpen ? '收起更多' : '查看更多'}
      </ThemedButton>
    </>
  );
}

/**
 * Takes a string only, as the rows of both side requests are strings.
 */
const Line = ({ children }: { children: string }) => <Text style={styles.line}>{children}</Text>;

/**
 * The button style serves both the footer button and the switch under the facts.
 */
const styles = StyleSheet.create({
  name: { padding: space.medium, fontSize: text.title, fontWeight: '600', color: colors.text },
  line: { paddingHorizontal: space.medium, paddingVertical: 6, fontSize: text.normal, color: colors.text },
  button: { alignSelf: 'center', marginVertical: space.small },
});
