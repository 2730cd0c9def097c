import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { logOut } from '../../core/session/session';
import { showScreen } from '../../testing/showScreen';

const house = { roomId: '100009', roomNo: 'ZL100009', roomTypeEnum: 'RENT', pageType: 'add' };

it('has the remark of a key ready again after the session had ended, and never the code of a door', async () => {
  await showScreen('AddKey', { params: house });
  await userEvent.type(screen.getByLabelText('钥匙备注'), 'DCFB001');
  await userEvent.press(screen.getByText('密码钥匙'));
  await userEvent.type(screen.getByLabelText('钥匙备注'), '0815');
  await act(() => logOut());
  await waitFor(() => expect(screen.queryByLabelText('钥匙备注')).toBeNull());

  await showScreen('AddKey', { params: house });
  expect(await screen.findByText('已恢复上次未保存的内容')).toBeOnTheScreen();
  expect(screen.getByLabelText('钥匙备注')).toHaveDisplayValue('');
  await userEvent.press(screen.getByText('实体钥匙'));
  expect(screen.getByLabelText('钥匙备注')).toHaveDisplayValue('DCFB001');
});
