/*
 * Checks what a broker hears if he stops waiting while his position is being changed. Each case
 * cuts the wait short just after the request has gone out, then compares the toasts with the one
 * expected and loads the person again to see which position he holds.
 */
import type { AxiosAdapter } from 'axios';

import { listen } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { http } from '../../core/http/client';
import { Unanswered } from '../../core/http/failures';
import { loadPerson } from '../../core/session/person';
import { showScreen } from '../../testing/showScreen';
import { changePosition, otherPositions } from './changePosition';

// Each row gives the end of the test's title, the forced answer, the only toast expected and the
// position held afterwards.
it.each([
  ['is taken', {}, '切换职位：已切换到启明一组-行政助理', '行政助理'],
  ['is taken without an answer', { isLost: true }, '切换职位：已切换到启明一组-行政助理', '行政助理'],
  ['is refused', { status: 'E0001', message: '该职位已停用' }, '切换职位：该职位已停用', '区域经理'],
])('tells a broker who has stopped waiting that the position %s', async (_, answer, told, held) => {
  const toasts: string[] = [];
  const stop = listen('globalToastShow', ({ text }) => toasts.push(text));
  const office = await showScreen('Setting');
  const assistant = otherPositions(await loadPerson()).find(
    ({ positionName }) => positionName === '行政助理',
  );
  await office.force({ path: APIS.changePosition, ...answer });
  const waiting = new AbortController();
  const send = http.defaults.adapter as AxiosAdapter;
  // Sends first and aborts second, so the request is already under way when the wait ends.
  http.defaults.adapter = (config) => {
    const answered = send(config);
    if (config.url === APIS.changePosition) waiting.abort(new Unanswered('已停止等待'));
    return answered;
  };
  // A rejection is ignored here, since the toasts and the position are what counts.
  await changePosition(assistant!, waiting.signal).catch(() => {});
  // Compares the whole list, so a message told twice fails as well.
  expect(toasts).toEqual([told]);
  expect((await loadPerson()).positionName).toBe(held);
  stop();
});
