/*
 * Shows one offered house with its place, price and commission, and lets a broker with the right
 * claim it. Pressing the button asks for confirmation, then sends the claim through the shared
 * claim hook, whose state for this house id flows back into the button. The hook also receives the
 * messages and the reload to use.
 */
import { askToClaim } from '../../business/houses/claims/askToClaim';
import { ClaimButton } from '../../business/houses/claims/ClaimButton';
import { claimName } from '../../business/houses/claims/claimFacts';
import { CommissionBadge } from '../../business/houses/claims/CommissionBadge';
import { useClaimRequests } from '../../business/houses/claims/useClaimRequests';
import { areaText } from '../../business/houses/rows/houseFacts';
import { HouseRow, PriceLine } from '../../business/houses/rows/HouseRow';
import { useRights } from '../../core/session/permissions';
import { joined } from '../../core/tool/texts';
import type { PutRoomRecord } from '../../domain/houses/olderLists';
import { afterClaim } from '../afterClaim';

/** A house that can be claimed. */
export function PutRoomClaimRow({ item }: { item: PutRoomRecord }) {
  const rights = useRights();
  // The state is looked up by house id, so the id given to stateOf below must be the one sent in
  // the body.
  const { send, stateOf } = useClaimRequests({ mayRetry: 'always' });

  async function claim() {
    // A declined question ends here, before any request is sent.
    if (!(await askToClaim(claimName(item)))) return;
    await send({
      path: '/security/room/room/claimPutRoom',
      body: { id: item.id, claimType: 3 },
      about: claimName(item),
      done: '认领成功',
      failed: '认领失败',
      // Wrapped in a function so that afterClaim runs when the hook calls reload, not while the
      // request is being put together.
      reload: () => afterClaim('/security/room/room/pagePutRoom'),
    });
  }

  // A null or missing price is shown as --, whereas a price of 0 stays 0. Without a createTimeDesc
  // the note is left out.
  const { geographyName, businessAreaName, buildingName, floor, roomNumber, price, createTimeDesc } = item;
  return (
    <HouseRow
      badge={!!item.commission && <CommissionBadge>{`佣金${item.commission}`}</CommissionBadge>}
      title={item.gardenName}
      area={areaText(item.coveredArea)}
      lines={[
        joined(
          [joined([geographyName, businessAreaName], '-'), joined([buildingName, floor, roomNumber], '/')],
          '\u2003',
        ),
      ]}
      lineRows={2}
      price={
        <PriceLine
          amount={String(price ?? '--')}
          unit=" 元/㎡/月"
          note={createTimeDesc && `(投放时间：${createTimeDesc})`}
        />
      }
      action={
        rights.holds('KIV_PUT_ROOM_CLAIM') && (
          <ClaimButton {...stateOf(item.id)} onPress={() => void claim()} />
        )
      }
    />
  );
}
