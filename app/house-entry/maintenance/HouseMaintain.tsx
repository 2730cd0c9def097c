/*
 * Loads a stored house by its id, turns it into a form and posts the edited form together with the
 * stored one. The loaded record feeds the form; the summary on top shows the same record overlaid
 * with the route's `detail`. Both sections read and change one form, and the same row lists drive
 * the fields on the page and go to the save.
 */
import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { saveFormOf } from '../../domain/house-entry/saveForm';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { LoadedForm } from '../../widgets/forms/page/LoadedForm';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { addressText } from '../addressText';
import { HouseSummary } from '../HouseSummary';
import { refusals } from '../form/refusals';
import { loadMaintained, maintainedHouse, maintenanceShape, withoutStars } from './maintainedHouse';
import { maintenanceChecks } from './maintenanceChecks';
import { houseRows, rentRows } from './maintenanceRows';

/** Edits the facts and the terms of a house for rent on one page. */
export function HouseMaintain({ route: { params } }: ScreenProps<'HouseMaintain'>) {
  // `detail` wins over the loaded record, but in the summary only. The form starts from the record
  // alone.
  const { roomId, title = '维护房源', detail } = params;
  return (
    <LoadedForm title={title} load={(signal) => loadMaintained(roomId, signal)}>
      {(record) => <Fields title={title} record={record} shown={{ ...record, ...detail }} />}
    </LoadedForm>
  );
}

type Props = { title: string; record: RoomRecord; shown: Partial<RoomRecord> };

/**
 * A component of its own, because its hooks need the loaded record, which exists only inside the
 * render function of `LoadedForm`.
 */
function Fields({ title, record, shown }: Props) {
  const house = useRecordForm({
    ...maintenanceShape,
    record: record.roomId,
    start: () => maintainedHouse(record),
    // Goes through the same two functions as the first load, so a fresh house has the same fields
    // as the started one, and one that lacks parts is refused here too.
    load: async (signal) => maintainedHouse(await loadMaintained(record.roomId, signal)),
  });
  const { form, change } = house;
  const { submit, ...page } = useSave(house, {
    // With a stored code of `MASK`, typing `MASK` followed by 1234 sends 1234. An untouched `MASK`
    // leaves nothing behind the stars, so the form stays as it is.
    complete: (typed) => withoutStars(typed, house.stored),
    checks: maintenanceChecks,
    rows: [...houseRows, ...rentRows],
    // Both forms pass through `saveFormOf`, so the old and the new house are sent in the same
    // layout.
    send: (newForm, { stored, signal }) =>
      post(APIS.editRoomForMaintain, { newForm: saveFormOf(newForm), oldForm: saveFormOf(stored) }, signal),
    ...refusals,
    about: addressText,
    doneText: '维护提交成功!',
    tellOthers: () => recordChanged.house('RENT', form.actualUseEnum),
    closes: true,
  });

  const { rentalCompanyName, trusteeshipCompanyName } = form;
  // A company without a name shows as "--". The em space keeps the two apart on one line.
  const companies = `包租公司：${rentalCompanyName || '--'}\u2003托管公司：${trusteeshipCompanyName || '--'}`;
  return (
    <FormPage title={title} {...page} buttons={[{ text: '保存', onPress: submit }]}>
      <HouseSummary house={shown} note={companies} />
      {[houseRows, rentRows].map((rows, index) => (
        <FormSection key={index}>
          <FormRows rows={rows} form={form} onChange={change} />
        </FormSection>
      ))}
    </FormPage>
  );
}
