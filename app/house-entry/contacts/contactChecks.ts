import type { HouseContact } from '../../domain/house-entry/houseForm';
import { LONGEST_PHONE } from '../../domain/persons/phoneNumbers';
import type { Check } from '../../widgets/forms/checks';
import { isMissing } from '../../widgets/forms/faults';

const MOST = 10;

/** Mobile and Hong Kong numbers, and landlines with or without an area code and an extension. */
const PHONE = /^(\d{11}|00852\d{8}|(\d{3,4}-)?\d{7,8}(-\d{1,4})?)$/;

type Case = {
  type: 'add' | 'edit';
  contactData: readonly HouseContact[];
  index?: number;
  contactItem?: HouseContact;
  ownPhone?: string;
};

export function contactChecks({ type, contactData, index, contactItem, ownPhone }: Case) {
  const isNew = type === 'add';
  /** The server masks stored numbers, so an unchanged one isn't checked. */
  const isStored = (phone: string) => !isNew && phone === contactItem?.phone;
  const others = isNew ? contactData : contactData.filter((_, at) => at !== index);

  const checks: Check<HouseContact>[] = [
    ['name', isMissing, '请输入姓名'],
    ['name', (name: string) => [...name].length < 2 || [...name].length > 10, '姓名长度2-10个字符'],
    ['phone', isMissing, '请输入电话号码'],
    ['phone', (phone) => !isStored(phone) && !PHONE.test(phone), '电话号码输入有误'],
    // Cut, it would be a number without its extension.
    [
      'phone',
      (phone) => !isStored(phone) && phone.length > LONGEST_PHONE,
      `电话号码最多${LONGEST_PHONE}个字符`,
    ],
    ['phone', (phone) => phone === ownPhone, '请输入正确的联系人号码'],
    [null, () => isNew && contactData.length >= MOST, `最多${MOST}位联系人`],
    ['phone', (phone) => !isStored(phone) && others.some((other) => other.phone === phone), '电话号码已重复'],
    ['roomContactRelationEnum', isMissing, '请选择关系'],
  ];
  return checks;
}
