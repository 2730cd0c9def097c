/*
 * Drives the screens that prove a house by message or by evidence, with an office that can be told
 * to refuse or hold requests. The screen tests load a house, push it to a route, press texts as a
 * broker would, and then read the screen or the requests the office was asked. The last test needs
 * no screen: it calls storedProof and sentProof directly.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { goBack, push } from '../../core/navigation/navigation';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { showScreen } from '../../testing/showScreen';
import { sentProof, storedProof } from './evidence/proof';

const user = userEvent.setup();
/**
 * Waits until the text is there and fails otherwise, so at(-1) finds something. If the text occurs
 * several times, the last one in the tree is pressed.
 */
const press = async (text: string) => user.press((await screen.findAllByText(text)).at(-1)!);

async function openFor(route: 'ShortLetter' | 'AdduceEvidence', roomId: string, more = {}) {
  const office = await showScreen('Setting');
  // The id decides the request: 100036 loads by getRoomKivDetail, while an id above 100900 loads
  // by getSaleRoomKivDetail.
  const path = Number(roomId) > 100_900 ? APIS.getSaleRoomKivDetail : APIS.getRoomKivDetail;
  const house = await get(path, { roomId });
  // Fields in `more` replace those of the loaded house, which lets a test choose a
  // verifyStatusEnum.
  await act(() => push(route, { roomKivDetail: { ...house, ...more } }));
  return office;
}

it('sends a message every five minutes by the clock, also when the phone has slept', async () => {
  const office = await openFor('ShortLetter', '100036');
  const sent = async () => (await office.asked(APIS.sendVerifySms)).length;
  await office.force({ path: APIS.sendVerifySms, result: false });
  await press('发送短信');
  expect(await screen.findByText('短信发送失败，请稍后再试')).toBeOnTheScreen();
  await press('发送短信');
  expect(await screen.findByText(/^发送成功/)).toBeOnTheScreen();
  await press('重新发送');
  expect(await screen.findByText('每5分钟可重新发送短信，请勿频繁操作')).toBeOnTheScreen();
  // The refused and the accepted message make two. The press on 重新发送 adds none, and the refused
  // one did not start the five minutes.
  expect(await sent()).toBe(2);

  // Keeps the real function, since a mock that called Date.now itself would call itself without
  // end.
  const now = Date.now;
  // Five minutes are 300 seconds, so the clock lands two seconds past them. No timer is advanced,
  // so a countdown that counts ticks would fail here.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 302_000);
  // The press is inside, so each retry presses again until the third request has gone out.
  await waitFor(async () => {
    await press('重新发送');
    expect(await sent()).toBe(3);
  });
  clock.mockRestore();
});

it('checks a code while the text is still being sent, and shows the fault of one beside it', async () => {
  const office = await openFor('ShortLetter', '100036');
  // The answer is held until release() below, so the first codes are entered while the message is
  // still pending.
  await office.force({ path: APIS.sendVerifySms, isHeld: true });
  await press('发送短信');
  await press('输入验证码');
  await user.type(await screen.findByLabelText('验证码'), '1234');
  await press('确定');
  // Four digits send no request. The digit typed next is appended, and 12345 is sent and refused.
  expect(await office.asked(APIS.verifyRoomSms)).toHaveLength(0);
  await user.type(screen.getByLabelText('验证码'), '5');
  await press('确定');
  expect(await screen.findByText('验证码错误')).toBeOnTheScreen();
  await office.release();
  await screen.findByText(/^发送成功/);
  const [{ code }] = await office.see<{ code: string }[]>('sms');
  // Typing appends, so without this the right code would follow the wrong 12345.
  await user.clear(screen.getByLabelText('验证码'));
  await user.type(screen.getByLabelText('验证码'), code);
  await press('确定');
  expect(await screen.findByText('房源验真成功！')).toBeOnTheScreen();
});

it('takes evidence only if it is needed, and says when it was not accepted', async () => {
  const office = await openFor('AdduceEvidence', '100036', { verifyStatusEnum: '' });
  expect(await screen.findByText('该房源已通过验真，无需再提交证据')).toBeOnTheScreen();
  await act(goBack);

  const house = await get(APIS.getSaleRoomKivDetail, { roomId: '100991' });
  await act(() => push('AdduceEvidence', { roomKivDetail: house }));
  await screen.findByText(/请补充能看清门牌号/);
  const supplement = () => screen.getByRole('button', { name: '补充证据' });
  // Nothing has been changed yet; removing a recording below is what enables the button.
  expect(supplement()).toBeDisabled();
  await user.press(screen.getByLabelText('移除录音1'));
  await office.force({ path: APIS.complaintRoomProof, result: false });
  await user.press(supplement());
  expect(await screen.findByText('提交失败，请稍后再试')).toBeOnTheScreen();
  // A refused proof must leave the button usable, so that the broker can try again.
  expect(supplement()).toBeEnabled();
});

it.each(['TO_AUDIT', 'TO_DOUBLE_AUDIT'])(
  'calls no house proved that is in audit without a proof of its own: %s',
  async (verifyStatusEnum) => {
    await openFor('AdduceEvidence', '100036', { verifyStatusEnum });
    expect(await screen.findByRole('button', { name: '证据审核中' })).toBeDisabled();
  },
);

it('sends a stored recording back unchanged, and a new one with the person who was called', () => {
  const stored = { url: '/1.wav', fileTypeEnum: 'AUDIO', followId: '7', more: '林先生138****0001' } as const;
  const { recordings, ...proof } = storedProof({ id: 'V1', audioModels: [{ ...stored, id: '3' } as never] });
  // Its id should come out as followId 8 and audioFileUrl as url. Name and phone are joined to
  // 林先生138****0001, the same text as `more` of the stored one.
  const call = { id: '8', audioFileUrl: '/2.wav', contactName: '林先生', phone: '138****0001' };
  const { audioModels } = sentProof({ roomId: '1' } as RoomRecord, {
    ...proof,
    recordings: [...recordings, call],
  });
  expect(audioModels).toEqual([
    expect.objectContaining(stored),
    expect.objectContaining({ ...stored, url: '/2.wav', followId: '8' }),
  ]);
});
