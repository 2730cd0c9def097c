import { now } from '../../calendar.ts';
import type { Office } from '../../office.ts';

type Message = { phone: string; code: string; text: string; time: string; used: boolean };

export const openMessages = () => ({
  /** Text messages that were sent, oldest first. Testers read them here, as no phone gets them. */
  sms: [] as Message[],
});

/** Codes follow from how many were sent before, so that tests get the same ones in every run. */
export function sendCode({ account: { sms } }: Office, phone: string, { digits = 6, use = '' } = {}) {
  const least = 10 ** (digits - 1);
  const code = String(least + (((sms.length + 1) * 104729) % (9 * least)));
  sms.push({ phone, code, text: `【Velmora】${use}验证码${code}，5分钟内有效。`, time: now(), used: false });
}

/** Whether this is the last code that was sent to the phone. Each code works once. */
export function acceptsCode({ account: { sms } }: Office, phone: string, code: unknown) {
  const last = sms.findLast((message) => message.phone === phone);
  if (!last || last.used || last.code !== String(code)) return false;
  last.used = true;
  return true;
}
