import { APIS } from '../../../core/http/apis';
import { needed } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import { formatDate } from '../../../core/time/dates';
import type {
  EntrustGroups,
  EntrustImage,
  EntrustImageType,
  RoomEntrustRecord,
  SentEntrust,
} from '../../../domain/contracts/saleContracts';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import type { Merging } from '../../../widgets/forms/newest/overNewest';
import { pictureEntries } from '../pictureEntries';

/** An entrustment as its form holds it. */
export type EntrustFields = Omit<SentEntrust, 'confirmEnum' | 'CardIdData'> &
  EntrustGroups & {
    /** Which of the two certificates the owner has. */
    isRealEstate: boolean;
    /** A company owns the house. */
    isCompany: boolean;
  };

export type Group = keyof EntrustGroups;

/** The kinds of picture that each group takes, with what they are called there. */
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

/** Who owns the house has yet to be told. */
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

const figure = (number: number | null) => (typeof number === 'number' ? String(number) : null);
const day = (time: number | null) => (time ? formatDate(time, 'yyyy-MM-dd') : null);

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
    entrustStartime: day(record.entrustStartime),
    entrustEndtime: day(record.entrustEndtime),
    isRealEstate: !!record.realEstateNumber,
    isCompany: !!record.businessLicense,
  };
}

type Entrusted = Pick<RoomRecord, 'roomNo'>;

/** A colleague may have ended it, and the house still be on screen as it was. */
export const loadRecord = async ({ roomNo }: Entrusted, signal?: AbortSignal) =>
  needed(await get(APIS.getRoomEntrust, { id: roomNo }, signal), '该房源的委托已失效');

export const loadEntrust = async (house: Entrusted, signal?: AbortSignal) =>
  storedEntrust(await loadRecord(house, signal));

/** Another certificate, owner or kind of entrustment asks for other facts and other pictures. */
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

/** What the form needs to know when somebody else has changed the same entrustment. */
export const merging: Merging<EntrustFields> = {
  follow: followEntrust,
  lists: Object.fromEntries(groups.map((group) => [group, pictureEntries])),
};
