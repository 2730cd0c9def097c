import { APIS } from '../../../core/http/apis';
import { useRights } from '../../../core/session/permissions';
import { usePerson } from '../../../core/session/person';
import type { SaleCase } from '../../../domain/contracts/saleContractRules';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { hasCommittees } from '../../../domain/houses/roomStates';
import { useRecord } from '../../../widgets/details/useRecord';

/** The owner's contracts for a house for sale, with the broker's rights. Houses for rent have none. */
export function useSaleCase(house: RoomRecord) {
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
  const saleCase: SaleCase = {
    house,
    entrust: isUnconfirmed ? null : entrust.record,
    committee: committee.record,
    personId: person?.id,
    holds,
  };
  return { saleCase, entrust, committee };
}
