/*
 * Drives the range panels inside a filter bar: each test opens one, taps or types as a user would
 * and checks what `onChange` gets, a choice along with its tab text. Together the tests cover a
 * draft that is held until "确定", a faulty range that keeps the panel open, a list whose chips
 * report at once, and the single budget.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { listen } from '../../../core/events';
import { RentAreaInterval } from '../../../domain/filters/intervals';
import { openPanel } from '../testing/openPanel';
import { type PriceChoice, PriceRangePanel } from './PriceRangePanel';
import { RangePanel } from './RangePanel';
import type { RangeChoice } from './rangeRules';

const openPrice = () =>
  openPanel({} as PriceChoice, (props) => <PriceRangePanel leaseTypeEnum="SALE" {...props} />);

const box = (placeholder: string) => screen.getByPlaceholderText(placeholder);

it('drops a chip after a second tap, a typed range or a change of kind', async () => {
  const { user, tap, onChange } = await openPrice();
  const isChosen = (name: string) => screen.getByRole('button', { name }).props.accessibilityState.selected;

  await tap('1-2万');
  expect(isChosen('1-2万')).toBe(true);
  await tap('1-2万');
  expect(isChosen('1-2万')).toBe(false);

  await tap('1-2万');
  // A chip's numbers don't go into the boxes, as `typedRange` is empty for it. Typing 3 thus
  // starts a new range without a lower end.
  await user.type(box('最高'), '3');
  expect(isChosen('1-2万')).toBe(false);
  expect(box('最低')).toHaveDisplayValue('');

  await tap('总价区间');
  expect(box('最高')).toHaveDisplayValue('');
  await tap('50-100万');
  await tap('确定');
  // `RangePanel` waits for the bar to close before it reports, hence `waitFor`.
  await waitFor(() =>
    expect(onChange).toHaveBeenCalledWith({ kind: 'total', min: 50, max: 100 }, '50~100万元'),
  );
});

it('stays open with a wrong range and says why', async () => {
  const { user, tap, onChange } = await openPrice();
  const told = jest.fn();
  const stop = listen('globalToastShow', ({ text }) => told(text));
  await user.type(box('最低'), '200');
  await user.type(box('最高'), '100');
  await tap('确定');
  expect(told).toHaveBeenCalledWith('请输入正确的范围');

  // Typing goes on after the 100 already in the box, which makes 1000, and 200 to 1000 is in
  // order.
  await user.type(box('最高'), '0');
  await tap('确定');
  await waitFor(() =>
    expect(onChange).toHaveBeenCalledWith(
      { kind: 'unit', min: '200', max: '1000', typed: true },
      '200~1000万元',
    ),
  );
  await tap('筛选');
  expect(box('最低')).toHaveDisplayValue('200');
  stop();
});

it('takes a tapped chip without "确定" where the chips are a list', async () => {
  const kinds = [{ kind: 'area', title: '面积', unit: '㎡', chips: RentAreaInterval }] as const;
  const { tap, onChange } = await openPanel({} as RangeChoice<'area'>, (props) => (
    <RangePanel atOnce kinds={kinds} {...props} />
  ));
  await tap('20-50㎡');
  // Here the tab gets the chip's own label; `rangeLabel` would write 20~50.
  await waitFor(() =>
    expect(onChange).toHaveBeenLastCalledWith({ kind: 'area', min: 20, max: 50 }, '20-50㎡'),
  );
  await tap('筛选');
  await tap('不限');
  await waitFor(() => expect(onChange).toHaveBeenLastCalledWith({ kind: 'area' }, ''));
});

it('asks for a budget as a total in 万元 only', async () => {
  const { tap, onChange } = await openPanel({} as PriceChoice, (props) => (
    <PriceRangePanel single {...props} />
  ));
  expect(screen.getByText('(万元)')).toBeOnTheScreen();
  expect(screen.queryByText('单价区间')).toBeNull();
  // This chip runs from 0 to 1. `rangeLabel` leaves out a chip's 0 and adds the word 万元, so the
  // tab text differs from the label tapped here.
  await tap('1万以下');
  await tap('确定');
  await waitFor(() => expect(onChange).toHaveBeenCalledWith({ kind: 'total', min: 0, max: 1 }, '1万元以下'));
});
