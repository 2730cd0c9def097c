/*
 * Lets a broker claim a house of a pool or turn it invalid. Both actions ask for confirmation and
 * then hand `send` one request, with the toasts' wording and the shared `reload`. `stateOf` comes
 * from the same `useClaimRequests` call and is passed on unchanged.
 */
import { askToClaim, askToTurnInvalid } from '../../business/houses/claims/askToClaim';
import { claimName } from '../../business/houses/claims/claimFacts';
import { useClaimRequests } from '../../business/houses/claims/useClaimRequests';
import { recordChanged } from '../../business/recordChanged';
import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { useRights } from '../../core/session/permissions';
import { globalToast } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { ClaimRoomRecord } from '../../domain/houses/claimRecords';
import { reloadInPlace } from '../../widgets/lists/usePages';
import { CLAIM_LIST, type ClaimPool } from './claimPools';

const tellMissing = () => globalToast.show('房源ID不存在');

/** `onChanged` runs when a house was claimed or turned invalid, by this broker or another. */
export function useClaimActions(pool: ClaimPool, loadedAt: number, onChanged: () => void) {
  const { claimRoomTypeEnum, right } = pool;
  const rights = useRights();
  const { send, stateOf } = useClaimRequests({ loadedAt });

  // Tells the caller first, then the red points and the other views of houses, and only then loads
  // the claim list again. The promise it returns is that of the list.
  function reload() {
    onChanged();
    emit('refreshHomeRedPoint');
    // A pool other than SALE reports a change of RENT houses, so ENTRUST counts as RENT here.
    recordChanged.house(claimRoomTypeEnum === 'SALE' ? 'SALE' : 'RENT');
    return reloadInPlace(CLAIM_LIST, { claimRoomTypeEnum });
  }

  async function claim(house: ClaimRoomRecord) {
    const id = house.roomId;
    // Without the right of this pool the broker gets a toast, and neither the question nor the
    // request follows.
    if (!rights.holds(right)) return globalToast.show('您还没有认领的权限');
    if (!(await askToClaim(claimName(house)))) return;
    sendBuryingPointAndSave('ROOM', 'CLAIM_ROOM', 'CONFIRM_CLAIM_ROOM');
    if (!id) return tellMissing();
    await send({
      path: APIS.claimRoom,
      body: { id, claimRoomTypeEnum },
      about: claimName(house),
      done: '认领成功',
      failed: '认领失败',
      reload,
    });
  }

  async function turnInvalid(house: ClaimRoomRecord) {
    const id = house.roomId;
    // A record without an id ends here, before the broker is asked anything.
    if (!id) return tellMissing();
    if (!(await askToTurnInvalid(claimName(house)))) return;
    await send({
      path: APIS.claimRoomDisable,
      body: { id },
      about: claimName(house),
      done: '已成功转无效',
      failed: '转无效失败',
      reload,
    });
  }

  return { claim, turnInvalid, stateOf };
}
