/*
 * Opens the note picker from another screen and follows it up to the answer, with forced replies
 * to the complaint check. First the check reports a complaint, and a press must bring up the
 * message without an answer. Then the check is clear, and the picker must close and answer exactly
 * once.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { navigationRef } from '../../core/navigation/navigation';
import { openPicker } from '../../core/navigation/openPicker';
import { showScreen } from '../../testing/showScreen';

it('answers with a note and its writer, unless there is already a complaint about it', async () => {
  const office = await showScreen('Setting');
  const answer = jest.fn();
  const house = { actualUseEnum: 'BUILDING', leaseTypeEnum: 'RENT' } as const;
  await act(async () =>
    openPicker('NoteCheckBoxList', { roomKivDetail: { roomNo: 'ZB100003' }, ...house }, answer),
  );
  const [first] = await screen.findAllByRole('radio');
  await office.force({ path: APIS.checkNoteVerify, result: true });
  await userEvent.press(first);
  expect(await screen.findByText('该笔记已被投诉，正在处理中')).toBeOnTheScreen();
  expect(answer).not.toHaveBeenCalled();

  // The reply is held until `release`, so both presses happen while the check is still under way.
  // This is what gives the single call expected below its meaning.
  await office.force({ path: APIS.checkNoteVerify, result: false, isHeld: true });
  await userEvent.press(first);
  await userEvent.press(first);
  await office.release();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Setting'));
  expect(answer).toHaveBeenCalledTimes(1);
  const [{ roomNoteId, operatorId, operatorPhone }] = (await get(APIS.pageNoteList, { roomNo: 'ZB100003' }))!
    .items;
  // Makes sure that there is a phone number at all before it is compared with the one in the
  // answer.
  expect(operatorPhone).toMatch(/^138/);
  expect(answer.mock.calls[0][0]).toMatchObject({ roomNoteId, operatorId, operatorPhone });
});
