/*
 * Checks that `usePraise` ends up showing the same count as the server when the answer to a praise
 * is lost.
 */
import { act, renderHook } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { showScreen } from '../../testing/showScreen';
import { usePraise } from './usePraise';

// The numbers are how many status requests fail and how often he presses. In the second case the
// first press fails with a message; the second must find that the praise has counted and not send
// it again, as that would take it back.
it.each([
  ['the note tells that it has counted', 0, 1],
  ['the note couldn’t be asked either, and he presses again', 1, 2],
])('keeps a press whose answer was lost if %s', async (_, failures, presses) => {
  const office = await showScreen('Setting');
  const [note] = (await get(APIS.pageNoteList, { roomNo: 'ZB100003' })).items;
  const { result } = await renderHook(() => usePraise({ note, house: { leaseTypeEnum: 'RENT' } }));
  await office.force({ path: APIS.saveRoomNoteComment, isLost: true });
  if (failures) await office.force({ path: APIS.selectRoomNoteCollect, http: 504 });
  const told: string[] = [];
  // Reads `result.current` at each press, so the second one uses the hook's state after the first.
  // Collecting the message also keeps the rejection from ending the test.
  const press = () => result.current.praise().catch(({ message }) => void told.push(message));
  for (let count = 0; count < presses; count++) await act(press);
  expect(told).toHaveLength(failures);
  const now = await get(APIS.selectRoomNoteCollect, { roomNoteId: note.roomNoteId });
  expect(now?.praiseAmount).not.toBe(note.praiseAmount);
  expect(result.current.note.praiseAmount).toBe(now?.praiseAmount);
});
