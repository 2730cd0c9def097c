/*
 * Puts single changes to a valid contact through contactChecks and compares the first message, or
 * its absence. The rules run in order, so each case must pass those before the one it aims at.
 */
import type { HouseContact } from '../../domain/house-entry/houseForm';
import { firstFault } from '../../widgets/forms/checks';
import { contactChecks } from './contactChecks';

const person: HouseContact = {
  name: '林先生',
  phone: '13912345678',
  roomContactRelationEnum: 'OWNER',
  roomContactRelationEnumDesc: '产权人',
  major: true,
};
/**
 * Has a masked number, which the pattern for phone numbers refuses unless it counts as stored.
 */
const stored = { ...person, contactId: '1', phone: '138****1234' };

type Case = Partial<Parameters<typeof contactChecks>[0]>;
const fault = (changed: Partial<HouseContact>, about: Case = {}) =>
  firstFault(contactChecks({ type: 'add', contactData: [], ownPhone: '13800000001', ...about }), {
    ...person,
    ...changed,
  });

// Four of these have exactly 13 characters, the most that is allowed.
it.each(['13912345678', '0085212345678', '8234567', '0755-82345678', '075-8234567-1', '82345678-1234'])(
  'takes the number %s',
  (phone) => expect(fault({ phone })).toBeUndefined(),
);

// "0755-88888888-801" fits the pattern but has 17 characters, so the rule on length is the one
// that answers.
it.each<[string, Partial<HouseContact>, Case?]>([
  ['请输入姓名', { name: '' }],
  ['姓名长度2-10个字符', { name: '林' }],
  ['电话号码输入有误', { phone: '123456789' }],
  ['电话号码输入有误', { phone: '8234567-12345' }],
  ['电话号码输入有误', { phone: stored.phone }],
  ['电话号码最多13个字符', { phone: '0755-88888888-801' }],
  ['请输入正确的联系人号码', { phone: '13800000001' }],
  ['最多10位联系人', {}, { contactData: Array.from({ length: 10 }, () => stored) }],
  ['电话号码已重复', {}, { contactData: [person] }],
  ['请选择关系', { roomContactRelationEnum: '' }],
  // A masked number passes only if it is the stored one.
  [
    '电话号码输入有误',
    { phone: '139****1234' },
    { type: 'edit', contactItem: stored, contactData: [stored], index: 0 },
  ],
])('says %s', (text, changed, about = {}) => expect(fault(changed, about)).toBe(text));

it('leaves a stored number alone, also among ten contacts and beside one that looks the same', () => {
  // Makes ten contacts: the edited one, another with the same masked number, and eight more.
  const contactData = [
    stored,
    { ...stored, contactId: '2' },
    ...Array.from({ length: 8 }, (_, at) => ({ ...person, phone: `1390000000${at}` })),
  ];
  // Passes because an unchanged number skips the rules on pattern, length and duplicates, and the
  // limit of ten applies to adding.
  expect(fault(stored, { type: 'edit', contactItem: stored, contactData, index: 0 })).toBeUndefined();
});
