/*
 * Checks that a change without an answer makes others reload twice: on the timeout and on the late
 * answer.
 */
import { Unanswered } from './failures';
import { thenTell } from './thenTell';

it('tells others again when the answer comes late, and never what it was', async () => {
  const tellOthers = jest.fn();
  const late = Promise.resolve({ orderId: '7' });
  const failure = Unanswered.whileGoingOn('网络超时', late);
  await expect(thenTell(Promise.reject(failure), tellOthers)).rejects.toBe(failure);
  await late;
  // Each empty list is one call without arguments.
  expect(tellOthers.mock.calls).toEqual([[], []]);
});
