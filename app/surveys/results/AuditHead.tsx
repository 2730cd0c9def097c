/*
 * Draws the head of a refused survey: a pressable row with the house, then one row each for the
 * time and the reason of the refusal. The words come from the detail, with a substitute where one
 * is missing, and the caller decides what a press does.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { joined } from '../../core/tool/texts';
import type { AppointAuditDetail } from '../../domain/surveys/surveyRecords';

type Props = { detail: AppointAuditDetail; onPress: () => void };

/** The house of a refused survey, with the time and the reason. */
export function AuditHead({ detail, onPress }: Props) {
  const { gardenName, buildingName, floors, roomNumber, actualUseEnumDesc, coveredArea } = detail;
  // A missing or zero area leaves out the `㎡` as well, so the unit can't stand alone.
  const area = coveredArea ? `${coveredArea}㎡` : '';
  // Of `floors` just the first entry is shown, and a missing or empty list is tolerated. Without
  // an `auditOpinion` the row points to the reasons marked on the photos, while a missing time
  // leaves its label alone.
  return (
    <View style={styles.head}>
      <Pressable role="button" onPress={onPress} style={styles.house}>
        <View style={styles.place}>
          <Text style={styles.name}>{joined([gardenName, buildingName], ' ')}</Text>
          <Text style={styles.facts}>
            {joined([floors?.[0]?.name, roomNumber, actualUseEnumDesc, area], ' ')}
          </Text>
        </View>
        <IconFont name="jiantou" size={12} color={colors.faint} />
      </Pressable>
      <Fact label="驳回时间:" words={detail.completeTimeDesc ?? ''} />
      <Fact label="驳回原因:" words={detail.auditOpinion || '请参考下面图片标注的原因'} />
    </View>
  );
}

/**
 * The words take the rest of the row, so a long reason wraps beside its label. Equal line heights
 * keep the label level with the first line.
 */
const Fact = ({ label, words }: { label: string; words: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.words}>{words}</Text>
  </View>
);

const styles = StyleSheet.create({
  head: { gap: 10, padding: space.medium },
  house: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingBottom: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  place: { flex: 1, gap: space.tiny },
  name: { fontSize: text.large, fontWeight: '600', color: colors.text },
  facts: { fontSize: text.normal, color: colors.muted },
  fact: { flexDirection: 'row', gap: space.small },
  label: { fontSize: text.normal, lineHeight: 22, color: colors.muted },
  words: { flex: 1, fontSize: text.normal, lineHeight: 22, color: colors.text },
});
