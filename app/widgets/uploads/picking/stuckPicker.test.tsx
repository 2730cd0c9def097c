/*
 * Renders the whole app twice in one run of the scripts, as when Android closes the window behind
 * the camera and opens it again. The set of open pickers belongs to the module, so it outlasts the
 * unmount.
 */
import { render, waitFor } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';
import { AppState } from 'react-native';

import { AppRoot } from '../../../AppRoot';
import { practiceOffice } from '../../../testing/practiceOffice';
import { fromPicker } from './stuckPicker';

jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: jest.fn() }));

it('starts the scripts again when Android has closed only the window behind the camera', async () => {
  practiceOffice();
  const { unmount } = await render(<AppRoot />);
  // This answer settles and leaves the set; the next one never does, so it alone is still open at
  // the second start.
  await fromPicker(Promise.resolve());
  void fromPicker(new Promise(() => {}));
  await unmount();
  expect(reloadAppAsync).not.toHaveBeenCalled();

  await render(<AppRoot />);
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, hear]) => hear('active'));
  // The reload waits until the lost photo has been looked for, so it comes some turns later.
  await waitFor(() => expect(reloadAppAsync).toHaveBeenCalledTimes(1));
});
