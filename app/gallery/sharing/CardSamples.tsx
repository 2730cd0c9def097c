/*
 * Draws every card design once for each sample record, with one tab per record. The records vary
 * the texts only, so designs can be compared under the same load: ordinary, very long, many lines
 * and almost nothing. The code is requested once above the tabs and handed to all cards.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useShopCode } from '../../business/sharing/useMiniProgramCode';
import { CardTemplate } from '../../cards/business-cards/CardTemplate';
import { cardDesigns } from '../../cards/business-cards/designs/cardDesigns';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';
import type { WechatCardRecord } from '../../domain/persons/wechatCard';
import { Page } from '../../widgets/page/Page';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import type { SamplesProps } from '../Samples';
import { sampleBroker } from './sampleShared';

/**
 * Starts from the shared broker, whose name, photo and number stay, and adds the texts that the
 * variants below replace.
 */
const card: WechatCardRecord = {
  ...sampleBroker.wechatCard,
  bindingNumber: '0',
  businessAreaName: '中央商务区、会展中心',
  personalQuotations: '专注写字楼租售，用心找到合适的空间。',
};

/**
 * The keys double as tab titles, in the order written here. The long and the multi-line record
 * override three texts and keep the rest of `card`. The last one is built without the spread on
 * purpose of its content: only the name is set, so photo, number and quotation are absent.
 */
const records: Record<string, WechatCardRecord> = {
  平常: card,
  最长: {
    ...card,
    personName: '阿不都热合曼·买买提',
    businessAreaName: '后海总部基地、龙华超级商圈、前海深港中心',
    personalQuotations:
      '十年商办经验，服务过三百多家企业选址，从二十人团队到上市公司总部，免费提供选址报告和装修建议。找我',
  },
  多行: {
    ...card,
    personName: '深圳市前海深港国际商业地产顾问有限公司',
    businessAreaName: '后海总部基地、龙华超级商圈、前海深港中心',
    personalQuotations: '专注写字楼租售\n十年商办经验\n真房源真价格\n带看随叫随到\n免费装修建议',
  },
  没有填写: { personName: card.personName },
};

/**
 * Tabs and pages are both made from this list, so index `tab` means the same record in each.
 */
const names = Object.keys(records);

/** Each design of the business card, with the longest and the shortest texts. */
export function CardSamples({ title }: SamplesProps) {
  const [tab, setTab] = useState(0);
  // The code depends on the broker alone and not on the record shown, so changing tabs needs no
  // new one.
  const { code } = useShopCode(sampleBroker.personInfo.shortId);
  return (
    <Page title={title} background={colors.page}>
      <PagedTabs tabs={names} index={tab} onIndexChange={setTab}>
        {names.map((name) => (
          <ScrollView key={name} contentContainerStyle={styles.cards}>
            {cardDesigns.map((design) => (
              <View key={design.name} role="group" aria-label={design.name}>
                <Text style={styles.name}>{design.name}</Text>
                <CardTemplate design={design} card={records[name]} code={code} />
              </View>
            ))}
          </ScrollView>
        ))}
      </PagedTabs>
    </Page>
  );
}

/**
 * The cards are centred through the content style of the scroll view, because alignment of
 * children belongs to its content and not to its frame.
 */
const styles = StyleSheet.create({
  cards: { alignItems: 'center' },
  name: { padding: space.small, fontSize: text.small, color: colors.muted },
});
