/*
 * Lets `http` answer with a fixed reply and checks two things for each: which toasts the broker
 * sees, and whether the call returns or throws.
 */
import { listen } from '../events';
import { http } from '../http/client';
import { getHoursAttrDataCount, getSwitchConfig } from './officeLimits';

const switches = { numberStatus: 'DISABLED' };

// Each row holds a title, the call, the reply, the expected toasts and the outcome. A count of 0
// is a valid figure, and `undefined` there means success without a result.
it.each([
  ['the switches', getSwitchConfig, { status: 'C0000', result: switches }, [], switches],
  ['no switches', getSwitchConfig, { status: 'C0000', result: null }, ['获取开关配置失败'], 'fails'],
  ['a refusal', getSwitchConfig, { status: 'E0001', message: '系统繁忙' }, ['获取开关配置失败'], 'fails'],
  [
    'a count',
    getHoursAttrDataCount,
    { status: 'C0000', result: { lookRoomCount: 0 } },
    ['今日还可查看0套'],
    undefined,
  ],
  ['no count', getHoursAttrDataCount, { status: 'C0000', result: {} }, [], 'fails'],
  ['a refusal', getHoursAttrDataCount, { status: 'E0001', message: '系统繁忙' }, ['系统繁忙'], 'fails'],
])('tells the broker about %s', async (_, look, reply, told, outcome) => {
  http.defaults.adapter = async (config) => ({
    data: reply,
    status: 200,
    statusText: 'OK',
    headers: {},
    config,
  });
  const toasts: string[] = [];
  const stop = listen('globalToastShow', ({ text }) => toasts.push(text));

  // A failure becomes a plain value, so one comparison serves both outcomes.
  expect(await look().catch(() => 'fails')).toEqual(outcome);
  expect(toasts).toEqual(told);
  stop();
});
