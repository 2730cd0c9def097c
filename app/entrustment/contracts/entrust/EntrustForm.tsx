import { useQuery } from '@tanstack/react-query';

import { APIS } from '../../../core/http/apis';
import { needed } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import type { DraftKey } from '../../../core/storage/storageKeys';
import { loadDraft } from '../../../widgets/forms/drafts/useDraft';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { type EntrustFields, newEntrust, storedEntrust } from './entrustFields';
import { EntrustFormPage } from './EntrustFormPage';

/** Records that an owner entrusts the sale of his house to the broker, or corrects what was recorded. */
export function EntrustForm({ route: { key, params } }: ScreenProps<'EntrustForm'>) {
  const { roomKivDetail: house, pageType, isSole = false } = params;
  const isNew = pageType === 'ADD';
  const draft: DraftKey | undefined = isNew ? `entrustsaveData${house.roomNo}` : undefined;

  const opening = useQuery({
    queryKey: ['entrustment', key],
    async queryFn() {
      if (!isNew) return storedEntrust(needed(await get(APIS.getRoomEntrust, { id: house.roomNo })));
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
