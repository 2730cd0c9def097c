import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { EvidenceForm } from './EvidenceForm';
import { loadProof } from './loadProof';

/** Proves a house real by pictures, videos and recorded calls, and shows the office's answer. */
export function AdduceEvidence({ route: { params } }: ScreenProps<'AdduceEvidence'>) {
  const { roomKivDetail: house } = params;
  return (
    <LoadedForm title="证据举证验真" load={() => loadProof(house)}>
      {(record) => <EvidenceForm house={house} record={record} />}
    </LoadedForm>
  );
}
