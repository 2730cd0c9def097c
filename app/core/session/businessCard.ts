import type { PersonRecord } from '../../domain/persons/persons';
import type { WechatCardRecord } from '../../domain/persons/wechatCard';
import { APIS } from '../http/apis';
import { get } from '../http/request';
import { loadOr, storage } from '../storage/storage';
import { loadPerson } from './person';

/** Share and poster screens read the stored card. A failure leaves it as it is. */
export const refreshBusinessCard = (person: Partial<PersonRecord>) =>
  loadBusinessCard(person).catch(() => undefined);

/** The business card as the server has it now. It is kept on the phone, too. */
export async function loadBusinessCard({ shortId }: Partial<PersonRecord>, signal?: AbortSignal) {
  const card = await get(APIS.selectWechatCard, { id: shortId }, signal);
  if (card) await storage.save({ key: 'wechatCard', data: card, expires: null });
  return card;
}

/** The card on the phone. Where it is missing, it is asked for again: without it customers don't learn who writes. */
export async function businessCard(): Promise<WechatCardRecord> {
  const kept = await loadOr<WechatCardRecord | null>('wechatCard', null);
  return kept ?? (await refreshBusinessCard(await loadPerson())) ?? {};
}
