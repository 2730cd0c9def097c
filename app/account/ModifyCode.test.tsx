/*
 * Changes the password of a signed-in broker and follows what he is told: faults in the input, a
 * refusal, a lost answer, and an answer that comes after he has left the page. The office decides
 * what each request meets, and a listener notes the events that end the session.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { type AppEvents, listen } from '../core/events';
import { pressBackKey } from '../core/navigation/hardwareBack';
import { goBack, push } from '../core/navigation/navigation';
import { showScreen } from '../testing/showScreen';

/**
 * In the order in which change takes its passwords.
 */
const placeholders = ['请输入原密码', '请输入新密码', '请确认新密码'];

/**
 * Fills as many fields as it gets passwords and leaves the others alone, so one argument replaces
 * just the old password. An empty string clears its field.
 */
async function change(...passwords: string[]) {
  for (const [index, password] of passwords.entries()) {
    const input = screen.getByPlaceholderText(placeholders[index]);
    await userEvent.clear(input);
    if (password) await userEvent.type(input, password);
  }
  await userEvent.press(screen.getByText('确认'));
}

it('keeps invalid input, and signs the broker out after the change', async () => {
  const heard: string[] = [];
  for (const name of ['findCode', 'Logout'] satisfies (keyof AppEvents)[])
    listen(name, () => heard.push(name));
  const office = await showScreen('ModifyCode');
  await screen.findByText('修改密码');

  // Each row passes the checks before the one it is meant for. In the third, "newer" has five
  // characters of one kind, so it is both too short and too plain.
  for (const [passwords, fault] of [
    [['', 'Newer22', 'Newer22'], '请输入原密码'],
    [['Velmora1', '', ''], '请输入新密码'],
    [['Velmora1', 'newer', ''], '请输入6-16位字符，必须包含字母、数字、符号中的任意两者'],
    [['Velmora1', 'Newer22', ''], '请确认新密码'],
    [['Velmora1', 'Newer22', 'Newer23'], '两次密码不一致'],
  ] as const) {
    await change(...passwords);
    expect(screen.getByRole('alert')).toHaveTextContent(fault);
  }
  expect(await office.asked('/security/personal/updatePsw')).toHaveLength(0);

  await change('Velmora2', 'Newer22', 'Newer22');
  expect(await screen.findByText('原密码错误')).toBeOnTheScreen();
  expect(screen.getByPlaceholderText('请确认新密码')).toHaveDisplayValue('Newer22');

  // The refusal has kept both new passwords in the form, so correcting the old one is enough.
  await change('Velmora1');
  await waitFor(() => expect(heard).toEqual(['findCode', 'Logout']));
});

it('says that the new password may be valid if no answer came, also when the old one is refused then', async () => {
  const office = await showScreen('ModifyCode');
  await screen.findByText('修改密码');
  // A lost answer leaves open whether the office has made the change. If it has, the old password
  // is refused at the next try for that very reason, which is why the hint has to stay.
  await office.force({ path: '/security/personal/updatePsw', isLost: true });
  await change('Velmora1', 'Newer22', 'Newer22');
  expect(await screen.findByText('请求出错了（新密码可能已经生效）')).toBeOnTheScreen();
  await change('Velmora1');
  expect(await screen.findByText('原密码错误（新密码可能已经生效）')).toBeOnTheScreen();
});

// The first broker gives a wrong old password and is told the reason and that the attempt failed;
// the second gives the right one and is told to sign in again.
it.each([
  ['Velmora2', ['原密码错误', '修改密码：刚才的提交没有成功。']],
  ['Velmora1', ['修改密码：密码修改成功,请重新登录账号']],
])('tells a broker who no longer waits whether his new password is valid', async (old, texts) => {
  // Starts one page earlier, so that there is a page to go back to.
  const office = await showScreen('Setting');
  await act(async () => push('ModifyCode'));
  await screen.findByPlaceholderText('请输入原密码');
  await office.force({ path: '/security/personal/updatePsw', isHeld: true });
  await change(old, 'Newer22', 'Newer22');
  await screen.findByRole('progressbar');
  // The first step back ends the wait, the second leaves the page. The answer is released after
  // both.
  await act(async () => pressBackKey());
  await act(async () => goBack());
  await office.release();
  for (const text of texts) expect(await screen.findByText(text)).toBeOnTheScreen();
});
