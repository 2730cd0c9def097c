/*
 * Plays the sharing and copying dialogs through real screens, with `practicePhone` answering for
 * the native side and the `office` from `showScreen` for the server. A test first sets the answers
 * it needs, then presses buttons by their visible texts, and finally checks the toasts, the sheet,
 * the requests that reached the office or the native calls. Answers have to be set before the
 * press that uses them.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Clipboard } from 'react-native';

import { practicePhone } from '../../../phone/practicePhone';
import { APIS } from '../../core/http/apis';
import { businessCard } from '../../core/session/businessCard';
import { resumeSession } from '../../core/session/session';
import { storage } from '../../core/storage/storage';
import { showScreen } from '../../testing/showScreen';

const COUNT = '/security/personal/updatePersonWechatShareAmount';
const SHEET = '请选择分享平台';

/**
 * Keeps the order in which the phone was called, so `.at(-1)` on the result is the latest call.
 */
const calls = (name: string) => practicePhone.calls.filter(({ method }) => method === name);

/**
 * Chooses no mode before confirming, so it relies on the dialog starting with the one that leads
 * to the target sheet and not to a screen of its own.
 */
async function openTargets() {
  await userEvent.press(screen.getAllByText('独立办公室')[0]);
  await userEvent.press(await screen.findByText('确定'));
  await screen.findByText(SHEET);
}

it('counts only what was sent to WeChat', async () => {
  const office = await showScreen('Gallery', { params: { section: '分享' } });
  await openTargets();

  // Without WeChat the sheet has to stay, since another target may still work, and nothing may be
  // counted.
  practicePhone.answer('isWechatInstalled', false);
  await userEvent.press(screen.getByText('发送好友'));
  expect(await screen.findByText('没有安装微信软件，请您安装微信之后再试')).toBeOnTheScreen();
  expect(screen.getByText(SHEET)).toBeOnTheScreen();
  expect(await office.asked(COUNT)).toHaveLength(0);

  practicePhone.answer('isWechatInstalled');
  // A share that WeChat answers with this error shows a toast, yet it closes the sheet and is
  // counted once.
  practicePhone.answer('shareToTimeline', new Error('-2'));
  await userEvent.press(screen.getByText('分享朋友圈'));
  expect(await screen.findByText('分享失败')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByText(SHEET)).toBeNull());
  await waitFor(async () => expect(await office.asked(COUNT)).toHaveLength(1));

  practicePhone.answer('shareToTimeline');
  await openTargets();
  await userEvent.press(screen.getByText('分享朋友圈'));
  // `toMatchObject` also compares the length of an array, so this demands exactly two counts. The
  // `{}` stands for the earlier one, whose content doesn't matter here.
  await waitFor(async () => expect(await office.asked(COUNT)).toMatchObject([{}, { body: { id: '1001' } }]));
  expect(calls('shareToTimeline').at(-1)?.param).toMatchObject({
    title: '8人间 云澜国际中心店 拎包入住',
    scene: 1,
  });
});

it("opens at once, and shares in the broker's own name if his card can't be loaded", async () => {
  const office = await showScreen('Gallery', { params: { section: '分享' } });
  // With no stored card and the office's answer held back, the card can't arrive yet. So the
  // dialog must open without it, and must not offer to confirm before loading has ended.
  await storage.remove({ key: 'wechatCard' });
  await office.force({ path: APIS.selectWechatCard, status: 'E0001', isHeld: true });
  await userEvent.press(screen.getAllByText('独立办公室')[0]);
  expect(screen.getByText('请选择展示方式')).toBeOnTheScreen();
  expect(screen.queryByText('确定')).toBeNull();
  // Lets the held failure through. The dialog then has to show the position and name of the broker
  // himself.
  await office.release();
  expect(await screen.findByText('区域经理 林知行')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('取消'));
});

it('shares with his card as it is now once the app was started again, or else with the one from before', async () => {
  const office = await showScreen('Setting');
  await storage.save({ key: 'wechatCard', data: { personName: '旧名' }, expires: null });
  // The failure meets only the first `resumeSession`, which must leave the old name in place. The
  // second one gets an answer and replaces it.
  await office.force({ path: APIS.selectWechatCard, http: 500 });
  await resumeSession();
  // Waits for the request, or else the next check could pass just because nothing had been asked
  // yet.
  await waitFor(async () => expect(await office.asked(APIS.selectWechatCard)).toHaveLength(1));
  expect(await businessCard()).toMatchObject({ personName: '旧名' });
  await resumeSession();
  await waitFor(async () => expect(await businessCard()).toMatchObject({ personName: '林知行' }));
});

it('closes the sheet when the broker returns from WeChat', async () => {
  // The spy has to be there before the screen and the sheet subscribe, because `turn` finds their
  // listeners in its recorded calls. It gives each state in turn to all of them.
  const watching = jest.spyOn(AppState, 'addEventListener');
  const turn = (...states: AppStateStatus[]) =>
    act(async () =>
      states.forEach((state) => watching.mock.calls.forEach(([, hear]) => hear(state as never))),
    );
  await showScreen('Gallery', { params: { section: '分享' } });
  await openTargets();
  // A question of the phone, such as the one for the album.
  await turn('inactive', 'active');
  expect(screen.getByText(SHEET)).toBeOnTheScreen();

  // Only 'background' marks the app as away, so this return closes the sheet while the one from
  // 'inactive' above didn't.
  await turn('inactive', 'background', 'active');
  await waitFor(() => expect(screen.queryByText(SHEET)).toBeNull());
});

it('copies the chosen facts, and keeps the choice if copying fails', async () => {
  await showScreen('Gallery', { params: { section: '分享' } });
  await userEvent.press(screen.getAllByText('厂房')[1]);
  await userEvent.press(await screen.findByRole('checkbox', { name: '格局：可定制' }));

  // Fails once only, so the second press of the same button succeeds. The checkbox isn't touched
  // in between: the text without the 格局 line proves that the choice was kept.
  jest.mocked(Clipboard.setString).mockReturnValueOnce(false as never);
  await userEvent.press(screen.getByText('是'));
  expect(await screen.findByText('复制失败，请稍后重试')).toBeOnTheScreen();

  await userEvent.press(screen.getByText('是'));
  expect(await screen.findByText('房源文案已复制到剪贴板')).toBeOnTheScreen();
  expect(Clipboard.setString).toHaveBeenLastCalledWith(
    '星河工业园 3200平米出租\n位置：石岩\n价格：32元/㎡/月\n',
  );
});
