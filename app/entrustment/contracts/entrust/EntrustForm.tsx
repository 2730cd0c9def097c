/*
 * Chooses the starting fields by page type: 'ADD' makes them on the spot from the house, any other
 * type loads the stored entrustment, and the form page is drawn once they are there.
 */
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { loadEntrust, newEntrust } from './entrustFields';
import { EntrustFormPage } from './EntrustFormPage';

/** Records or corrects an owner's entrustment to sell his house. */
export function EntrustForm({ route: { params } }: ScreenProps<'EntrustForm'>) {
  const { roomKivDetail: house, pageType, isSole = false } = params;
  const isNew = pageType === 'ADD';

  return (
    <LoadedForm
      title="委托信息"
      load={(signal) => (isNew ? newEntrust(house, isSole) : loadEntrust(house, signal))}
    >
      {(start) => <EntrustFormPage {...{ house, isNew, isSole, start }} />}
    </LoadedForm>
  );
}
