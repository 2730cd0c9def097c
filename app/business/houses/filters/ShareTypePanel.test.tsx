/*
 * Checks that a typed range survives a second tap on the same unit, and that another unit drops it
 * before the choice is reported.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { openPanel } from '../../../widgets/filters/testing/openPanel';
import type { ShareTypes } from './houseFilter';
import { ShareTypePanel } from './ShareTypePanel';

it('keeps the range until another kind of space is chosen', async () => {
  const { user, tap, onChange } = await openPanel({} as ShareTypes, (props) => <ShareTypePanel {...props} />);
  await tap('可定制');
  await tap('工位');
  await user.type(screen.getByPlaceholderText('最低'), '5');
  await tap('工位');
  expect(screen.getByPlaceholderText('最低')).toHaveDisplayValue('5');
  await tap('不限');
  await tap('确定');
  // The panel reports only after its closing has finished, so the call has to be waited for.
  await waitFor(() =>
    expect(onChange).toHaveBeenCalledWith({ type: 'CUSTOMIZABLE', amountType: '' }, '可定制'),
  );
});
