import { clashText } from './clashText';

const rows = [{ label: '备注', kind: 'text', field: 'remark' }] as never;
const parts = [
  { label: '联系人', fields: ['contacts'], said: (form: { contacts?: string[] }) => form.contacts! },
];
const before = { remark: '急', contacts: ['甲', '乙'] };
const form = { remark: '月底', contacts: ['甲', '丙'] };

it.each([
  ['a text', { remark: '下周' }, '“备注”刚被改为 下周'],
  ['an emptied text', { remark: '' }, '“备注”刚被清空'],
  ['only what is new in a list', { contacts: ['甲', '丁'] }, '“联系人”刚被改为 丁'],
  ['what a list has lost', { contacts: ['甲'] }, '“联系人”刚被移除 乙'],
])('tells what a colleague has made of %s', (_, theirs, text) => {
  const record = { ...before, ...theirs };
  expect(clashText(rows, parts, [Object.keys(theirs)], { form, record, before })).toBe(text);
});
