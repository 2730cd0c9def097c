/*
 * Follows one new notification from the office to the marks that the broker sees.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { showScreen } from '../../testing/showScreen';

it('marks the tabs as soon as a category has something new', async () => {
  const phone = '13800000003';
  const office = await showScreen('TabHome', { as: phone });
  await screen.findByText('通知公告');
  // Nothing is marked yet, so the marks found below come from the notification.
  expect(screen.queryByLabelText('有未读消息')).toBeNull();

  await office.act('notify', { phone });
  await userEvent.press(screen.getByRole('tab', { name: '消息' }));
  expect(await screen.findAllByLabelText('有未读消息')).toHaveLength(2);
});
