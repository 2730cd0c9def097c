/*
 * Drives the form of a sales contract through real navigation, against an office whose answers the
 * tests can force, hold back and release. The cases are a refused change, a revocation, and a
 * correction typed while the first save is still under way. Afterwards the tests look at the
 * current route and at the requests that the office was asked.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { PermissionsAndroid } from 'react-native';

import { APIS } from '../../../core/http/apis';
import { get } from '../../../core/http/request';
import { pressBackKey } from '../../../core/navigation/hardwareBack';
import { navigationRef, push } from '../../../core/navigation/navigation';
import { storage } from '../../../core/storage/storage';
import { showScreen } from '../../../testing/showScreen';

// This replaces the whole module, so everything that is read from it has to be listed here. The
// launcher gives undefined until a test sets its result.
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn(), VideoExportPreset: {} }));

const user = userEvent.setup();
/**
 * A text can be on the screen more than once, and then the last match is pressed. `findAllByText`
 * rejects if there is none, so the `!` holds.
 */
const press = async (text: string) => user.press((await screen.findAllByText(text)).at(-1)!);
const params = {
  roomKivDetail: { roomId: '101009', roomNo: 'SB101009', committeeId: '6101009' },
  pageType: 'EDIT',
} as const;

/**
 * Opens a stored contract on top of 'Setting', so that closing the form leads to a known route,
 * and leaves it with an unsaved price of 333.
 */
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
  // Grants the permission beforehand, so that choosing a picture doesn't wait for a dialog of the
  // system.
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
  // The price of 333 was never saved, yet closing the form must not ask whether to lose it.
  expect(screen.queryByText(/离开将会丢失/)).toBeNull();
  const [sent] = await office.asked(APIS.saveSaleCommittee);
  // A revocation goes to the same endpoint as a new contract, so `revoke` and the kind of the
  // picture are what tell it apart.
  expect(sent.body).toMatchObject({
    revoke: true,
    revokeRemark: '业主不再出售',
    images: [{ committeeImageTypeEnum: 'REVOKE' }],
  });
});

it('sends a correction of a contract that is new and on its way to that contract', async () => {
  const roomId = '101008';
  const to = {
    saleCommitteeTypeEnum: 'ORDINARY',
    propertyNumber: '10086',
    committeePrice: '800',
    certificationNumber: 'HX2001',
    entrustStartime: '2030-01-01',
    entrustEndtime: '2030-12-31',
    propertyData: [{ imgUrl: '/1.png', committeeImageTypeEnum: 'CONTRACT' }],
    qrCodeData: [{ imgUrl: '/2.png', committeeImageTypeEnum: 'QR_CODE' }],
  };
  // Contains the record name that the form gives to a new contract, here 'new 101008'. If the two
  // differ, the form doesn't find this entry and 800 never appears.
  const key = `typed CommissionForm new ${roomId} 1001` as const;
  await storage.save({ key, data: { from: {}, to }, expires: null });
  const office = await showScreen('Setting');
  const house = { roomId, roomNo: `SB${roomId}` };
  await act(() => push('CommissionForm', { roomKivDetail: house, pageType: 'ADD' }));
  const price = await screen.findByDisplayValue('800');
  // Holding the answer keeps the first save under way while the price is changed from 800 to 810.
  await office.force({ path: APIS.saveSaleCommittee, isHeld: true });
  await press('保存');
  await waitFor(async () => expect(await office.asked(APIS.saveSaleCommittee)).toHaveLength(1));
  await act(async () => pressBackKey());
  await user.clear(price);
  await user.type(price, '810');
  await office.release();
  await press('保存');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Setting'));
  // Still one request, because the second save went to the endpoint for changes. Two would mean
  // that the house got a second contract.
  expect(await office.asked(APIS.saveSaleCommittee)).toHaveLength(1);
  const contract = await get(APIS.getSaleCommitteeDetailByRoomId, { id: roomId });
  expect(contract).toMatchObject({
    committeePrice: 810,
    images: [{ imgUrl: '/1.png' }, { imgUrl: '/2.png' }],
  });
});
