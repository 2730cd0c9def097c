import type { PersonRecord } from '../../domain/persons/persons';
import type { WechatCardRecord } from '../../domain/persons/wechatCard';
import { APIS } from '../http/apis';
import { get } from '../http/request';
import { loadOr, storage } from '../storage/storage';
import { loadPerson } from './person';

/** Updates the card on the phone, which sharing and posters read. If that fails, the old one stays. */
export const refreshBusinessCard = (person: Partial<PersonRecord>) =>
  loadBusinessCard(person).catch(() => undefined);

/** Loads the card from the server and stores it on the phone. */
export async function loadBusinessCard({ shortId }: Partial<PersonRecord>, signal?: AbortSignal) {
  const card = await get(APIS.selectWechatCard, { id: shortId }, signal);
  if (card) await storage.save({ key: 'wechatCard', data: card, expires: null });
  return card;
}

/**
 * The card on the phone, or else from the server, or else what the phone knows of the broker himself: without it
 * customers don't learn who writes to them.
 */
export async function businessCard(): Promise<WechatCardRecord> {
  const kept = await loadOr<WechatCardRecord | null>('wechatCard', null);
  if (kept) return kept;
  const person = await loadPerson();
  const { id: personId, name: personName, photoUrl, squarePhotoUrl } = person;
  return (await refreshBusinessCard(person)) ?? { personId, personName, photoUrl, squarePhotoUrl };
}
