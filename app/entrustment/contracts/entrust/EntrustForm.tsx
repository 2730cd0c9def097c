import { useQuery } from '@tanstack/react-query';

import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import type { DraftKey } from '../../../core/storage/storageKeys';
import { loadDraft } from '../../../widgets/forms/drafts/useDraft';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { type EntrustFields, loadEntrust, newEntrust } from './entrustFields';
import { EntrustFormPage } from './EntrustFormPage';

/** Records or corrects an owner's entrustment to sell his house. */
export function EntrustForm({ route: { key, params } }: ScreenProps<'EntrustForm'>) {
  const { roomKivDetail: house, pageType, isSole = false } = params;
  const isNew = pageType === 'ADD';
  const draft: DraftKey | undefined = isNew ? `entrustsaveData${house.roomNo}` : undefined;

  const opening = useQuery({
    queryKey: ['entrustment', key],
    async queryFn({ signal }) {
      if (!isNew) return loadEntrust(house, signal);
      const kept = await loadDraft<EntrustFields>(draft);
      return { ...newEntrust(house, isSole), ...kept, exclusiveEntrust: isSole };
    },
  });
  return (
    <LoadedForm title="委托信息" query={opening}>
      {(start) => <EntrustFormPage {...{ house, isNew, isSole, start, draft }} />}
    </LoadedForm>
  );
}
