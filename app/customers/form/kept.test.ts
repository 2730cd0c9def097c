import { newPhone } from './customerForm';
import { withTyped } from './kept';
import { fromOrder } from './sources/order';
import { formWith, sharedOrder } from './testing/forms';

it('brings a draft back without losing what was found since', () => {
  const start = formWith(fromOrder(sharedOrder, '1'));
  const [left] = start.phones;
  const typed = { phones: [{ ...left, major: false }, newPhone('13700000009')] };
  expect(withTyped(start, typed).phones.map(({ phone }) => phone)).toEqual([
    '13700000002',
    '13700000009',
    '13700000003',
  ]);
});
