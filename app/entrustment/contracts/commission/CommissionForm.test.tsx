import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { PermissionsAndroid } from 'react-native';

import { APIS } from '../../../core/http/apis';
import { navigationRef, push } from '../../../core/navigation/navigation';
import { showScreen } from '../../../testing/showScreen';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn(), VideoExportPreset: {} }));

const user = userEvent.setup();
const press = async (text: string) => user.press((await screen.findAllByText(text)).at(-1)!);
const params = {
  roomKivDetail: { roomId: '101009', roomNo: 'SB101009', committeeId: '6101009' },
  pageType: 'EDIT',
} as const;

async function change() {
  const office = await showScreen('Setting');
  await act(() => push('CommissionForm', params));
  const price = await screen.findByLabelText('委卖价格');
  await user.clear(price);
  await user.type(price, '333');
  return { office, price };
}

it('keeps a contract that the office refuses, to be corrected', async () => {
  const { office, price } = await change();
  await office.force({ path: APIS.editSaleCommittee, status: 'E0001', message: '认证编码不存在' });
  await press('保存');
  expect(await screen.findByText('认证编码不存在')).toBeOnTheScreen();
  expect(price).toHaveDisplayValue('333');
});

it('closes the form of a contract, even if changed, after its revocation was requested', async () => {
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  const file = new File(['-'], '1.png', { type: 'image/png' });
  const assets = [{ uri: 'file:///1.png', file, fileName: '1.png', fileSize: 1, width: 2, height: 1 }];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets } as never);

  const { office } = await change();
  await press('撤销');
  await user.type(await screen.findByLabelText('撤销理由'), '业主不再出售');
  await press('添加图片');
  await press('从相册选择图片');
  await screen.findByLabelText('删除图片1');
  await press('发起撤销');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Setting'));
  expect(screen.queryByText(/离开将会丢失/)).toBeNull();
  const [sent] = await office.asked(APIS.saveSaleCommittee);
  expect(sent.body).toMatchObject({
    revoke: true,
    revokeRemark: '业主不再出售',
    images: [{ committeeImageTypeEnum: 'REVOKE' }],
  });
});
