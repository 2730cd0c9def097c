/*
 * Turns a record of a public pool into the shared house row. publicRoomFacts prepares the texts
 * that depend on pool and status; the claim button appears just while the house is unclaimed.
 */
import { type ButtonState, ClaimButton } from '../../business/houses/claims/ClaimButton';
import { publicRoomFacts } from '../../business/houses/claims/claimFacts';
import { areaText } from '../../business/houses/rows/houseFacts';
import { HouseRow, PriceLine } from '../../business/houses/rows/HouseRow';
import { HouseTagChips } from '../../business/houses/rows/HouseTagChips';
import type { ClaimStatus, PublicRoomRecord } from '../../domain/houses/claimRecords';
import type { HouseLease } from '../../domain/houses/houses';

/**
 * The state of the button is mixed in flat with the row's own props, so the caller can spread it.
 */
type Props = ButtonState & {
  item: PublicRoomRecord;
  claimRoomTypeEnum: HouseLease;
  claimRoomStatusEnum: ClaimStatus;
  onClaim: () => void;
  onPress: () => void;
};

/** A house of the pools "公盘租" and "公盘售". */
export function PublicClaimRoomRow({ item, claimRoomTypeEnum, claimRoomStatusEnum, ...props }: Props) {
  // Once the two handlers are taken out, the rest is exactly the button's state and can be passed
  // on whole. A new prop for the row must be taken out here too, or it ends up on the button.
  const { onClaim, onPress, ...button } = props;
  const { place, amount, unit, time } = publicRoomFacts(item, claimRoomTypeEnum, claimRoomStatusEnum);
  return (
    <HouseRow
      badge={!!item.actualUseEnumDesc && <HouseTagChips tags={[item.actualUseEnumDesc]} />}
      title={item.gardenName}
      area={areaText(item.coveredArea)}
      lines={[place]}
      price={<PriceLine amount={amount} unit={' ' + unit} note={time} />}
      action={claimRoomStatusEnum === 'UNCLAIMED' && <ClaimButton {...button} onPress={onClaim} />}
      onPress={onPress}
    />
  );
}
