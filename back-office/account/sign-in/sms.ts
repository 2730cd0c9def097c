import { MINUTE, now } from '../../calendar.ts';
import type { Office } from '../../office.ts';

type Message = { phone: string; code: string; text: string; time: string; sentAt: number; used: boolean };

const MINUTES_VALID = 5;

export const openMessages = () => ({
  /** Text messages that were sent, oldest first. Testers read them here, as no phone gets them. */
  sms: [] as Message[],
});

/** Codes follow from how many were sent before, so that tests get the same ones in every run. */
export function sendCode({ account: { sms } }: Office, phone: string, { digits = 6, use = '' } = {}) {
  const least = 10 ** (digits - 1);
  const code = String(least + (((sms.length + 1) * 104729) % (9 * least)));
  const text = `【Velmora】${use}验证码${code}，${MINUTES_VALID}分钟内有效。`;
  sms.push({ phone, code, text, time: now(), sentAt: Date.now(), used: false });
}

/** Whether this is the last code that was sent to the phone. Each code works once, for a few minutes. */
export function acceptsCode({ account: { sms } }: Office, phone: string, code: unknown) {
  const last = sms.findLast((message) => message.phone === phone);
  if (!last || last.used || last.code !== String(code)) return false;
  if (Date.now() - last.sentAt > MINUTES_VALID * MINUTE) return false;
  last.used = true;
  return true;
}
