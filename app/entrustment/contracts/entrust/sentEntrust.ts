import { getArrDifSameValue } from '../../../core/tool/arrays';
import type {
  EntrustImage,
  EntrustImageEdit,
  RoomEntrustRecord,
  SentEntrust,
} from '../../../domain/contracts/saleContracts';
import { type EntrustFields, groups, imageKinds, storedEntrust } from './entrustFields';

const withoutName = ({ entrustImageTypeEnumDesc, ...image }: EntrustImage): EntrustImage => image;

/** What the office gets of a form. */
export function sentEntrust({ isRealEstate, isCompany, ...form }: EntrustFields): SentEntrust {
  const images = groups.map((group) => [group, form[group].map(withoutName)] as const);
  return {
    ...form,
    ...Object.fromEntries(images),
    entrustImages: images.flatMap(([, ofGroup]) => ofGroup),
  };
}

export const changedEntrust = (form: EntrustFields, stored: EntrustFields) => ({
  newForm: sentEntrust(form),
  oldForm: loadedForm(stored),
  entrustImageEditForms: imageEdits(form, stored),
});

const loadedForm = ({ isRealEstate, isCompany, ...form }: EntrustFields): SentEntrust => form;

/** What became of the pictures, group by group. */
const imageEdits = (form: EntrustFields, stored: EntrustFields): EntrustImageEdit[] =>
  groups
    .map((group) => ({
      addCount: form[group].filter(({ id }) => !id).length,
      deleteCount: getArrDifSameValue(form[group], stored[group]).length,
      entrustImageTypeEnum: imageKinds[group][0].id,
    }))
    .filter(({ addCount, deleteCount }) => addCount || deleteCount);

/** An entrustment with the broker's word on it. Its pictures go back as they came, those that he wasn't shown, too. */
export function confirmedEntrust(
  record: RoomEntrustRecord,
  confirmEnum: NonNullable<SentEntrust['confirmEnum']>,
) {
  const { cardIdData, checkRecordData, powerContractData, ...form } = loadedForm(storedEntrust(record));
  const oldForm = { ...form, CardIdData: cardIdData };
  return { newForm: { ...oldForm, confirmEnum }, oldForm };
}
