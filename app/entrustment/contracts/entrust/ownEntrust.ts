import { APIS } from '../../../core/http/apis';
import { get } from '../../../core/http/request';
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

/** Whether two entrustments say the same. The office files their pictures anew. */
export const isSameEntrust = (one: EntrustFields, other: EntrustFields) =>
  facts.every((field) => isSame(field, one, other));
