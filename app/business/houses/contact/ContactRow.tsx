/*
 * Draws one contact and hands presses on its number buttons to `onLook`, which does the looking up
 * and the calling. The relation of the contact decides between a photo with one button and an
 * initial with up to two. For an outdated source the row also loads the latest remark, and it
 * passes the reload of that remark along with each look, so that the remark can follow what the
 * look has changed.
 */
import { StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../../core/http/apis';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, radius, space } from '../../../core/theme/theme';
import type { RoomContact } from '../../../domain/houses/roomRecord';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { useRecord } from '../../../widgets/details/useRecord';
import { Avatar } from '../../../widgets/media/Avatar';
import type { ContactSource } from './contactSource';
import type { Look, NumberKind } from './useNumberLooks';

/**
 * `hasRealNumbers` matters only for contacts other than a 拓房人, whose single button doesn't depend
 * on it.
 */
type Props = { source: ContactSource; contact: RoomContact; hasRealNumbers: boolean; onLook: Look };

/** A contact with buttons for his numbers. The number of a colleague needn't be looked up. */
export function ContactRow({ source, contact, hasRealNumbers, onLook }: Props) {
  const { name, roomContactRelationEnumDesc: relation, real, contactId } = contact;
  // Compares the displayed text of the relation, not a code. If the wording changed, a colleague
  // would get the initial and the owner's buttons. Contacts of an outlet carry their
  // `relationDesc` in the same field, so the test covers them too.
  const isExpander = relation === '拓房人';
  // An old record may lack the latest remark about the contact.
  const remark = useRecord(
    APIS.getContactCountDesc,
    source.isOutOfDate && { id: contactId, roomRentSaleTypeEnum: source.asked.roomRentSaleTypeEnum },
    'post',
  );
  // Only undefined falls back to the remark in the contact. A loaded null or empty string wins,
  // and then no note is drawn, so a remark that has since been removed doesn't reappear from the
  // old record.
  const note = remark.record === undefined ? contact.contactRemark : remark.record;

  // Without a `kind`, as for a 拓房人, the request names no type of number and the look is tracked as
  // `QUERY_REAL_NUMBER`. The retry runs once the office has answered the look. It is skipped when
  // the contact's phone consists of digits only, because then nothing is requested.
  const look = (kind?: NumberKind) => void onLook(contact, kind, remark.retry);

  // The initial is the first element of the name, and a missing name leaves the circle empty
  // instead of failing.
  return (
    <View style={styles.row}>
      {isExpander ? (
        <Avatar url={contact.operatorPhotoUrl} size={45} />
      ) : (
        <Text style={styles.letter}>{name?.[0]}</Text>
      )}
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text style={styles.name}>{name}</Text>
          {!!relation && <Text style={[styles.tag, isExpander && styles.expander]}>{relation}</Text>}
          {real === 'Y' && <Text style={[styles.tag, styles.real]}>真</Text>}
          {!!note && <Text style={styles.note}>{`(${note})`}</Text>}
        </View>
        <View style={styles.line}>
          {isExpander ? (
            <LookButton label="查看号码" onPress={() => look()} />
          ) : (
            <LookButton label="业主小号" onPress={() => look('VIRTUAL_NUMBER')} />
          )}
          {!isExpander && hasRealNumbers && (
            <LookButton label="真实号码" onPress={() => look('REAL_NUMBER')} />
          )}
        </View>
      </View>
    </View>
  );
}

const LookButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <ThemedButton type="view" onPress={onPress} style={styles.button}>
    <IconFont name="lianxifangyuan" size={14} color={colors.active} />
    <Text style={styles.buttonText}>{label}</Text>
  </ThemedButton>
);

/**
 * The letter is 45 wide and high like the avatar, so the facts of all rows start at the same
 * place. Its line height of 45 centres the character vertically, and the hidden overflow is needed
 * for iOS to clip the background of a text to the rounded corners.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: space.medium,
    paddingVertical: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  letter: {
    width: 45,
    height: 45,
    overflow: 'hidden',
    borderRadius: 23,
    textAlign: 'center',
    fontSize: 18,
    lineHeight: 45,
    fontWeight: 'bold',
    color: colors.surface,
    backgroundColor: '#8399cb',
  },
  facts: { flex: 1, gap: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.text },
  tag: {
    paddingHorizontal: 4,
    overflow: 'hidden',
    borderRadius: 2,
    fontSize: 11,
    lineHeight: 16,
    color: colors.active,
    backgroundColor: '#E8F2FE',
  },
  expander: { color: '#F4712F', backgroundColor: '#FDF5F2' },
  real: { color: '#26C636', backgroundColor: '#F0FAF1' },
  note: { flexShrink: 1, fontSize: 12, color: '#878C98' },
  button: {
    width: 100,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.tiny,
    marginRight: 9,
    borderRadius: radius.small,
    backgroundColor: '#F0F4FD',
  },
  buttonText: { fontSize: 13, color: colors.active },
});
