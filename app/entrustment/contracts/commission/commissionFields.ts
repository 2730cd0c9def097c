/*
 * Translates a sales contract from the office's record into the fields of the form, and back into
 * what is sent. On the way in, pictures are split into two lists by kind and times become days; on
 * the way out, both are put back. A change also needs the fields as they were stored, to find out
 * which files are new and which are gone.
 */
import { APIS } from '../../../core/http/apis';
import { needed } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import { contractDay } from '../../../core/time/dates';
import { getArrDifSameValue } from '../../../core/tool/arrays';
import {
  type CommitteeImage,
  type CommitteeImageType,
  type JoiningImage,
  type SaleCommitteeRecord,
  type SentCommittee,
  type SentCommitteeEdit,
} from '../../../domain/contracts/saleContracts';
import { typed } from '../../../domain/house-entry/typed';
import { isSame } from '../../../widgets/forms/record/edits';
import type { ContractHouse } from '../contractHouse';
import type { Term } from '../term';

/** The fields of the form for a sales contract. */
export type CommissionFields = Omit<SentCommittee, 'committeeStarttime' | 'committeeEndtime' | 'images'> &
  Term & { propertyData: CommitteeImage[]; qrCodeData: CommitteeImage[] };

/**
 * What `isSameContract` compares. A field that isn't listed here can differ without being noticed.
 */
const facts = [
  'saleCommitteeTypeEnum',
  'propertyNumber',
  'committeePrice',
  'certificationNumber',
  'entrustStartime',
  'entrustEndtime',
] as const satisfies (keyof CommissionFields)[];

/**
 * Only files of these kinds get into the form. Another kind would also need its own list in
 * `storedCommission` and in `filesIn`.
 */
export const fileKinds = {
  CONTRACT: '委卖出售合同',
  QR_CODE: '房协二维码',
} as const satisfies Partial<Record<CommitteeImageType, string>>;

export const newCommission = ({ roomNo, roomId }: ContractHouse): CommissionFields => ({
  roomNo,
  roomId,
  propertyData: [],
  qrCodeData: [],
});

export async function loadCommittee({ committeeId }: ContractHouse, signal?: AbortSignal) {
  const contract = await get(APIS.getSaleCommitteeDetail, { id: committeeId ?? '' }, signal);
  // A notice may lead here long after the contract has ended.
  return needed(contract, '该房源的委卖已撤销，无需再修改');
}

/**
 * The office's two times are taken out of the rest, so that the term exists only once, under the
 * form's names. Missing pictures give two empty lists.
 */
export function storedCommission({ images, ...record }: SaleCommitteeRecord): CommissionFields {
  const { committeePrice, committeeStarttime, committeeEndtime, ...more } = record;
  const filesOf = (kind: keyof typeof fileKinds) =>
    (images ?? [])
      .filter(({ committeeImageTypeEnum }) => committeeImageTypeEnum === kind)
      .map((image) => ({ ...image, committeeImageTypeEnumDesc: fileKinds[kind] }));
  return {
    ...more,
    committeePrice: typed(committeePrice),
    entrustStartime: contractDay(committeeStarttime),
    entrustEndtime: contractDay(committeeEndtime),
    propertyData: filesOf('CONTRACT'),
    qrCodeData: filesOf('QR_CODE'),
  };
}

/** Whether two forms say the same. The office files their pictures anew. */
export const isSameContract = (one: CommissionFields, other: CommissionFields) =>
  facts.every((field) => isSame(field, one, other));

const filesIn = ({ propertyData, qrCodeData }: CommissionFields) => [...propertyData, ...qrCodeData];

/**
 * Fields are named one by one instead of spread, because a form made from a stored contract also
 * holds whatever else the record had.
 */
export const sentCommission = (form: CommissionFields): SentCommittee => ({
  saleCommitteeTypeEnum: form.saleCommitteeTypeEnum,
  propertyNumber: form.propertyNumber,
  committeePrice: form.committeePrice,
  certificationNumber: form.certificationNumber,
  committeeStarttime: form.entrustStartime,
  committeeEndtime: form.entrustEndtime,
  roomNo: form.roomNo,
  roomId: form.roomId,
  images: filesIn(form),
});

/**
 * Repeats the kind under a second name, so a new 'CONTRACT' file has it both as
 * `committeeImageTypeEnum` and as `entrustImageTypeEnum`.
 */
const joining = (file: CommitteeImage): JoiningImage => ({
  ...file,
  entrustImageTypeEnum: file.committeeImageTypeEnum,
  entrustImageTypeEnumDesc: file.committeeImageTypeEnumDesc,
});

/**
 * The stored contract also has the evidence of a revocation. The form doesn't show that and must not remove
 * it.
 */
export function changedCommission(form: CommissionFields, stored: CommissionFields): SentCommitteeEdit {
  // A file with an id is already stored, one without is new. If 0 and 1 are stored and the broker
  // replaces 0, `images` has the new file and 1, `saveImages` only the new one, and `deleteImages`
  // only 0.
  const images = filesIn(form).map((file) => (file.id ? file : joining(file)));
  return {
    ...sentCommission(form),
    images,
    committeeId: form.committeeId,
    revoke: form.revoke,
    revokeRemark: form.revokeRemark,
    saveImages: images.filter(({ id }) => !id),
    deleteImages: getArrDifSameValue(images, filesIn(stored)),
  };
}
