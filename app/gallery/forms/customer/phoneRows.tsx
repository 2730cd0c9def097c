/*
 * Edits the caller's number and a short list of further numbers. Adding, deleting and marking the
 * main number each build a new `phones` array and hand it to `change`, so the old array is never
 * altered. Positions in that array identify the numbers, both for the lock and for the buttons at
 * the end of a row.
 */
import { colors } from '../../../core/theme/theme';
import { phoneIn } from '../../../domain/persons/phoneNumbers';
import type { Change, FormRow } from '../../../widgets/forms/FormRow';
import { RowButton } from '../../../widgets/forms/inputs/RowButton';
import { RowTick } from '../../../widgets/forms/inputs/RowTick';
import type { Customer } from './sampleCustomer';

type Phones = Pick<Customer, 'phones'>;

/** A row to add numbers, and one for each number. Exactly one is the main number. */
export const phoneRows: FormRow<Customer>[] = [
  {
    label: '来电号码',
    kind: 'digits',
    field: 'caller',
    clean: phoneIn,
    placeholder: '输入来电号码',
    required: true,
    // With three numbers the condition is false and the button is gone, so this row can't take the
    // list past three.
    end: ({ phones }, { change }) => phones.length < 3 && <AddPhone phones={phones} change={change} />,
  },
  {
    key: 'phones',
    kind: 'each',
    field: 'phones',
    rows: (_, { index, form: { phones, storedPhones }, change }) => [
      {
        key: 'phone',
        kind: 'digits',
        field: 'phone',
        clean: phoneIn,
        placeholder: '输入电话号码',
        // Stored numbers come first in the array. With `storedPhones` 1, index 0 is locked and
        // index 1 can be edited. New numbers must therefore be appended, never put in front.
        locked: () => index < storedPhones,
        end: (__, { isLocked }) => <PhoneEnd {...{ phones, index, isLocked, change }} />,
      },
    ],
  },
];

/**
 * The new entry goes last, which keeps the stored numbers at the front. It becomes the main number
 * only if the list was empty.
 */
const AddPhone = ({ phones, change }: Phones & { change: Change<Customer> }) => (
  <RowButton
    icon="tianjia"
    label="添加号码"
    onPress={() => change({ phones: [...phones, { phone: '', isMain: !phones.length }] })}
  />
);

type EndProps = Phones & { index: number; isLocked: boolean; change: Change<Customer> };

/**
 * The tick ignores the lock, so a stored number can become the main one, but it can't be deleted.
 * Ticking sets `isMain` by position and thereby clears it elsewhere. Deleting the main number
 * promotes no other; the check on `phones` then asks for one.
 */
const PhoneEnd = ({ phones, index, isLocked, change }: EndProps) => (
  <>
    <RowTick
      text="主"
      label={`第${index + 1}个号码为主号`}
      isTicked={phones[index].isMain}
      onPress={() => change({ phones: phones.map((entry, at) => ({ ...entry, isMain: at === index })) })}
    />
    {!isLocked && (
      <RowButton
        icon="shanchu"
        label={`删除第${index + 1}个号码`}
        color={colors.danger}
        onPress={() => change({ phones: phones.filter((_, at) => at !== index) })}
      />
    )}
  </>
);
