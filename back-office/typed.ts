import { Refusal } from './answers.ts';

/** A number that a broker has typed. Null if he has left the field empty. */
export function typedNumber(text: string | null | undefined) {
  const number = text ? Number(text) : null;
  if (Number.isNaN(number)) throw new Refusal('E0001', '请输入正确的数字');
  return number;
}

/** Refuses a moment that was read from no time. */
export function needTime(moment: number) {
  if (Number.isNaN(moment)) throw new Refusal('E0001', '请选择正确的时间');
  return moment;
}
