/*
 * Checks which part of a row reacts to a tap, depending on whether the tick or the action has a
 * handler of its own. Two shared mocks count the calls.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { HouseRow } from './HouseRow';

const open = jest.fn();
const tick = jest.fn();
const row = () => screen.getByText('一号大厦');

// The mocks are shared, so without this the counts would add up from test to test.
beforeEach(() => jest.clearAllMocks());

it('is chosen by its tick, and opened by the rest of the row', async () => {
  await render(<HouseRow title="一号大厦" tick={{ isChosen: true, onPress: tick }} onPress={open} />);
  await userEvent.press(screen.getByRole('checkbox', { name: '选择一号大厦', checked: true }));
  expect([tick.mock.calls.length, open.mock.calls.length]).toEqual([1, 0]);
  // The second press adds to `open` alone: [1, 0] becomes [1, 1].
  await userEvent.press(row());
  expect([tick.mock.calls.length, open.mock.calls.length]).toEqual([1, 1]);
});

it('is chosen by a tap anywhere, if the tick has no action of its own', async () => {
  // Here the row's own `onPress` does the choosing, and the whole row takes the role of the
  // checkbox.
  await render(<HouseRow title="一号大厦" tick={{ isChosen: false }} onPress={tick} />);
  await userEvent.press(screen.getByRole('checkbox', { checked: false }));
  expect(tick).toHaveBeenCalledTimes(1);
});

it("has a button that doesn't open the house", async () => {
  await render(<HouseRow title="一号大厦" action={<Text onPress={tick}>认领</Text>} onPress={open} />);
  await userEvent.press(screen.getByText('认领'));
  expect([tick.mock.calls.length, open.mock.calls.length]).toEqual([1, 0]);
});
