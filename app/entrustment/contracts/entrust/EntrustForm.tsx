import { useQuery } from '@tanstack/react-query';

import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { loadEntrust, newEntrust } from './entrustFields';
import { EntrustFormPage } from './EntrustFormPage';

/** Records or corrects an owner's entrustment to sell his house. */
export function EntrustForm({ route: { key, params } }: ScreenProps<'EntrustForm'>) {
  const { roomKivDetail: house, pageType, isSole = false } = params;
  const isNew = pageType === 'ADD';

  const opening = useQuery({
    queryKey: ['entrustment', key],
    queryFn: async ({ signal }) => (isNew ? newEntrust(house, isSole) : loadEntrust(house, signal)),
  });
  return (
    <LoadedForm title="委托信息" query={opening}>
      {(start) => <EntrustFormPage {...{ house, isNew, isSole, start }} />}
    </LoadedForm>
  );
}
