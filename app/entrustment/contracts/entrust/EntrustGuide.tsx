/*
 * Shows a scrollable page of fixed guidance on the pictures an entrustment needs. Its whole
 * content is one list, from which the page draws a block for each entry, so a change of wording
 * touches the list alone.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../../../core/theme/ScrollView';
import { colors, space, text } from '../../../core/theme/theme';
import { Page } from '../../../widgets/page/Page';

/**
 * The first text of an entry is its heading and the rest are its lines. They also serve as React
 * keys, so no two headings may be equal, nor two lines under the same heading.
 */
const parts: [heading: string, ...lines: string[]][] = [
  ['1.图片格式大小要求', '支持JPG、PNG、BMP格式，每张图片上限5M，图片宽大于等于800px，高要大于等于600px'],
  ['2.房产证照片', '产权证复印件/原件'],
  [
    '3、委托书照片',
    '（1）普通委托',
    '《房屋出售委托协议书》，所有产权人须签名，按手印',
    '（2）独家委托',
    '《房屋出售独家委托协议书》，所有产权人及收委托的经纪人须签名，按手印',
  ],
  ['4、身份证照片', '所有产权人的身份证正反面'],
  [
    '5、单边合同照片',
    '（1）带有业主方收款帐户的《二手房预约买卖及居间服务合同》',
    '（2）全体产权人及收委托的经纪人须签名，按手印',
  ],
  ['6、查档单照片', '通过深圳不动产登记公众号，查询结果截图'],
];

export const EntrustGuide = () => (
  <Page title="录入说明">
    <ScrollView contentContainerStyle={styles.list}>
      {parts.map(([heading, ...lines]) => (
        <View key={heading} style={styles.part}>
          <Text role="heading" style={styles.heading}>
            {heading}
          </Text>
          {lines.map((line) => (
            <Text key={line} style={styles.line}>
              {line}
            </Text>
          ))}
        </View>
      ))}
    </ScrollView>
  </Page>
);

const styles = StyleSheet.create({
  list: { gap: space.large, padding: space.medium, paddingBottom: 40 },
  part: { gap: space.small },
  heading: { fontSize: text.medium, fontWeight: 'bold', color: colors.text },
  line: { fontSize: 13, lineHeight: 20, color: colors.text },
});
