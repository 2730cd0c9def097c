import { APIS } from '../../../core/http/apis';
import { Missing, needed } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import { contractDay } from '../../../core/time/dates';
import { isFigure } from '../../../core/tool/numbers';
import {
  type EntrustGroups,
  type EntrustImage,
  type EntrustImageType,
  type RoomEntrustRecord,
  type SentEntrust,
} from '../../../domain/contracts/saleContracts';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import type { Shape } from '../../../widgets/forms/record/edits';
import { isSamePicture } from '../isSamePicture';

export type EntrustFields = Omit<SentEntrust, 'confirmEnum' | 'CardIdData'> &
  EntrustGroups & {
    /** The owner has the newer kind of certificate (不动产权证). */
    isRealEstate: boolean;
    /** The house belongs to a company. */
    isCompany: boolean;
  };

export type Group = keyof EntrustGroups;

/** The kinds of pictures in each group, with their names there. */
export const imageKinds = {
  propertyData: [
    { id: 'PROPERTY', name: '房产证' },
    { id: 'PROPERTY_OTHER', name: '其他' },
  ],
  evaluationData: [
    { id: 'POWER_OF_ATTORNEY', name: '委托书' },
    { id: 'POWER_OTHER', name: '其他' },
  ],
  cardIdData: [{ id: 'IDCARD', name: '' }],
  checkRecordData: [{ id: 'CHECK_RECORD', name: '' }],
  powerContractData: [{ id: 'POWER_CONTRACT', name: '' }],
} as const satisfies Record<Group, readonly { id: EntrustImageType; name: string }[]>;

export const groups = Object.keys(imageKinds) as Group[];

const sorted = (take: (group: Group) => EntrustImage[]) =>
  Object.fromEntries(groups.map((group) => [group, take(group)])) as EntrustGroups;

/** The owner is still unknown. */
export const newEntrust = (
  { roomNo, roomId, cityCode }: Pick<RoomRecord, 'roomNo' | 'roomId'> & Partial<RoomRecord>,
  exclusiveEntrust: boolean,
): EntrustFields => ({
  roomNo,
  roomId,
  exclusiveEntrust,
  realEstateProvince: cityCode === 'LANGFANG' ? '冀' : '粤',
  ...sorted(() => []),
  isRealEstate: false,
  isCompany: false,
});

const figure = (number: number | null) => (isFigure(number) ? String(number) : null);

export function storedEntrust(record: RoomEntrustRecord): EntrustFields {
  const imagesOf = (group: Group) =>
    (record.entrustImages ?? []).flatMap((image) => {
      const kind = imageKinds[group].find(({ id }) => id === image.entrustImageTypeEnum);
      return kind ? [{ ...image, entrustImageTypeEnumDesc: kind.name || null }] : [];
    });
  return {
    ...record,
    ...sorted(imagesOf),
    entrustPrice: figure(record.entrustPrice),
    propertyPrice: figure(record.propertyPrice),
    evaluationPrice: figure(record.evaluationPrice),
    entrustStartime: contractDay(record.entrustStartime),
    entrustEndtime: contractDay(record.entrustEndtime),
    isRealEstate: !!record.realEstateNumber,
    isCompany: !!record.businessLicense,
  };
}

type Entrusted = Pick<RoomRecord, 'roomNo'>;

/** Fails if a colleague has ended the entrustment while the broker still sees the house as it was. */
export const loadRecord = async ({ roomNo }: Entrusted, signal?: AbortSignal) =>
  needed(await get(APIS.getRoomEntrust, { id: roomNo }, signal), '该房源的委托已失效');

export const loadEntrust = async (house: Entrusted, signal?: AbortSignal) =>
  storedEntrust(await loadRecord(house, signal));

/** Loads the entrustment of an open form again. Fails if another broker's has taken its place. */
export async function loadSame(known: EntrustFields, signal: AbortSignal) {
  const now = await loadEntrust(known, signal);
  if (now.operatorId !== known.operatorId) throw new Missing('该委托已被其他经纪人的委托替换');
  return now;
}

/**
 * Empties the facts and kinds of pictures that don't fit another certificate, owner or kind of entrustment.
 */
export function followEntrust(form: EntrustFields, _changed: object, before: EntrustFields): EntrustFields {
  const isOther = (field: keyof EntrustFields) => form[field] !== before[field];
  const unnamed = (images: EntrustImage[]) =>
    images.map((image) => ({ ...image, entrustImageTypeEnum: null, entrustImageTypeEnumDesc: null }));
  return {
    ...form,
    ...(isOther('isRealEstate') && {
      roomPropertyNumber: null,
      realEstateNumber: null,
      realEstateDate: null,
    }),
    ...(isOther('isCompany') && { ownersCardId: null, businessLicense: null }),
    ...(isOther('exclusiveEntrust') && {
      propertyData: unnamed(form.propertyData),
      evaluationData: unnamed(form.evaluationData),
    }),
  };
}

/** Licences have capital letters only. In the box they would end a word that is being written. */
export const completed = (form: EntrustFields): EntrustFields => ({
  ...form,
  businessLicense: form.businessLicense && form.businessLicense.toUpperCase(),
});

/** What of an entrustment belongs together when two brokers change it at the same time. */
export const shape: Shape<EntrustFields> = {
  follow: followEntrust,
  lists: Object.fromEntries(groups.map((group) => [group, isSamePicture])),
  together: [
    ['isRealEstate', 'roomPropertyNumber', 'realEstateProvince', 'realEstateDate', 'realEstateNumber'],
    ['isCompany', 'ownersCardId', 'businessLicense'],
    ['entrustStartime', 'entrustEndtime'],
    // The kinds of their pictures depend on it.
    ['exclusiveEntrust', 'propertyData', 'evaluationData'],
  ],
};

/** Of the pictures in an accepted exclusive entrustment, only the kinds can change. */
const fixed = { propertyData: isSamePicture, evaluationData: isSamePicture };
const open = ['realEstateDate', 'remark', ...Object.keys(fixed)];

/** An accepted exclusive entrustment, of which hardly anything can be changed. */
export const lockedShape = (start: EntrustFields): Shape<EntrustFields> => ({
  fixed,
  given: (Object.keys(start) as (keyof EntrustFields)[]).filter((field) => !open.includes(field)),
});
