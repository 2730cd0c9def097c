/*
 * Checks the date helpers against local dates built from parts, so the expected texts hold in
 * whatever zone the run takes place. Only the contract day starts from a fixed instant, because it
 * must come out as China's day everywhere.
 */
import { contractDay, formatDate, handleDate } from './dates';

/**
 * A Tuesday in the first quarter: months count from 0, so 2 is March. Its one-digit parts show
 * where a doubled letter pads.
 */
const morning = new Date(2024, 2, 5, 9, 7, 3, 45);

it.each([
  ['yyyy-MM-dd hh:mm:ss', '2024-03-05 09:07:03'],
  ['yyyy年MM月dd日', '2024年03月05日'],
  ['yy/M/d', '24/3/5'],
  ['第q季度 w ww www', '第1季度 二 ww www'],
  ['ww', '周二'],
  ['wwww', '星期二'],
  ['m:s.S', '7:3.45'],
])('writes a date as %s', (pattern, text) => {
  expect(formatDate(morning.getTime(), pattern)).toBe(text);
});

it.each([
  ['a time that comes as a text', String(morning.getTime()), '2024-03-05 09:07:03'],
  ['a written time', '2024年3月5日 9:07', '2024-03-05 09:07:00'],
  ['no time', null, ''],
  ['an invalid date', NaN, ''],
  ['a word', '待定', ''],
])('reads %s', (_, time, text) => {
  expect(formatDate(time, 'yyyy-MM-dd hh:mm:ss')).toBe(text);
});

/**
 * This is 16:00 UTC on 4 January. The eight hours that `contractDay` adds carry it to the 5th.
 */
const newDay = Date.parse('2026-01-05T00:00:00+08:00');

// 8.7e15 ms lies beyond the last moment that a Date can hold (8.64e15), where `toISOString` would
// throw. '0' is too short for a time in ms and has no day.
it.each([
  [newDay, '2026-01-05'],
  [String(newDay), '2026-01-05'],
  ['2026-01-05 00:00:00', '2026-01-05'],
  ['待定', null],
  ['0', null],
  [8.7e15, null],
  [null, null],
])('takes %p for the contract day %p', (time, day) => expect(contractDay(time)).toBe(day));

describe('how long ago something was', () => {
  const at = (hours: number, minutes: number, day = 5) => new Date(2024, 2, day, hours, minutes);
  it.each([
    ['just now', at(12, 0), at(11, 57), '1分钟前'],
    ['by a clock that runs ahead', at(12, 0), at(12, 1), '1分钟前'],
    ['minutes ago', at(12, 0), at(11, 55), '5分钟前'],
    ['nearly an hour ago', at(12, 0), at(11, 1), '59分钟前'],
    ['hours ago', at(12, 0), at(9, 30), '2小时前'],
    ['minutes ago, but yesterday', at(0, 1), at(23, 59, 4), '2024-03-04 23:59'],
  ])('%s', (_, now, time, text) => {
    expect(handleDate(time, now.getTime())).toBe(text);
  });
});
