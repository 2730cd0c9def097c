/*
 * Shows a public house as a row with the claim button laid over it. The row reserves an empty
 * space where its action would be, and the button is placed on top as a sibling, so that a tap on
 * it claims the house while a tap elsewhere opens it. Both parts depend on the same status and
 * come and go together.
 */
import { StyleSheet, View } from 'react-native';

import { space } from '../../../core/theme/theme';
import { HouseRow, PriceLine } from '../../../business/houses/rows/HouseRow';
import { HouseTagChips } from '../../../business/houses/rows/HouseTagChips';
import type { ClaimPool, ClaimStatus } from '../claimPools';
import type { PublicRoomRecord } from '../../../domain/claimRecords';
import { type ButtonState, ClaimButton } from './ClaimButton';
import { publicRoomFacts } from './claimFacts';

type Props = ButtonState & {
  item: PublicRoomRecord;
  claimRoomTypeEnum: ClaimPool['claimRoomTypeEnum'];
  claimRoomStatusEnum: ClaimStatus;
  onClaim: () => void;
  onPress: () => void;
};

/** A house of the public pools. */
export function PublicClaimRoomRow({ item, claimRoomTypeEnum, claimRoomStatusEnum, ...props }: Props) {
  // What remains after taking out the handlers is the state of the claim button.
  const { onClaim, onPress, ...button } = props;
  const { place, amount, unit, time } = publicRoomFacts(item, claimRoomTypeEnum, claimRoomStatusEnum);
  const isFree = claimRoomStatusEnum === 'UNCLAIMED';
  return (
    <View>
      <HouseRow
        badge={!!item.actualUseEnumDesc && <HouseTagChips tags={[item.actualUseEnumDesc]} />}
        title={item.gardenName}
        area={`${item.coveredArea}平米`}
        lines={[place]}
        price={<PriceLine amount={amount} unit={' ' + unit} note={time} />}
        action={isFree && <View style={styles.space} />}
        onPress={onPress}
      />
      {/* Beside the row and not inside: one button can't hold another. */}
      {isFree && (
        <View style={styles.button}>
          <ClaimButton {...button} onPress={onClaim} />
        </View>
      )}
    </View>
  );
}

/**
 * The space of 58 by 29 keeps the row's texts from running under the button, which is taken out of
 * the layout by its absolute position. If the button changes its size, the space has to follow.
 */
const styles = StyleSheet.create({
  space: { width: 58, height: 29 },
  button: { position: 'absolute', right: space.medium, bottom: 10 },
});
