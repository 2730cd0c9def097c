/*
 * Drives the registration screen as a broker would, from the sign-in through its link, against an
 * office that records requests. One test covers a number that is new to the office, the other a
 * number that has an account. Each starts from a freshly shown sign-in, so requests and input
 * don't carry over.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { showScreen } from '../testing/showScreen';

async function register(phone: string, password: string) {
  for (const [placeholder, text] of [
    ['请输入手机号', phone],
    ['请输入密码', password],
  ]) {
    // After a refusal the form keeps both values, so a second attempt would otherwise type behind
    // the first.
    await userEvent.clear(screen.getByPlaceholderText(placeholder));
    await userEvent.type(screen.getByPlaceholderText(placeholder), text);
  }
  await userEvent.press(screen.getByRole('button', { name: '注册' }));
}

let office: Awaited<ReturnType<typeof showScreen>>;
beforeEach(async () => {
  office = await showScreen('Login', { as: null });
  await userEvent.press(await screen.findByText('快速注册'));
  await screen.findByRole('heading', { name: '注册' });
});

it('hands in one application and returns to the sign-in', async () => {
  await register('13912345678', 'Mine123');
  await screen.findByText('提交注册成功，请等待审核结果');
  // During the pause the button reads 注册中, which the pattern also matches. This press must not
  // send anything.
  await userEvent.press(screen.getByRole('button', { name: /^注册/ }));
  expect(await office.asked('/login/login')).toHaveLength(1);
  await waitFor(() => expect(screen.queryByRole('heading', { name: '注册' })).toBeNull());
  expect(screen.getByText('登录Velmora经纪')).toBeOnTheScreen();
});

it('refuses a wrong password, and signs a broker in who already has an account', async () => {
  await register('13800000001', 'Wrong12');
  expect(await screen.findByText('手机号或密码错误')).toBeOnTheScreen();

  await register('13800000001', 'Velmora1');
  expect(await screen.findByText('房源管理')).toBeOnTheScreen();
});
