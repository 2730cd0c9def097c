import { useQuery } from '@tanstack/react-query';

import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { EvidenceForm } from './EvidenceForm';
import { loadProof } from './loadProof';

/** Proves a house real by pictures, videos and recorded calls, and shows the office's answer. */
export function AdduceEvidence({ route: { key, params } }: ScreenProps<'AdduceEvidence'>) {
  const { roomKivDetail: house } = params;
  const known = useQuery({
    queryKey: ['evidence', key],
    queryFn: () => loadProof(house),
  });
  return (
    <LoadedForm title="证据举证验真" query={known}>
      {(record) => <EvidenceForm house={house} record={record} />}
    </LoadedForm>
  );
}
