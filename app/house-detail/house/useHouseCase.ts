import { APIS } from '../../core/http/apis';
import { useRights } from '../../core/session/permissions';
import { usePerson } from '../../core/session/person';
import type { HouseCase } from '../../domain/contracts/saleContractRules';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { hasCommittees } from '../../domain/houses/roomStates';
import { useRecord } from '../../widgets/details/useRecord';

/** A house with the broker's rights, and with the owner's contracts if it is for sale. */
export function useHouseCase(house: RoomRecord) {
  const { data: person } = usePerson();
  const { holds } = useRights();
  const isForSale = house.leaseTypeEnum === 'SALE';
  // An entrustment that the broker hasn't confirmed yet counts as none.
  const isUnconfirmed = house.confirmEntrust === 'NON_CONFIRM';
  const entrust = useRecord(APIS.getRoomEntrust, isForSale && !isUnconfirmed && { id: house.roomNo });
  const committee = useRecord(
    APIS.getSaleCommitteeDetailByRoomId,
    isForSale && hasCommittees(house) && { id: house.roomId },
  );
  const houseCase: HouseCase = {
    house,
    entrust: isUnconfirmed ? null : entrust.record,
    committee: committee.record,
    personId: person?.id,
    holds,
  };
  return { houseCase, entrust, committee };
}
