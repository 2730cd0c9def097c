/*
 * Shows a house that can be claimed and sends the claim for it. The lease selects the path, claim
 * type, right and price unit from one table, so rent and sale share all the remaining code. A
 * press asks first, then hands the request to the shared claim hook, whose state for this house
 * drives the button; the list itself is reloaded by the function that the parent passes in.
 */
import { StyleSheet, Text } from 'react-native';

import { askToClaim } from '../../business/houses/claims/askToClaim';
import { ClaimButton } from '../../business/houses/claims/ClaimButton';
import { claimName } from '../../business/houses/claims/claimFacts';
import { useClaimRequests } from '../../business/houses/claims/useClaimRequests';
import { CornerTag } from '../../business/houses/rows/CornerTag';
import { areaText } from '../../business/houses/rows/houseFacts';
import { HouseRow } from '../../business/houses/rows/HouseRow';
import { HouseThumbnail } from '../../business/houses/rows/HouseThumbnail';
import { tintOfUse } from '../../business/houses/rows/tintOfUse';
import { useRights } from '../../core/session/permissions';
import { colors } from '../../core/theme/theme';
import { type ActualUse, actualUses, type HouseLease } from '../../domain/houses/houses';
import { houseName } from '../../domain/houses/names';
import type { ListedHouse } from '../../domain/houses/olderLists';
import { houseLines } from './houseLines';

/**
 * The constant types keep each path and right as an exact string and not just any string, which
 * lets them be checked where they are used. A new lease needs a full entry here.
 */
const leases = {
  RENT: { path: '/security/room/room/claimRoom', claimType: 1, right: 'KIV_ROOM_CLAIM', unit: '元/m²/月' },
  SALE: {
    path: '/security/room/saleRoom/claimRoom',
    claimType: 2,
    right: 'KIV_SLAE_ROOM_CLAIM',
    unit: '元/平米',
  },
} as const;

type Props = {
  item: ListedHouse;
  lease: HouseLease;
  /** When the list was loaded. A refused claim can be tried again after the next load. */
  loadedAt: number;
  /** Reloads the list. */
  onClaimed: () => Promise<void>;
};

/** A house whose broker has left the company, with a button for those who may claim it. */
export function ClaimRoomRow({ item, lease, loadedAt, onClaimed }: Props) {
  const { path, claimType, right, unit } = leases[lease];
  // Without the right for this lease the row has no button, but the house is still shown.
  const rights = useRights();
  // The two leases differ in when a claim may be sent again, and loadedAt tells the hook which
  // load of the list the row belongs to.
  const { send, stateOf } = useClaimRequests({ loadedAt, mayRetry: lease === 'RENT' ? 'always' : true });

  async function claim() {
    // Nothing is sent unless the question is answered with yes.
    if (!(await askToClaim(claimName(item)))) return;
    await send({
      path,
      body: { id: item.roomId, claimType },
      about: claimName(item),
      done: '认领成功',
      failed: '认领失败',
      reload: onClaimed,
    });
  }

  return (
    <HouseRow
      thumbnail={<HouseThumbnail uri={item.imgUrl} tag={<UseTag use={item.actualUseEnum} />} />}
      title={houseName(item)}
      area={areaText(item.coveredArea)}
      lines={houseLines(item, { lease })}
      price={<Text style={styles.price}>{`${item.unitPrice ?? '--'}${unit}`}</Text>}
      action={rights.holds(right) && <ClaimButton {...stateOf(item.roomId)} onPress={() => void claim()} />}
    />
  );
}

/**
 * A use that is not a key of actualUses gives false, which React draws as nothing, so an unknown
 * or missing use leaves the picture without a tag.
 */
const UseTag = ({ use }: { use: ActualUse }) =>
  use in actualUses && <CornerTag color={tintOfUse(use)}>{actualUses[use]}</CornerTag>;

const styles = StyleSheet.create({ price: { fontSize: 11, lineHeight: 22, color: colors.secondary } });
