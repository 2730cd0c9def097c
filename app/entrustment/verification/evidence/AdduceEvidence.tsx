import { useQuery } from '@tanstack/react-query';

import { APIS } from '../../../core/http/apis';
import { needed } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { isClosed } from '../../../domain/houses/roomStates';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { EvidenceForm } from './EvidenceForm';

/** Shown if the proof is no longer needed: a notice may lead here long afterwards. */
const endingOf = (house: RoomRecord) =>
  isClosed(house) ? '该房源已转无效，无需再验真' : '该房源已通过验真，无需再提交证据';

/** Proves a house real by pictures, videos and recorded calls, and shows the office's answer. */
export function AdduceEvidence({ route: { key, params } }: ScreenProps<'AdduceEvidence'>) {
  const { roomKivDetail: house } = params;
  const known = useQuery({
    queryKey: ['evidence', key],
    async queryFn() {
      const record = await get(APIS.getVerifyDetailByRoomId, { id: house.roomId });
      // A house that waits for its first proof has no record yet.
      return house.verifyStatusEnum === 'TO_VERIFY' ? record : needed(record, endingOf(house));
    },
  });
  return (
    <LoadedForm title="证据举证验真" query={known}>
      {(record) => <EvidenceForm house={house} record={record} />}
    </LoadedForm>
  );
}
