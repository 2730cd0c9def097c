/*
 * Drives the feedback form against a practice office, from the checks before sending to answers
 * that come late. A held answer lets a test press back or sign out while the request is still
 * open, and `release` then lets it arrive. Throughout, the broker's input has to survive until the
 * feedback is known to be stored.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { pressBackKey } from '../../core/navigation/hardwareBack';
import { logOut } from '../../core/session/session';
import { showScreen } from '../../testing/showScreen';

const SAVE = '/security/advice/saveAdvice';

it('sends feedback without its emoji, keeps it when that fails, and clears it when it is stored', async () => {
  const office = await showScreen('FeedbackForm');
  const message = await screen.findByLabelText('留言');
  const send = () => userEvent.press(screen.getByText('提交'));

  await send();
  expect(await screen.findByText('请选择反馈类型')).toBeOnTheScreen();

  await userEvent.press(screen.getByText('技术bug'));
  // Only emoji and blanks: nothing is left after cleaning, so this counts as an empty message.
  await userEvent.type(message, ' 👍 👍 ');
  await send();
  expect(await screen.findByText('请填写留言')).toBeOnTheScreen();

  await userEvent.clear(message);
  await userEvent.type(message, '列表很慢👎 ');
  // The thumb and the trailing blank are not counted, which leaves four characters.
  expect(screen.getByText('4/300')).toBeOnTheScreen();
  // The forced error meets the first sending only; the second one below gets through.
  await office.force({ path: SAVE, http: 500 });
  await send();
  expect(await screen.findByText('服务器错误(500)')).toBeOnTheScreen();
  // The box keeps the raw text, as cleaning touches only what is sent.
  expect(message).toHaveDisplayValue('列表很慢👎 ');

  await send();
  expect(await screen.findByText('提交成功，谢谢反馈~')).toBeOnTheScreen();
  expect((await office.asked(SAVE)).at(-1)?.body).toEqual({
    adviceType: 'BUG',
    adviceContent: '列表很慢',
    images: [],
  });
  expect(message).toHaveDisplayValue('');
  // Success resets the chosen type along with the text.
  expect(screen.getByRole('radio', { name: '技术bug' })).not.toBeChecked();
});

it('lets the broker leave while no answer comes, and keeps his input', async () => {
  const office = await showScreen('FeedbackForm');
  await userEvent.press(await screen.findByText('技术bug'));
  await userEvent.type(screen.getByLabelText('留言'), '列表很慢');
  await office.force({ path: SAVE, isHeld: true });
  await userEvent.press(screen.getByText('提交'));

  await screen.findByRole('progressbar');
  // Back closes the progress dialog but does not call off the request, which is why the toast
  // promises a result later.
  await act(async () => pressBackKey());
  expect(await screen.findByText('仍在提交，有结果会告诉您')).toBeOnTheScreen();
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.getByLabelText('留言')).toHaveDisplayValue('列表很慢');

  // A second tap waits for the first answer.
  await userEvent.press(screen.getByText('提交'));
  await office.release();
  expect(await screen.findByText('提交成功，谢谢反馈~')).toBeOnTheScreen();
  // Two taps, yet a single request: the second must not store the feedback twice.
  expect(await office.asked(SAVE)).toHaveLength(1);
});

// After a refusal the text comes back by itself. After a success that nobody saw, the feedback may
// be stored already, so the form asks before it fills in the old text.
it.each([
  ['brings back what was refused', { status: 'E0001', message: '服务器忙' }, false],
  ['offers what may have arrived', { result: true }, true],
])('%s, when the answer came after he had signed out', async (_, answer, isOffered) => {
  const office = await showScreen('FeedbackForm');
  await userEvent.press(await screen.findByText('技术bug'));
  await userEvent.type(screen.getByLabelText('留言'), '列表很慢');
  await office.force({ path: SAVE, isHeld: true, ...answer });
  await userEvent.press(screen.getByText('提交'));
  await screen.findByRole('progressbar');
  // Signing out comes before the release, so the answer finds neither the form nor the session it
  // was sent from.
  await act(() => logOut());
  await office.release();

  // The same office goes on serving, now for a newly opened form.
  await showScreen('FeedbackForm', { office });
  if (isOffered) await userEvent.press(await screen.findByText('继续填写'));
  await screen.findByDisplayValue('列表很慢');
  await userEvent.press(screen.getByText('提交'));
  await screen.findByText('提交成功，谢谢反馈~');
});
