/*
 * Draws one pool as a paged list and connects its rows with what can be done to a house. Loading
 * stays with the caller, who passes the pages in; claiming and turning invalid go through
 * useClaimActions, which also supplies the state of a row's button. Houses entrusted by owners get
 * a row with calling, entering and turning invalid, those of the public pools a row that opens the
 * details.
 */
import { StyleSheet, Text } from 'react-native';

import { EntrustRoomRow } from '../../business/houses/claims/EntrustRoomRow';
import { leases } from '../../business/houses/leases';
import { dial } from '../../core/native/other-apps/dial';
import { push } from '../../core/navigation/navigation';
import { colors } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import type {
  ClaimRoomRecord,
  ClaimStatus,
  EntrustRoomRecord,
  PublicRoomRecord,
} from '../../domain/houses/claimRecords';
import { PagedList } from '../../widgets/lists/PagedList';
import type { Pages } from '../../widgets/lists/usePages';
import type { ClaimPool } from './claimPools';
import { PublicClaimRoomRow } from './PublicClaimRoomRow';
import { useClaimActions } from './useClaimActions';

type Props = {
  pool: ClaimPool;
  claimRoomStatusEnum: ClaimStatus;
  houses: Pages<ClaimRoomRecord>;
  /** Runs when a house was claimed or turned invalid. */
  onChanged: () => void;
};

export function ClaimList({ pool, claimRoomStatusEnum, houses, onChanged }: Props) {
  const { claimRoomTypeEnum, tabLabel } = pool;
  // loadedAt tells the actions which loading of the list they are dealing with, and onChanged lets
  // the page count its notices again.
  const actions = useClaimActions(pool, houses.loadedAt, onChanged);

  return (
    <PagedList
      query={houses}
      rowKey="roomId"
      separator
      header={
        claimRoomStatusEnum === 'CLAIMED' && houses.recordCount > 0 && <WayToOwnHouses from={tabLabel} />
      }
      renderRow={(house) => {
        // Shared by both kinds of row. The state is looked up by roomId, so one house being
        // claimed doesn't alter the buttons of the others.
        const common = {
          claimRoomStatusEnum,
          ...actions.stateOf(house.roomId),
          onClaim: () => void actions.claim(house),
        };
        // The pool decides the shape of the record, which the compiler can't see; hence the casts.
        // In the second branch the type is narrowed to RENT or SALE, and these are the keys used
        // to find the detail page in leases.
        return claimRoomTypeEnum === 'ENTRUST' ? (
          <EntrustRoomRow
            {...common}
            item={house as EntrustRoomRecord}
            onCall={() => call(house as EntrustRoomRecord)}
            onExpand={() => expand(house as EntrustRoomRecord)}
            onTurnInvalid={() => void actions.turnInvalid(house)}
          />
        ) : (
          <PublicClaimRoomRow
            {...common}
            item={house as PublicRoomRecord}
            claimRoomTypeEnum={claimRoomTypeEnum}
            onPress={() => push(leases[claimRoomTypeEnum].detail, { roomId: house.roomId })}
          />
        );
      }}
    />
  );
}

/**
 * Doesn't wait for the dialling, so the usage is reported whether or not a call comes about.
 */
function call({ phone }: EntrustRoomRecord) {
  void dial(phone);
  sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'OPERATION_CUSTOMER', 'DIAL_CUSTOMER_PHONE', {
    入口: '委托房源列表',
  });
}

/** The entry form is filled in with what the owner has told, and reloads the list after saving. */
const expand = (house: EntrustRoomRecord) =>
  push('AddHouse', {
    pageType: 'add',
    leaseType: house.leaseTypeEnum,
    title: '新增房源',
    putRoom: true,
    roomItem: house,
    entrance: '认领业主委托',
  });

/**
 * Stands above claimed houses when there is at least one, because they are looked after on another
 * page. "from" is the label of the tab and goes into the usage data.
 */
function WayToOwnHouses({ from }: { from: string }) {
  function open() {
    sendBuryingPointAndSave('ROOM', 'CLAIM_ROOM', 'JUMP_MY_ROOM', { 原标签页: from });
    push('MyHouse', { pageType: 'myHouse' });
  }
  return (
    <Text style={styles.hint}>
      {'已拓房源，可在我的角色页面查看及维护, '}
      <Text role="link" style={styles.link} onPress={open}>
        现在就去
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  hint: {
    fontSize: 12,
    lineHeight: 30,
    textAlign: 'center',
    color: colors.muted,
    backgroundColor: '#F2F3F5',
  },
  link: { color: colors.active },
});
