/*
 * Plays the reset of a forgotten password on screen, from the slide puzzle and the text message to
 * the next sign-in, and then the case of a number that gets no code. The pages open without a
 * session, and the office's list of requests shows whether a message was really asked for.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { showScreen } from '../testing/showScreen';
import { allowableOffsetError, pieceOffsetX } from './puzzle/SlidePuzzleVerify';

const type = (placeholder: string, text: string) =>
  userEvent.type(screen.getByPlaceholderText(placeholder), text);

/**
 * Plays a drag as its two end events. The start at 40 cancels out: a distance of 100 is released
 * at 140.
 */
async function drag(distance: number) {
  const handle = await screen.findByLabelText('滑块');
  await fireEvent(handle, 'responderGrant', { nativeEvent: { pageX: 40 } });
  await fireEvent(handle, 'responderRelease', { nativeEvent: { pageX: 40 + distance } });
}

async function signInWith(password: string) {
  await userEvent.clear(screen.getByPlaceholderText('请输入密码'));
  await type('请输入密码', password);
  await userEvent.press(screen.getByText('登录'));
}

it('sets a new password that works at the next sign-in while the old one fails', async () => {
  const office = await showScreen('Login', { as: null });
  await userEvent.press(await screen.findByText('我已阅读并同意'));
  await type('请输入手机号', '13800000004');
  await userEvent.press(screen.getByText('忘记密码'));

  await userEvent.press(await screen.findByText('获取验证码'));
  // One step beyond the tolerance has to fail, while the later drag that ends exactly on its other
  // edge has to pass.
  await drag(pieceOffsetX + allowableOffsetError + 1);
  expect(await screen.findByText('验证失败')).toBeOnTheScreen();
  expect(await office.asked('/login/sendSmsCode')).toHaveLength(0);

  // The piece slides back before it can be dragged again.
  await screen.findByText('向右拖动滑块填充拼图');
  await drag(pieceOffsetX - allowableOffsetError);
  await waitFor(async () => expect(await office.asked('/login/sendSmsCode')).toHaveLength(1));
  // Takes the code from the message the office has sent, as the broker would read it on his phone.
  const [{ code }] = await office.see<{ code: string }[]>('sms');
  await type('请输入短信验证码', code);
  await type('请设置新密码', 'Newer22');
  await userEvent.press(screen.getByText('确认'));

  // The sign-in no longer accepts the old password.
  await waitFor(() => expect(screen.queryByText('找回密码')).toBeNull());
  await signInWith('Velmora1');
  expect(await screen.findByText('手机号或密码错误')).toBeOnTheScreen();
  await signInWith('Newer22');
  expect(await screen.findByText('房源管理')).toBeOnTheScreen();
});

it('says that no code could be sent and lets the broker ask again', async () => {
  await showScreen('FindCode', { as: null, params: { phone: '13999999999' } });
  await userEvent.press(await screen.findByText('获取验证码'));
  await drag(pieceOffsetX);
  expect(await screen.findByText('该手机号未注册')).toBeOnTheScreen();
  // The label is back at once, because a failed request stops the countdown instead of letting it
  // run for a minute.
  expect(screen.getByText('获取验证码')).toBeEnabled();
});
