/*
 * Shows the praise of a building, if there is some, and below it a section with a table of facts.
 * The section follows the state of the query, whereas the praise reads the record directly and is
 * simply absent without a record or with an empty text.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import type { GardenProfile } from '../../domain/houses/buildings/gardenRecords';
import { FoldToggle } from '../../widgets/buttons/FoldToggle';
import { DetailSection } from '../../widgets/details/DetailSection';
import { FactTable } from '../../widgets/details/FactTable';
import type { RecordQuery } from '../../widgets/details/useRecord';

/**
 * Without onCopy the section has no copy button. BuildingDetails leaves it out until there is
 * something to share.
 */
type Props = { query: RecordQuery<GardenProfile>; onCopy?: () => void };

export function BuildingProfile({ query, onCopy }: Props) {
  const { record } = query;
  return (
    <>
      {!!record?.gardenIntroduce && (
        <DetailSection title="大厦亮点">
          <Praise>{record.gardenIntroduce}</Praise>
        </DetailSection>
      )}
      <DetailSection
        title="大厦简介"
        more={onCopy && { text: '复制大厦信息', icon: 'fuzhi', press: onCopy }}
        query={query}
      >
        {(profile) => (
          <FactTable
            facts={[
              { label: '竣工时间', text: profile.gardenCompletionDate },
              { label: '开\u2002发\u2002商', text: profile.developersName },
              { label: '物业公司', text: profile.propertyCompany },
              { label: '物\u2002业\u2002费', text: profile.propertyFee },
              { label: '车\u2002位\u2002数', text: profile.parkAmounts },
              { label: '停\u2002车\u2002费', text: profile.parkFeeDesc },
            ]}
          />
        )}
      </DetailSection>
    </>
  );
}

/** The number of characters that fit into three lines. */
const LONG = 62;

/**
 * Cuts the text to three lines until it is unfolded, which raises the limit to 300. Whether a
 * toggle is needed is decided by counting characters, not by measuring the layout: 62 characters
 * get none, 63 get one. A change of the font size or the padding therefore calls for another LONG.
 */
function Praise({ children }: { children: string }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.praise}>
      <Text numberOfLines={isOpen ? 300 : 3} style={styles.text}>
        {children}
      </Text>
      {children.length > LONG && <FoldToggle visible={isOpen} onChangeAllow={setIsOpen} />}
    </View>
  );
}

const styles = StyleSheet.create({
  praise: { paddingHorizontal: space.medium },
  text: { fontSize: text.normal, lineHeight: 22, color: colors.text },
});
