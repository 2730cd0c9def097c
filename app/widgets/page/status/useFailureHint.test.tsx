/*
 * Checks when `useFailureHint` puts the reason for a failed reload on screen, with the real
 * `DialogHost` rendering the toasts beside it. `updatedAt` stays 1 in both tests, so no reload
 * counts as having worked in between, and the same text is news again only after the broker has
 * left the screen.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';

import { Refused } from '../../../core/http/failures';
import { globalToast } from '../../../core/toast';
import { DialogHost } from '../../dialogs/DialogHost';
import { FrontContext } from '../front/useIsFront';
import { useFailureHint } from './useFailureHint';

function Reloaded({ failure }: { failure?: Error }) {
  useFailureHint(failure, 1);
  return <DialogHost />;
}

it('says why the old record is still there once the broker has read that his change is saved', async () => {
  const { rerender } = await render(<Reloaded />);
  // While this toast is up, `appToast.isTaken()` holds the hint back. Closing it below notifies
  // the hook's subscription, which then tells the waiting reason.
  await act(() => globalToast.show('修改成功', 60_000));
  await rerender(<Reloaded failure={new Refused('E0001', '系统繁忙')} />);
  expect(screen.getByRole('alert')).toHaveTextContent('修改成功');

  await act(() => globalToast.close());
  await waitFor(() => expect(screen.getByRole('alert')).toHaveTextContent('系统繁忙'));
  await act(() => globalToast.close());
  await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());
  // It tries again by itself.
  await rerender(<Reloaded failure={new Refused('E0001', '系统繁忙')} />);
  // The new error object runs the effect again, but `1 系统繁忙` is what was told last.
  expect(screen.queryByRole('alert')).toBeNull();
});

it('says it again once the broker has been on another screen, where he may have saved something else', async () => {
  const shown = (isFront: boolean, failure?: Error) => (
    <FrontContext value={isFront}>
      <Reloaded failure={failure} />
    </FrontContext>
  );
  const { rerender } = await render(shown(true, new Refused('E0001', '系统繁忙')));
  await waitFor(() => expect(screen.getByRole('alert')).toHaveTextContent('系统繁忙'));
  await act(() => globalToast.close());
  await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());
  // The cleanup bound to `isFront` empties what was told, so the same text passes again.
  await rerender(shown(false));
  await rerender(shown(true));
  await rerender(shown(true, new Refused('E0001', '系统繁忙')));
  expect(screen.getByRole('alert')).toHaveTextContent('系统繁忙');
});
