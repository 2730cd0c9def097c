/*
 * Checks how an id is read from a scanned text, and then plays whole sign-ins against a practice
 * office and a practice phone. The phone's answers are set before each press of the scan button,
 * and the office tells what it was asked and what the computer shows.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { Cancelled } from '../../../phone/Explained';
import { operations } from '../../../phone/operations';
import { practicePhone } from '../../../phone/practicePhone';
import { INVALID_CODE, scannedId } from '../../business/openScanCode';
import { APIS } from '../../core/http/apis';
import { pressBackKey } from '../../core/navigation/hardwareBack';
import { navigationRef, push } from '../../core/navigation/navigation';
import { showScreen } from '../../testing/showScreen';

// The id reaches from the first `vmra-` to the last `-vmra`, so one that contains the mark stays
// whole. A space within it, or no mark at all, gives no id.
it.each([
  ['login:vmra-9f2c-vmra&x=1', '9f2c'],
  ['vmra-abc-vmra-def-vmra', 'abc-vmra-def'],
  ['vmra-ab cd-vmra', undefined],
  ['https://office.velmora.example', undefined],
])('reads %s as %s', (text, id) => expect(scannedId(text)).toBe(id));

it('signs the broker in on the computer whose code he scans', async () => {
  // Starts on the error page, as its button opens the scanner.
  const office = await showScreen('ScanCodeError', { params: { status: INVALID_CODE } });
  const { text } = await office.see<{ text: string }>('computer');

  // Replaces one call only; later scans reach the practice phone again.
  jest.spyOn(operations, 'openScan').mockImplementationOnce(() => Promise.reject(new Cancelled()));
  await userEvent.press(await screen.findByText('重新扫码'));
  // Cancelling is not a failure: the page stays and gets no `reason`.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ status: INVALID_CODE });

  practicePhone.answer('openScan', new Error('未获取到相机权限'));
  await userEvent.press(await screen.findByText('重新扫码'));
  expect(await screen.findByText('未获取到相机权限')).toBeOnTheScreen();

  // Well formed but unknown to the office. The one request shows that the office turned it down,
  // not the phone.
  practicePhone.answer('openScan', { code: 'vmra-another-vmra' });
  await userEvent.press(screen.getByText('重新扫码'));
  await waitFor(async () =>
    expect(await office.asked('/security/personal/updateScanStatus')).toHaveLength(1),
  );
  expect(await screen.findByText('无效二维码，请重新扫码')).toBeOnTheScreen();

  // The code that the computer really shows, read at the start.
  practicePhone.answer('openScan', { code: text });
  await userEvent.press(screen.getByText('重新扫码'));
  expect(await screen.findByText('Velmora网账号 林知行 在其他设备登录')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('一键登录'));
  expect(await screen.findByText('房源管理')).toBeOnTheScreen();
  expect(await office.see('computer')).toMatchObject({ status: 'SIGNED_IN' });
});

it('leaves a broker where he is when a sign-in is refused late', async () => {
  const office = await showScreen('Setting');
  await act(async () => push('ScanCodeLogin', { id: 'another' }));
  // The refusal is held back until `release`, so the broker can leave while the request is
  // running.
  await office.force({ path: APIS.scanLogin, isHeld: true, status: 'E0001', message: '二维码已失效' });
  await userEvent.press(await screen.findByText('一键登录'));
  await screen.findByRole('progressbar');
  await act(async () => pressBackKey());
  await userEvent.press(screen.getByText('取消'));
  await office.release();
  // The late refusal is told in a message that begins with the name of the change.
  expect(await screen.findByText('扫码登录：刚才的提交没有成功。')).toBeOnTheScreen();
  // It must not open the error page over the one he went to.
  expect(navigationRef.getCurrentRoute()?.name).toBe('Setting');
});
