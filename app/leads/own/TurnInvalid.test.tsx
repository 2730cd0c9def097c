/*
 * Checks that a refusal which arrives after the form was left still tells the broker which lead it
 * concerns.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { pressBackKey } from '../../core/navigation/hardwareBack';
import { goBack, push } from '../../core/navigation/navigation';
import type { LeadForCustomer } from '../../domain/customers/customerSources';
import { showScreen } from '../../testing/showScreen';

const SAVE = '/security/clue/clue/changeClueStatus';

it('names a lead whose save is refused late by the number that its list shows', async () => {
  // No lead list is open below the form, so the number in the message can come only from the
  // params.
  const office = await showScreen('Setting');
  const item = { clueId: '5', callerNumber: '13812345678' } as LeadForCustomer;
  await act(async () => push('TurnInvalid', { item }));
  await userEvent.press(await screen.findByRole('button', { name: '无效原因' }));
  await userEvent.press((await screen.findAllByRole('radio'))[0]);
  await userEvent.type(await screen.findByPlaceholderText('请输入备注信息'), '已租');
  await office.force({ path: SAVE, isHeld: true, status: 'E0001', message: '服务器忙' });
  await userEvent.press(screen.getByText('保存'));
  await waitFor(async () => expect(await office.asked(SAVE)).toHaveLength(1));
  // The save is held until the form is gone. The message then has to name the lead by its masked
  // number: 13812345678 keeps two digits at each end and becomes 13*******78.
  await act(async () => pressBackKey());
  await act(async () => goBack());
  await office.release();
  expect(await screen.findByText('转无效（13*******78）：刚才的提交没有成功。')).toBeOnTheScreen();
});
