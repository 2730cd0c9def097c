/*
 * Edits a single contact and hands the result to the screen that asked for it, without a request
 * of its own. The form starts from blank fields, overlaid with the contact that is to be edited.
 * On saving, contactChecks judges it against the other contacts and the broker's own number, send
 * passes the form through, and onDone gives it to the picker's answer.
 */
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { usePerson } from '../../core/session/person';
import { cleanText } from '../../core/tool/texts';
import type { HouseContact } from '../../domain/house-entry/houseForm';
import { roomContactRelationEnumList } from '../../domain/houses/houseFormLists';
import { phoneIn } from '../../domain/persons/phoneNumbers';
import type { FormRow } from '../../widgets/forms/FormRow';
import { FormRows } from '../../widgets/forms/FormRows';
import { RowTick } from '../../widgets/forms/inputs/RowTick';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { spreadLabels } from '../../widgets/forms/rows/spreadLabels';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';
import { contactChecks } from './contactChecks';

/**
 * Lies under the given contact, so that a new one starts with every field filled and the checks
 * and inputs have a value to read.
 */
const nobody: HouseContact = {
  name: '',
  phone: '',
  roomContactRelationEnum: '',
  roomContactRelationEnumDesc: '',
  major: false,
};

/** A contact on the owner's side. He is stored only when the house is saved. */
export function AddContact({ route: { params } }: ScreenProps<'AddContact'>) {
  // The default list lets the checks and the test for a first contact read a length when the route
  // brings no contacts.
  const { record, type, contactData = [], contactItem, leaseTypeEnum, houseStatus2, event } = params;
  const contact = useRecordForm({
    record,
    start: {
      ...nobody,
      // The first contact is the main one.
      major: type === 'add' && !contactData.length,
      ...contactItem,
    },
  });
  const { form, change } = contact;
  const answer = usePickerAnswer(event);
  // Undefined until the person is known. The check against the broker's own number then matches
  // nothing.
  const ownPhone = usePerson().data?.phone;

  const { submit, ...page } = useSave(contact, {
    checks: contactChecks({ ...params, contactData, ownPhone }),
    // Returns the checked form itself, so that the saving runs its usual course and onDone
    // receives the contact.
    send: async (complete) => complete,
    onDone: (_, complete) => answer(complete),
  });

  // Both conditions count: editing a contact, or adding one to a house that isn't for rent, uses
  // the fixed list of relations.
  const hasServerList = type === 'add' && leaseTypeEnum === 'RENT';
  const rows: FormRow<HouseContact>[] = [
    { label: '姓名', kind: 'text', field: 'name', maxLength: 20, clean: cleanText, required: true },
    {
      label: '电话',
      kind: 'phone',
      field: 'phone',
      // Without a limit, which would take its extension from a number. The checks have one.
      clean: (typed) => phoneIn(cleanText(typed)),
      required: true,
    },
    {
      label: '关系',
      kind: 'select',
      field: 'roomContactRelationEnum',
      nameField: 'roomContactRelationEnumDesc',
      ...(hasServerList
        ? { url: APIS.queryRoomContactRelationEnum }
        : { options: roomContactRelationEnumList }),
      required: true,
      // Needs an id as well as the status, so a contact who was just added and has no id yet can
      // still get another relation.
      locked: ({ contactId }) => !!contactId && !!houseStatus2,
    },
    {
      key: 'major',
      kind: 'custom',
      isHigh: true,
      // The main contact can't be unticked, only replaced by another one, because every house needs one.
      draw: ({ major }, tools) => (
        <RowTick text="设为主要联系人" isTicked={major} onPress={() => tools.change({ major: true })} />
      ),
    },
  ];

  return (
    <FormPage title="添加联系人" {...page} buttons={[{ text: '保存', onPress: submit }]}>
      <FormSection>
        <FormRows rows={spreadLabels(rows)} form={form} onChange={change} />
      </FormSection>
    </FormPage>
  );
}
