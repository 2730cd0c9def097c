/*
 * Signs brokers in through the page: after refused input, with a wrong password, and with a wait
 * that is broken off. The tests look at both sides, the texts the broker sees and the requests or
 * stored values behind them.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../core/http/apis';
import { pressBackKey } from '../core/navigation/hardwareBack';
import { storage } from '../core/storage/storage';
import { showScreen } from '../testing/showScreen';

/**
 * Types without clearing, so a second call adds to what the fields hold. Clear a field first to
 * replace its text.
 */
const signIn = async (phone: string, password: string) => {
  await userEvent.type(await screen.findByPlaceholderText('请输入手机号'), phone);
  await userEvent.type(screen.getByPlaceholderText('请输入密码'), password);
  await userEvent.press(screen.getByText('登录'));
};

it('signs a broker in, after the checks, and keeps who it was', async () => {
  const office = await showScreen('Login', { as: null });

  await signIn('12800000001', 'Velmora1');
  expect(screen.getByText('手机号格式不对')).toBeOnTheScreen();

  await userEvent.clear(screen.getByPlaceholderText('请输入手机号'));
  // The empty password types nothing and the one from the first attempt stays. With phone and
  // password in order, the missing consent is the fault that is left.
  await signIn('13800000001', '');
  expect(screen.getByText('请同意用户协议、隐私政策')).toBeOnTheScreen();
  expect(await office.asked('/login/login')).toHaveLength(0);

  await userEvent.press(screen.getByText('我已阅读并同意'));
  await userEvent.press(screen.getByText('登录'));

  expect(await screen.findByText('房源管理')).toBeOnTheScreen();
  expect(await storage.load({ key: 'userInfo' })).toMatchObject({ username: '13800000001' });
});

it('says why it refuses and lets the broker try again', async () => {
  await showScreen('Login', { as: null });
  await userEvent.press(await screen.findByText('我已阅读并同意'));
  await signIn('13800000001', 'wrong');

  expect(await screen.findByText('手机号或密码错误')).toBeOnTheScreen();
  expect(screen.getByText('登录')).toBeEnabled();
});

// Signing in asks for the session and for the person, and the broker may give up during either
// request.
it.each(['/login/login', APIS.pickPersonInfo])(
  'signs nobody in who has stopped waiting for %s',
  async (path) => {
    // A session left by an earlier test would make the load near the end succeed.
    await storage.remove({ key: 'managerSid' });
    const office = await showScreen('Login', { as: null });
    await userEvent.press(await screen.findByText('我已阅读并同意'));
    await office.force({ path, isHeld: true });
    await signIn('13800000001', 'Velmora1');
    await screen.findByRole('progressbar');
    // The request must have reached the office before the back key is pressed, or the test would
    // break off nothing.
    await waitFor(async () => expect(await office.asked(path)).toHaveLength(1));
    await act(async () => pressBackKey());
    await office.release();
    expect(screen.getByText('登录')).toBeEnabled();
    expect(screen.queryByText('房源管理')).toBeNull();
    // Nor does the app open with him the next time.
    await expect(storage.load({ key: 'managerSid' })).rejects.toThrow();

    // The released request isn't held again, so the same input now signs him in.
    await userEvent.press(screen.getByText('登录'));
    expect(await screen.findByText('房源管理')).toBeOnTheScreen();
  },
);
