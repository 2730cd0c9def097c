/*
 * Shows one cooperation group: the owner's share first, then one line for each cooperator, then
 * the time from which the group takes effect. The owner and the cooperators use the same `Share`
 * line, which takes a tag as its child. The card keeps no state and leaves the editing to its
 * parent through `onEdit`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../core/theme/theme';
import type { CooperationGroup } from '../../domain/viewings/cooperation';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';

type Props = { item: CooperationGroup; onEdit: () => void };

/**
 * The group's own `yOrN` flag decides whether it can be edited. A cooperator gets a tag with the
 * server's wording for any status but `CONFIRM_STATUS`, so a confirmed one has none. The owner's
 * line never has a tag.
 */
export const CooperationGroupCard = ({ item, onEdit }: Props) => (
  <View style={styles.card}>
    <View style={styles.line}>
      <Text style={styles.title}>合作组</Text>
      {item.yOrN === 'Y' && (
        <ThemedButton type="text" onPress={onEdit}>
          编辑
        </ThemedButton>
      )}
    </View>
    <Share role="归属人" name={item.orderPersonName} ration={item.oriration} />
    {item.orderCooperatorModelList?.map((cooperator) => (
      <Share key={cooperator.id} role="合作人" name={cooperator.cooperatorName} ration={cooperator.ration}>
        {cooperator.confirmStatusEnum !== 'CONFIRM_STATUS' && (
          <Text style={styles.tag}>{cooperator.confirmStatusEnumDesc}</Text>
        )}
      </Share>
    ))}
    {!!item.effectTimeDesc && <Text style={styles.effect}>合作生效时间：{item.effectTimeDesc}</Text>}
  </View>
);

type ShareProps = { role: string; name: string; ration: number; children?: ReactNode };

/**
 * A missing ration shows as `--`, although the type says number. `??` keeps a real 0, which `||`
 * would turn into `--` as well.
 */
const Share = ({ role, name, ration, children }: ShareProps) => (
  <View style={styles.line}>
    <View style={styles.person}>
      <Text style={styles.label}>{role}</Text>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {children}
    </View>
    <Text style={styles.label}>
      分佣比例<Text style={styles.ration}>{`  ${ration ?? '--'} %`}</Text>
    </Text>
  </View>
);

/**
 * `person` and `name` may both shrink, so a long name is cut to one line and leaves room for the
 * ration at the right. The tag hides its overflow to keep the background within the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: { gap: 12, marginBottom: 10, padding: space.medium, backgroundColor: colors.surface },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.small },
  title: { fontSize: text.medium, fontWeight: 'bold', color: colors.text },
  person: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: space.small },
  label: { fontSize: text.normal, color: colors.faint },
  name: { flexShrink: 1, fontSize: text.normal, color: colors.text },
  ration: { color: colors.text },
  tag: {
    paddingHorizontal: 5,
    overflow: 'hidden',
    borderRadius: radius.small / 2,
    fontSize: 10,
    fontWeight: 'bold',
    lineHeight: 16,
    color: colors.surface,
    backgroundColor: '#CFD1D5',
  },
  effect: { fontSize: text.small, color: colors.faint },
});
