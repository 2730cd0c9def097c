/*
 * Draws one lead of a package: its masked number, a coloured tag, a few facts and the buttons that
 * its state allows. Viewing the customer and making the lead private leave as events with `raise`.
 * Calling is left to the parent, which gets `onCall` and answers through `isCalling` while the
 * call is being prepared.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../app/core/theme/theme';
import { packageClueTags, type PackageLeadRow } from '../../app/domain/leads/packageLeads';
import { maskPhone } from '../../app/domain/persons/phoneMasks';
import { raise } from '../events';

type Props = { lead: PackageLeadRow; isCalling: boolean; onCall: () => void };

/**
 * The buttons follow from two fields. A lead with an `orderId` offers only the customer's page,
 * whatever its tag. One without it can be made private or called, unless its tag is
 * `TRANSFER_PRIVATE`; then it has no buttons.
 */
export function PackageLead({ lead, isCalling, onCall }: Props) {
  const { customerNumber, tag, tagDesc, orderId } = lead;
  // A tag without colours of its own takes those of `NOT_CONTACT`. The label comes from `tagDesc`,
  // so such a tag still shows its own text.
  const { color, background } = packageClueTags[tag] ?? packageClueTags.NOT_CONTACT;
  // Changes only the word in front of the time: `补发时间` for a reissued lead, `推送时间` for the others.
  // The facts below use `||`, so an empty string shows as `--` just like a missing value.
  const isReissued = tag === 'REISSUE_CLUE';
  return (
    <View style={styles.lead}>
      <View style={styles.head}>
        <Text style={styles.number}>{maskPhone(customerNumber, 'leadPackage')}</Text>
        <Text style={[styles.tag, { color, backgroundColor: background }]}>{tagDesc}</Text>
      </View>
      <Text style={styles.line}>{`意向地区：${lead.areaName || '--'}`}</Text>
      <Text style={styles.line}>{`业务类型：${lead.businessTypeDesc || '--'}`}</Text>
      <Text
        style={styles.line}
      >{`${isReissued ? '补发' : '推送'}时间：${lead.allocateTimeDesc || '--'}`}</Text>
      <View style={styles.buttons}>
        {!!orderId && <Button label="查看客户" onPress={() => raise('TapClueOrderDetailButton', orderId)} />}
        {!orderId && tag !== 'TRANSFER_PRIVATE' && (
          <>
            <Button label="转私" onPress={() => raise('TapCluePrivateButton', lead)} />
            <Button label="联系客户" isMain isBusy={isCalling} onPress={onCall} />
          </>
        )}
      </View>
    </View>
  );
}

type ButtonProps = { label: string; isMain?: boolean; isBusy?: boolean; onPress: () => void };

/**
 * A busy button is disabled as well, so a second tap can't start the same call again. It keeps the
 * dimmed look of a pressed one until the parent clears `isBusy`.
 */
const Button = ({ label, isMain, isBusy, onPress }: ButtonProps) => (
  <Pressable
    role="button"
    aria-busy={isBusy}
    disabled={isBusy}
    onPress={onPress}
    style={({ pressed }) => [styles.button, isMain && styles.main, (pressed || isBusy) && styles.pressed]}
  >
    <Text style={[styles.buttonText, isMain && styles.mainText]}>{label}</Text>
  </Pressable>
);

/**
 * The tag hides its overflow because iOS otherwise paints a text's background past the rounded
 * corners.
 */
const styles = StyleSheet.create({
  lead: {
    gap: 4,
    padding: space.medium,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  number: { fontSize: 16, fontWeight: '600', lineHeight: 24, color: colors.text },
  tag: { paddingHorizontal: 5, overflow: 'hidden', borderRadius: 2, fontSize: 10, lineHeight: 16 },
  line: { fontSize: 13, lineHeight: 19, color: colors.muted },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.small, marginTop: 4 },
  button: {
    width: 80,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.active,
    borderRadius: 4,
  },
  main: { backgroundColor: colors.active },
  pressed: { opacity: 0.6 },
  buttonText: { fontSize: text.normal, color: colors.active },
  mainText: { color: colors.surface },
});
