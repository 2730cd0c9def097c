import type { AxiosResponse } from 'axios';

import { tellPractice } from '../../../phone/practice/tellPractice';
import { practiceOfficeHost } from '../practiceOfficeHost';

/** In ms. What the office sent earlier isn't this request's. */
const JUST_SENT = 10_000;

/** No phone gets the practice office's text messages. After a request that sends one, the broker reads it here. */
export function tellTextMessage({ config: { baseURL, url }, headers }: AxiosResponse) {
  if (!baseURL?.startsWith(practiceOfficeHost + '/') || !/\/send\w*Sms\w*$/.test(url ?? '')) return;
  // By the office's clock, unless the browser keeps that to itself.
  const answeredAt = Date.parse(headers.date) || Date.now();
  fetch(practiceOfficeHost + '/practice/sms')
    .then((reply) => reply.json())
    .then((messages: { text: string; sentAt: number }[]) => {
      const newest = messages.at(-1);
      if (newest && answeredAt - newest.sentAt < JUST_SENT)
        tellPractice('手机会收到短信', newest.text, { isToCopy: true });
    })
    .catch(() => {});
}
