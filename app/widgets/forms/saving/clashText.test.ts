/*
 * Checks the wording of clashText case by case: each row lays a colleague's values over the known
 * record and passes their field names as one clash, so that exactly one line comes back.
 */
import { clashText } from './clashText';

const rows = [
  { label: '备注', kind: 'text', field: 'remark' },
  { label: '面积', kind: 'range', field: 'from', upTo: 'to', unit: '平米' },
  { label: '期限', kind: 'dateRange', field: 'start', upTo: 'end' },
  { label: '照片', kind: 'images', field: 'files' },
] as never;
const parts = [
  { label: '联系人', fields: ['contacts'], said: (form: { contacts?: string[] }) => form.contacts! },
];
const before = { remark: '急', contacts: ['甲', '乙'] };
/**
 * No expected text mentions 月底 or 丙: the notice compares before with record, and the form matters
 * only for whether a row is hidden.
 */
const form = { remark: '月底', contacts: ['甲', '丙'] };

it.each([
  ['a text', { remark: '下周' }, '“备注”刚被改为 下周'],
  ['an emptied text', { remark: '' }, '“备注”刚被清空'],
  ['a new entry of a list', { contacts: ['甲', '乙', '丁'] }, '“联系人”刚新增 丁'],
  ['a removed one', { contacts: ['甲'] }, '“联系人”刚移除 乙'],
  ['a changed one', { contacts: ['甲', '丁'] }, '“联系人”刚由 乙 改为 丁'],
  ['an open range', { from: '', to: '100' }, '“面积”刚被改为 不限-100平米'],
  ['an open term', { start: '2026-01-01', end: '' }, '“期限”刚被改为 2026-01-01至未填'],
  [
    'pictures and other files',
    { files: [{ imgUrl: '1.jpg' }, { imgUrl: '2.jpg' }, { imgUrl: '3.pdf' }] },
    '“照片”刚被改为 2张图片、1个文件',
  ],
])('tells what a colleague has made of %s', (_, theirs, text) => {
  const record = { ...before, ...theirs };
  expect(clashText(rows, parts, [Object.keys(theirs)], { form, record, before })).toBe(text);
});
