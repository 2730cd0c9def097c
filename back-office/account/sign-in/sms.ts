import { now } from '../../calendar.ts';
import type { Office } from '../../office.ts';

type Message = { phone: string; code: string; text: string; time: string; used: boolean };

export const openMessages = () => ({
  /** The text messages that went out, oldest first. Testers read them in place of a phone. */
  sms: [] as Message[],
});

/** Sends a code. Codes follow one another, so that a test meets the same ones every time. */
export function sendCode({ account: { sms } }: Office, phone: string, { digits = 6, use = '' } = {}) {
  const least = 10 ** (digits - 1);
  const code = String(least + (((sms.length + 1) * 104729) % (9 * least)));
  sms.push({ phone, code, text: `【Velmora】${use}验证码${code}，5分钟内有效。`, time: now(), used: false });
}

/** Whether this is the code last sent to the phone. A code works once. */
export function acceptsCode({ account: { sms } }: Office, phone: string, code: unknown) {
  const last = sms.findLast((message) => message.phone === phone);
  if (!last || last.used || last.code !== String(code)) return false;
  last.used = true;
  return true;
}
