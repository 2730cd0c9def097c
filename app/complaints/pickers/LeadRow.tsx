/*
 * Draws one lead with a radio mark, its masked number, its tag and a few facts. The row keeps no
 * state: the caller says whether the lead is chosen or refused, and hears of a tap through
 * onChoose.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space } from '../../core/theme/theme';
import { packageClueTags, type PackageLeadRow } from '../../domain/leads/packageLeads';
import { maskPhone } from '../../domain/persons/phoneMasks';

/**
 * If a lead is both chosen and refused, the mark shows it as chosen. onChoose is called for
 * refused leads too, so the caller has to check the lead itself.
 */
type Props = { lead: PackageLeadRow; isChosen: boolean; isRefused: boolean; onChoose: () => void };

/** A lead of a package. Only its mark can be tapped, also to see why the lead can't be chosen. */
export function LeadRow({ lead, isChosen, isRefused, onChoose }: Props) {
  const { customerNumber, tag, tagDesc, areaName, businessTypeDesc, allocateTimeDesc } = lead;
  // A tag without colours of its own borrows those of NOT_CONTACT, but its text is still the one
  // from the lead.
  const { color, background } = packageClueTags[tag] ?? packageClueTags.NOT_CONTACT;
  // Masked once for both the visible text and the accessibility label, so a screen reader doesn't
  // read out the full number either.
  const number = maskPhone(customerNumber, 'leadPackage');
  return (
    <View style={styles.row}>
      <Pressable
        role="radio"
        aria-checked={isChosen}
        accessibilityLabel={`选择客户${number}`}
        onPress={onChoose}
        style={styles.mark}
      >
        <IconFont
          name={isChosen ? 'xuanzhong' : isRefused ? 'zhuanwuxiao1' : 'weixuanzhong'}
          size={16}
          color={isChosen ? colors.accent : colors.prompt}
        />
      </Pressable>
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text style={styles.grey}>客户号码</Text>
          <Text style={styles.number}>{number}</Text>
          <Text style={[styles.tag, { color, backgroundColor: background }]}>{tagDesc}</Text>
        </View>
        <Text style={styles.grey}>{`意向地区：${areaName || '--'}`}</Text>
        <Text style={styles.grey}>{`业务类型：${businessTypeDesc || '--'}`}</Text>
        <Text style={styles.grey}>
          {`${tag === 'REISSUE_CLUE' ? '补发' : '推送'}时间：${allocateTimeDesc || '--'}`}
        </Text>
      </View>
    </View>
  );
}

/**
 * The mark stretches to the height of the row and is 44 wide, so it is much easier to hit than its
 * icon of 16.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  mark: { width: 44, alignItems: 'center', justifyContent: 'center' },
  facts: { flex: 1, gap: 4, paddingVertical: 12, paddingRight: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  number: { fontSize: 16, fontWeight: '600', lineHeight: 24, color: colors.text },
  tag: { paddingHorizontal: 5, overflow: 'hidden', borderRadius: 2, fontSize: 10, lineHeight: 16 },
  grey: { fontSize: 13, lineHeight: 19, color: colors.muted },
});
