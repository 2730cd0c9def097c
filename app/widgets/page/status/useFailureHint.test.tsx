import { act, render, screen, waitFor } from '@testing-library/react-native';

import { Refused } from '../../../core/http/failures';
import { globalToast } from '../../../core/toast';
import { DialogHost } from '../../dialogs/DialogHost';
import { useFailureHint } from './useFailureHint';

function Reloaded({ failure }: { failure?: Error }) {
  useFailureHint(failure, 1);
  return <DialogHost />;
}

it('says why the old record is still there once the broker has read that his change is saved', async () => {
  const { rerender } = await render(<Reloaded />);
  await act(() => globalToast.show('修改成功', 60_000));
  await rerender(<Reloaded failure={new Refused('E0001', '系统繁忙')} />);
  expect(screen.getByRole('alert')).toHaveTextContent('修改成功');

  await act(() => globalToast.close());
  await waitFor(() => expect(screen.getByRole('alert')).toHaveTextContent('系统繁忙'));
  await act(() => globalToast.close());
  await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());
  // It tries again by itself.
  await rerender(<Reloaded failure={new Refused('E0001', '系统繁忙')} />);
  expect(screen.queryByRole('alert')).toBeNull();
});
