/*
 * Lists the contacts of a house form and lets the broker add, edit and delete them. It holds no
 * state: each action builds a new array with the helpers for contact lists and gives it to
 * `change`, so the form stays with the parent. Adding and editing open the AddContact picker and
 * wait for its answer, while deleting takes effect at once. The locks that follow from `entry`
 * decide which stored contacts are closed to this broker.
 */
import { StyleSheet, Text, View } from 'react-native';

import { openPicker } from '../../core/navigation/openPicker';
import { colors, radius, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import type { HouseContact, HouseForm } from '../../domain/house-entry/houseForm';
import { type EntryCase, locksOf } from '../../domain/house-entry/locks';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import type { Change } from '../../widgets/forms/FormRow';
import { FormStyles } from '../../widgets/forms/FormStyles';
import { RowButton } from '../../widgets/forms/inputs/RowButton';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { withContact, withoutContact } from './contactList';

type Props = {
  /** The name of the house's form. */
  record: string;
  entry: EntryCase;
  /**
   * Holds the contacts with their unsaved changes, whereas `stored` is needed to find out who was
   * the main contact before.
   */
  form: HouseForm;
  /** The house as it was last loaded. */
  stored: HouseForm;
  change: Change<HouseForm>;
};

export function HouseContacts({ record, entry, form, stored, change }: Props) {
  const { roomContactSaveForms: contacts, leaseTypeEnum, buildingId, roomNumber } = form;
  // With the address, because the broker may turn a form that was restored to another house.
  const house = [record, buildingId, roomNumber].join(' ');
  const locks = locksOf(entry);
  /** What this broker has added himself stays open until it is saved. */
  const isLocked = ({ contactId }: HouseContact) => locks.expander && !!contactId;

  // Without an index the answer is appended. If A is the main contact and B is added as the main
  // one, the list becomes A without the mark, then B with it.
  const add = () =>
    openPicker(
      'AddContact',
      { record: house, type: 'add', contactData: contacts, leaseTypeEnum },
      (contact) => change({ roomContactSaveForms: withContact(contacts, contact) }),
    );
  // The position says whom the answer replaces, because the phone number and the name may both
  // have changed in the picker.
  function edit(contactItem: HouseContact, index: number) {
    // The edit button is also drawn for a locked contact, so the refusal has to happen here. His
    // delete button is left out instead.
    if (isLocked(contactItem)) return globalToast.show('很抱歉，仅拓房人可编辑联系人信息');
    const { houseStatus2 } = entry;
    // The name of the form includes the contact, which keeps the entries of two contacts apart.
    // With record "r", building "B2" and room "801", contact "7" gets "r B2 801 7". One without an
    // id is told by his phone number.
    openPicker(
      'AddContact',
      {
        record: `${house} ${contactItem.contactId ?? contactItem.phone}`,
        type: 'edit',
        index,
        contactItem,
        contactData: contacts,
        houseStatus2,
      },
      (contact) => change({ roomContactSaveForms: withContact(contacts, contact, index) }),
    );
  }

  // The last contact has no delete button, so the list can't be emptied here. Deleting also looks
  // at the stored contacts: if A was stored as the main one and B has replaced him, removing B
  // makes A the main one again.
  return (
    <FormSection field="roomContactSaveForms">
      <ThemedButton type="primary" width="auto" style={styles.add} onPress={add}>
        +添加联系人
      </ThemedButton>
      {contacts.map((contact, index) => (
        <View
          key={contact.contactId ?? contact.phone}
          style={[FormStyles.contactItem, FormStyles.line, styles.contact]}
        >
          <View style={styles.texts}>
            <View style={styles.line}>
              <Text style={styles.name}>{`姓名：${contact.name ?? ''}`}</Text>
              <Text style={FormStyles.contactItemText}>{contact.roomContactRelationEnumDesc}</Text>
              {contact.major && <Text style={[FormStyles.contactItemText, styles.major]}>主要联系人</Text>}
            </View>
            <Text style={styles.phone}>{`号码：${contact.phone ?? ''}`}</Text>
          </View>
          {!isLocked(contact) && contacts.length > 1 && (
            <RowButton
              icon="shanchu"
              label={`删除联系人${contact.name ?? ''}`}
              color={colors.danger}
              onPress={() =>
                change({
                  roomContactSaveForms: withoutContact(contacts, index, stored.roomContactSaveForms),
                })
              }
            />
          )}
          <RowButton
            icon="bianji3"
            label={`编辑联系人${contact.name ?? ''}`}
            onPress={() => edit(contact, index)}
          />
        </View>
      ))}
    </FormSection>
  );
}

const styles = StyleSheet.create({
  add: {
    alignSelf: 'center',
    marginVertical: space.medium,
    paddingHorizontal: space.large,
    borderRadius: radius.small,
  },
  contact: { paddingVertical: 12 },
  texts: { flex: 1, gap: space.tiny },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.small },
  name: { fontSize: text.medium, color: colors.text },
  phone: { fontSize: text.normal, color: colors.muted },
  major: { color: colors.danger, backgroundColor: '#FFF1F0' },
});
