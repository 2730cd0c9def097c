/*
 * Shows an entrusted house with the actions or marks that fit its state. `entrustRoomFacts` turns
 * the record and the status of the claim into texts and `isInHand`, and the row chooses by these.
 * An unclaimed house gets the button to claim it, a house in hand gets the three actions, and
 * others get marks that say why nothing can be done. The row changes nothing itself but leaves
 * that to the callbacks.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors } from '../../../core/theme/theme';
import type { ClaimStatus, EntrustRoomRecord } from '../../../domain/houses/claimRecords';
import { areaText } from '../rows/houseFacts';
import { HouseRow, PriceLine } from '../rows/HouseRow';
import { type ButtonState, ClaimButton } from './ClaimButton';
import { entrustRoomFacts } from './claimFacts';
import { CommissionBadge } from './CommissionBadge';

type Props = ButtonState & {
  /**
   * `expand`, `timeout` and `commonStatusEnum` decide both whether the house is in hand and which
   * marks it gets.
   */
  item: EntrustRoomRecord;
  /** Without it the row has no buttons. */
  claimRoomStatusEnum?: ClaimStatus;
  /**
   * Used only while the status is `UNCLAIMED`.
   */
  onClaim?: () => void;
  /** For houses that the broker has claimed. */
  onCall?: () => void;
  onExpand?: () => void;
  /**
   * Its button shows `loading` and `disabled`, as the one for claiming does.
   */
  onTurnInvalid?: () => void;
};

/** A house that its owner entrusted to the platform, and what became of it. */
export function EntrustRoomRow({ item, claimRoomStatusEnum, loading, disabled, ...on }: Props) {
  // `isInHand` needs the status `CLAIMED`, so the button to claim and the actions for a claimed
  // house never appear together.
  const facts = entrustRoomFacts(item, claimRoomStatusEnum);
  // Goes to the buttons for claiming and for "转无效". Those for calling and "拓房" don't depend on it.
  const button = { loading, disabled };
  // `!!` keeps an empty commission from becoming a child of the row. The marks don't exclude each
  // other: a house that was expanded and then timed out shows both "已拓房" and "已超时".
  return (
    <HouseRow
      badge={!!facts.commission && <CommissionBadge>{facts.commission}</CommissionBadge>}
      title={item.gardenName}
      area={areaText(item.coveredArea)}
      lines={[facts.place]}
      lineRows={2}
      price={<PriceLine amount={facts.amount} unit={' ' + facts.unit} note={facts.time} />}
      action={claimRoomStatusEnum === 'UNCLAIMED' && <ClaimButton {...button} onPress={on.onClaim} />}
    >
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.contact}>
          {facts.contact}
        </Text>
        {facts.isInHand ? (
          <>
            <Pressable role="button" accessibilityLabel="拨打电话" hitSlop={8} onPress={on.onCall}>
              <IconFont name="dianhua1" size={26} color={colors.accent} />
            </Pressable>
            <ClaimButton onPress={on.onExpand}>拓房</ClaimButton>
            <ClaimButton {...button} onPress={on.onTurnInvalid}>
              转无效
            </ClaimButton>
          </>
        ) : (
          <>
            {item.expand && <Text style={styles.expanded}>已拓房</Text>}
            {item.commonStatusEnum === 'DISABLED' && <Text style={styles.over}>已转无效</Text>}
            {item.timeout && <Text style={styles.over}>已超时</Text>}
          </>
        )}
      </View>
    </HouseRow>
  );
}

/**
 * `minHeight` is the height of a `ClaimButton`, so a row is no lower when it has marks or nothing
 * in place of the buttons.
 */
const styles = StyleSheet.create({
  line: { minHeight: 29, flexDirection: 'row', alignItems: 'center', gap: 10 },
  contact: { flex: 1, fontSize: 16, color: colors.text },
  expanded: { fontSize: 14, color: colors.active },
  over: { fontSize: 14, color: colors.muted },
});
