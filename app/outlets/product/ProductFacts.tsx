/*
 * Shows the facts of a product in two sections, basic and detailed, and under the detailed ones
 * the long texts that unfold on demand. The tables only draw the rows that basicFacts and
 * detailedFacts work out. The page type plays no part in what is shown; it goes along with the
 * copying and with the tracking of the fold.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { trackUnfolding } from '../../business/houses/detail/trackUnfolding';
import { openCopy } from '../../business/sharing/openCopy';
import { useMetroFact } from '../../business/sharing/useMetroFact';
import { colors, space, text } from '../../core/theme/theme';
import type { ShareRoomRecord } from '../../domain/houses/outlets/shareRoomRecord';
import { FoldToggle } from '../../widgets/buttons/FoldToggle';
import { DetailSection } from '../../widgets/details/DetailSection';
import { FactTable } from '../../widgets/details/FactTable';
import { basicFacts, detailedFacts } from './productFacts';

type Props = { product: ShareRoomRecord; pageType?: string };

export function ProductFacts({ product, pageType }: Props) {
  // Prepared while rendering, since hooks can't be called from the press handler, which merely
  // passes the result to openCopy.
  const shared = useMetroFact({ sharePageType: 'SHAREROOM', shareData: product });
  return (
    <>
      <DetailSection
        title="基础信息"
        more={{ text: '复制房源信息', icon: 'fuzhi', press: () => void openCopy(shared, pageType) }}
      >
        <FactTable facts={basicFacts(product)} />
      </DetailSection>
      <DetailSection tab="详细" title="详细信息">
        <FactTable facts={detailedFacts(product)} />
        <FreeTexts product={product} pageType={pageType} />
      </DetailSection>
    </>
  );
}

/** Commission and remarks can be long, so they are folded. */
function FreeTexts({ product, pageType }: Props) {
  // Must stay above the early return below: React needs the same hooks in the same order on each
  // render, and the texts may arrive with a later record.
  const [isOpen, setIsOpen] = useState(false);
  // A missing or empty text drops out together with its title. The titles also serve as keys, so
  // they have to differ.
  const texts = [
    { title: '佣金方案', content: product.commissionContent },
    { title: '备注说明', content: product.remark },
  ].filter(({ content }) => content);
  // With neither text there is nothing to unfold, so the toggle goes as well.
  if (!texts.length) return null;
  return (
    <>
      {isOpen &&
        texts.map(({ title, content }) => (
          <View key={title} style={styles.part}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.content}>{content}</Text>
          </View>
        ))}
      <FoldToggle
        visible={isOpen}
        words={['查看更多', '收起更多']}
        onChangeAllow={(next) => {
          setIsOpen(next);
          trackUnfolding(pageType);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  part: { gap: space.small, marginTop: space.medium, paddingHorizontal: space.medium },
  title: { fontSize: text.medium, fontWeight: 'bold', color: colors.text },
  content: { fontSize: text.normal, lineHeight: 22, color: colors.text },
});
