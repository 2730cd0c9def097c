import { newPhone } from './customerForm';
import { recordOf, withTyped } from './kept';
import { fromOrder } from './sources/order';
import { formWith, sharedOrder } from './testing/forms';

const start = formWith(fromOrder(sharedOrder, '1'));
const [left, right] = start.phones;
const added = newPhone('13700000009');

it.each([
  ['the broker had changed one', [{ ...left, major: false }, right, added], start, ['…02', '…03', '…09']],
  ['he had deleted one', [left], start, ['…02']],
  ['one was found since', [left, added], { ...start, phones: [left] }, ['…02', '…09', '…03']],
  ['another was deleted since', [{ ...left, stored: '13700000001' }, added], start, ['…09']],
])('brings back the numbers as they were left when %s', (_, phones, before, shown) => {
  const restored = withTyped(start, { phones }, before);
  expect(restored.phones.map(({ phone }) => phone.replace('137000000', '…'))).toEqual(shown);
});

it('tells the customer of one plan from that of another', () => {
  const record = (...roomIds: string[]) => recordOf({ type: 'plan', planDetail: {}, roomIds });
  expect(record('1', '2')).toBe(record('2', '1'));
  expect(record('1', '2')).not.toBe(record('1', '3'));
});
