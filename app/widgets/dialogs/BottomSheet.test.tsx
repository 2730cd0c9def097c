/*
 * Checks that a tap on the backdrop calls `onClose` exactly once and without arguments, by
 * comparing the whole call list.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { BottomSheet } from './BottomSheet';

it('closes without an answer when the broker taps beside it', async () => {
  const onClose = jest.fn<void, [answer?: string]>();
  await render(<BottomSheet visible onClose={onClose} />);
  await userEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  expect(onClose.mock.calls).toEqual([[]]);
});
