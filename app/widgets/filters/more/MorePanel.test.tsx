/*
 * Takes the panel through confirming, closing without confirming and resetting, and checks what
 * reaches `onChange` each time.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { SHARE } from '../../../domain/filters/forms';
import { openPanel } from '../testing/openPanel';
import { MorePanel } from './MorePanel';
import type { FilterValues } from './sectionRules';

it('reports confirmed choices, drops the others, and applies "重置" at once', async () => {
  const { user, tap, onChange } = await openPanel({} as FilterValues, (props) => (
    <MorePanel form={SHARE} {...props} />
  ));
  await tap('地铁口');
  await tap('确定');
  await waitFor(() => expect(onChange).toHaveBeenLastCalledWith({ metro: true }, '更多'));

  await tap('筛选');
  await tap('有钥匙');
  await user.press(screen.getByRole('button', { name: '收起筛选' }));
  // The panel must be gone before the tab is tapped again, so that it opens afresh from the
  // confirmed values.
  await waitFor(() => expect(screen.queryByText('确定')).toBeNull());
  await tap('筛选');
  expect(await screen.findByRole('button', { name: '地铁口' })).toBeSelected();
  expect(screen.getByRole('button', { name: '有钥匙' })).not.toBeSelected();

  // No "确定" follows: the reset itself reports empty values and an empty label.
  await tap('重置');
  await waitFor(() => expect(onChange).toHaveBeenLastCalledWith({}, ''));
});
