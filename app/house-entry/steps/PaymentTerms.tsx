/*
 * Shows two boxes side by side, each of which opens a picker for one part of the payment terms.
 * They hold no state: the ids and names come in as props, and a pick goes out through `change`. A
 * box therefore shows a new name only after the form has passed it down again.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { openPicker } from '../../core/navigation/openPicker';
import { colors, radius, space, text } from '../../core/theme/theme';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import type { ChoicePath } from '../../domain/replies/replies';
import type { Change } from '../../widgets/forms/FormRow';

/**
 * Null and undefined are treated alike: a box without a name shows its placeholder.
 */
type Name = string | null | undefined;
/**
 * `change` gets the id and the name in a single call, so the form never holds the id of one choice
 * with the name of another between two updates.
 */
type Props = { way: Name; wayName: Name; money: Name; moneyName: Name; change: Change<HouseForm> };

/** The deposit, and how many months' rent is paid at a time. */
export const PaymentTerms = ({ way, wayName, money, moneyName, change }: Props) => (
  <View style={styles.boxes}>
    <Box
      title="选择付押方式"
      url={APIS.queryRoomPaymentWayEnum}
      selected={way}
      name={wayName}
      placeholder="请选择押"
      onPick={(id, name) => change({ roomPaymentWayEnum: id, roomPaymentWayEnumDesc: name })}
    />
    <Box
      title="选择付租方式"
      url={APIS.queryRoomPaymentMoneyEnum}
      selected={money}
      name={moneyName}
      placeholder="请选择付"
      onPick={(id, name) => change({ roomPaymentMoneyEnum: id, roomPaymentMoneyEnumDesc: name })}
    />
  </View>
);

type BoxProps = {
  title: string;
  url: ChoicePath;
  selected: Name;
  name: Name;
  placeholder: string;
  /**
   * The id is turned into a string before it gets here, so an id of 2 arrives as '2'.
   */
  onPick: (id: string, name: string) => void;
};

/**
 * The visible text doesn't say which of the two boxes it is in. The title is therefore the label
 * for screen readers, with the name or the placeholder as its value.
 */
const Box = ({ title, url, selected, name, placeholder, onPick }: BoxProps) => (
  <Pressable
    role="button"
    accessibilityLabel={title}
    accessibilityValue={{ text: name || placeholder }}
    onPress={() =>
      openPicker('SelectPicker', { title, url, selected }, (item) => onPick(String(item.id), item.name))
    }
    style={styles.box}
  >
    <Text numberOfLines={1} style={[styles.name, !name && styles.missing]}>
      {name || placeholder}
    </Text>
  </Pressable>
);

/**
 * The boxes share the width evenly up to 108 each, and space left over stays in front of them. The
 * height is fixed, which is why a name is cut to one line. `missing` follows `name` in the style
 * array, so its colour wins.
 */
const styles = StyleSheet.create({
  boxes: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: space.small },
  box: {
    flex: 1,
    maxWidth: 108,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: colors.field,
  },
  name: { fontSize: text.normal, color: colors.text },
  missing: { color: colors.prompt },
});
