import { APIS } from '../../../core/http/apis';
import { get } from '../../../core/http/request';
import { isSecret } from '../../../core/secrets';
import { loadPerson } from '../../../core/session/person';
import { isSame } from '../../../widgets/forms/record/edits';
import type { ContractHouse } from '../contractHouse';
import { type EntrustFields, storedEntrust } from './entrustFields';

/** Returns what the broker has entrusted himself, as long as the office hasn't decided on it. */
export async function findOwn({ roomNo }: ContractHouse, signal: AbortSignal) {
  const [found, { id }] = await Promise.all([get(APIS.getRoomEntrust, { id: roomNo }, signal), loadPerson()]);
  if (!found || found.operatorId !== id || found.entrustStatusEnum !== 'TO_AUDIT') return undefined;
  return storedEntrust(found);
}

const facts = [
  'exclusiveEntrust',
  'roomPropertyNumber',
  'realEstateProvince',
  'realEstateDate',
  'realEstateNumber',
  'ownersCardId',
  'businessLicense',
  'entrustPrice',
  'propertyPrice',
  'evaluationPrice',
  'entrustStartime',
  'entrustEndtime',
  'remark',
] as const satisfies (keyof EntrustFields)[];

/**
 * Whether the office has what was sent. It files the pictures anew, and after a restart the phone doesn't know the
 * owner's card number any more.
 */
export const isSameEntrust = (found: EntrustFields, sent: EntrustFields) =>
  facts.every((field) => isSame(field, found, sent) || (isSecret(field) && !sent[field]));
