/*
 * Draws one lead of the pool as a card: the masked number, the level, how and when it came into
 * the pool, and a row of buttons. It keeps no state and sends nothing itself; a tap goes to the
 * callbacks of the list. Missing texts show as "--", but the line for the customer's tag is left
 * out if there is none.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useRights } from '../../core/session/permissions';
import { colors, radius, space, text } from '../../core/theme/theme';
import type { ShareClueRecord } from '../../domain/leads/poolLeads';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { Chip } from '../Chip';
import { LabelledLine } from '../LabelledLine';
import { maskCaller } from './maskCaller';

/**
 * The callbacks take no arguments, so the list has to bind the lead to them for each row.
 */
type Props = {
  item: ShareClueRecord;
  onTag: () => void;
  onLookUp: () => void;
  onTakeOver: () => void;
};

/** A lead of the pool, with the actions that the broker has rights for. */
export function ShareClueRow({ item, onTag, onLookUp, onTakeOver }: Props) {
  const rights = useRights();
  // Tagging depends on the record itself, the other two on rights of the broker. What remains
  // after the filter keeps this order, and with nothing left the row of buttons isn't drawn at
  // all.
  const actions = [
    { label: '标记客户', isThere: item.isCustomerTag, onPress: onTag },
    { label: '查看号码', isThere: rights.holds('KIV_SHARE_CLUE_VIEW_CALLER'), onPress: onLookUp },
    { label: '转私', isThere: rights.holds('KIV_SHARE_CLUE_TRANSFER'), onPress: onTakeOver },
  ].filter(({ isThere }) => isThere);

  // The full number never gets into the text: 13800001234 shows as 13*******34, and 1234 as
  // *******4. An empty number stays empty after masking, which is why `||` can put "--" there.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.number}>{`客户电话：${maskCaller(item.callerId) || '--'}`}</Text>
        <Chip text={item.clueLevelDesc} color={colors.active} background="#EEF4FC" />
        <Text style={styles.seen}>{item.isView ? '已查看' : ''}</Text>
      </View>
      <LabelledLine label="入池方式：">{item.transferWayDesc || '--'}</LabelledLine>
      <LabelledLine label="业务类型：">{item.shareClueBusinessTypeDesc || '--'}</LabelledLine>
      <LabelledLine label="入池时间：">{item.transferTimeDesc || '--'}</LabelledLine>
      {!!item.customerTagDesc && <LabelledLine label="客户标记：">{item.customerTagDesc}</LabelledLine>}
      {actions.length > 0 && (
        <View style={styles.buttons}>
          {actions.map(({ label, onPress }) => (
            <ThemedButton key={label} type="vacuity" height={32} style={styles.button} onPress={onPress}>
              {label}
            </ThemedButton>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * `flex: 1` on `button` shares the width evenly, whether one, two or three are there. On `seen` it
 * takes the rest of the head and so holds the word at the right edge.
 */
const styles = StyleSheet.create({
  card: {
    gap: 4,
    marginHorizontal: space.medium,
    marginBottom: 10,
    padding: space.medium,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.small, marginBottom: 2 },
  number: { fontSize: text.medium, fontWeight: '600', lineHeight: 22, color: colors.text },
  seen: { flex: 1, textAlign: 'right', fontSize: text.small, color: colors.faint },
  buttons: { flexDirection: 'row', gap: space.small, marginTop: space.small },
  button: { flex: 1, width: 'auto' },
});
