import { awaitsWord, committeeFields, entrustFields } from '../../../business/houses/detail/sectionQuestions';
import { APIS } from '../../../core/http/apis';
import { useRights } from '../../../core/session/permissions';
import { usePerson } from '../../../core/session/person';
import type { SaleCase } from '../../../domain/contracts/saleContractRules';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { useRecord } from '../../../widgets/details/useRecord';

/** What the owner of a house for sale has signed, and who looks at it. Houses for rent have nothing of the kind. */
export function useSaleCase(house: RoomRecord) {
  const { data: person } = usePerson();
  const { holds } = useRights();
  const entrust = useRecord(APIS.getRoomEntrust, entrustFields(house));
  const committee = useRecord(APIS.getSaleCommitteeDetailByRoomId, committeeFields(house));
  const saleCase: SaleCase = {
    house,
    entrust: awaitsWord(house) ? null : entrust.record,
    committee: committee.record,
    personId: person?.id,
    holds,
  };
  return { saleCase, entrust, committee };
}
