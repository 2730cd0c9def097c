/*
 * Checks through the app's own screens that a half-typed form comes back to the broker who typed
 * it and to nobody else, and that a save puts an end to it.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { push } from '../../../core/navigation/navigation';
import { showScreen } from '../../../testing/showScreen';

async function openForm(as: string) {
  await showScreen('Setting', { as });
  await act(async () => push('Gallery', { section: '多变的表单' }));
  return screen.findByLabelText('来电号码');
}

it('keeps a draft for the broker who wrote it until he saves the form', async () => {
  await userEvent.type(await openForm('13800000001'), '13812345678');
  await userEvent.press(screen.getAllByLabelText('返回').at(-1)!);

  // The draft's key ends with the id of whoever is signed in, so the second broker neither sees
  // the first one's number nor overwrites it.
  expect(await openForm('13800000004')).toHaveDisplayValue('');
  await userEvent.type(screen.getByLabelText('来电号码'), '075512345678');

  expect(await openForm('13800000001')).toHaveDisplayValue('13812345678');
  await userEvent.press(screen.getByText('保存'));
  expect(await screen.findByText('退出登录')).toBeOnTheScreen();

  expect(await openForm('13800000001')).toHaveDisplayValue('');
  expect(await openForm('13800000004')).toHaveDisplayValue('0755-12345678');
});
