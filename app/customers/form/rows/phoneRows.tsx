/*
 * Describes the caller's number and the list of further numbers, with the buttons at the end of
 * their rows. The caller has no mark of his own: he is the main number as long as none of the
 * further ones is. Ticking, adding and removing therefore all work on `phones`, and each hands a
 * new list to `change` instead of altering the old one.
 */
import { colors } from '../../../core/theme/theme';
import { phoneIn } from '../../../domain/persons/phoneNumbers';
import type { Change, FormRow } from '../../../widgets/forms/FormRow';
import { RowButton } from '../../../widgets/forms/inputs/RowButton';
import { RowTick } from '../../../widgets/forms/inputs/RowTick';
import { type CustomerForm, isMain, newPhone, type Phone } from '../customerForm';
import { mayDelete } from '../saving/emptiedPhones';

/**
 * Limits only the numbers of the kind PHONE_FROM_BROKER. Numbers of other kinds in the list don't
 * use up the two places.
 */
const MOST_ADDED = 2;

const isFromBroker = ({ orderContactEnum }: Phone) => orderContactEnum === 'PHONE_FROM_BROKER';

/** The caller's number and the further ones. Exactly one is the main number. */
export const phoneRows: FormRow<CustomerForm>[] = [
  {
    label: '来电号码',
    kind: 'digits',
    field: 'callerNumber',
    placeholder: '输入来电号码',
    clean: phoneIn,
    required: true,
    locked: ({ locked }) => locked.includes('callerNumber'),
    end: ({ phones, mayAddPhones }, { change }) => (
      <CallerEnd phones={phones} mayAdd={mayAddPhones} change={change} />
    ),
  },
  {
    key: '其他号码',
    said: ({ phones }) => phones.map((phone) => phone.phone + (isMain(phone) ? '（主）' : '')),
    kind: 'each',
    field: 'phones',
    // Called for one number at a time, but passes the whole list on, because marking one as main
    // has to unmark the others.
    rows: (_, { index, form: { phones }, change }) => [
      {
        key: 'phone',
        label: '',
        kind: 'digits',
        field: 'phone',
        placeholder: '输入电话号码',
        clean: phoneIn,
        locked: ({ isFixed }) => !!isFixed,
        end: () => <PhoneEnd phones={phones} index={index} change={change} />,
      },
    ],
  },
];

type EndProps = { phones: Phone[]; change: Change<CustomerForm> };

/**
 * Ticking the caller clears `major` on all further numbers, which is what makes him the main one.
 */
const CallerEnd = ({ phones, mayAdd, change }: EndProps & { mayAdd: boolean }) => (
  <>
    <RowTick
      text="主"
      label="来电号码为主号"
      isTicked={!phones.some(isMain)}
      onPress={() => change({ phones: phones.map((phone) => ({ ...phone, major: false })) })}
    />
    {mayAdd && phones.filter(isFromBroker).length < MOST_ADDED && (
      <RowButton
        icon="tianjia"
        label="添加号码"
        onPress={() => change({ phones: [...phones, newPhone()] })}
      />
    )}
  </>
);

/**
 * The caller counts as the first number, so index 0 is read out as number 2. An empty number can't
 * be made the main one, and a fixed one can be marked but has no button to remove it.
 */
const PhoneEnd = ({ phones, index, change }: EndProps & { index: number }) => {
  const phone = phones[index];
  // Sets the mark on every number anew, so a second one can't remain: index 1 of three gives
  // false, true, false.
  const mark = () => change({ phones: phones.map((each, at) => ({ ...each, major: at === index })) });
  async function remove() {
    // The cross is beside a mark that is often tapped, so it asks first.
    if (!(await mayDelete(phone))) return;
    // If the main number is removed, no mark is left and the caller becomes the main number again.
    change({ phones: phones.filter((_, at) => at !== index) });
  }
  return (
    <>
      <RowTick
        text="主"
        label={`第${index + 2}个号码为主号`}
        isTicked={isMain(phone)}
        isLocked={!phone.phone}
        onPress={mark}
      />
      {!phone.isFixed && (
        <RowButton icon="shanchu" label={`删除第${index + 2}个号码`} color={colors.danger} onPress={remove} />
      )}
    </>
  );
};
