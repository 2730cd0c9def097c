import { getArrDifSameValue } from '../../../core/tool/arrays';
import type { EntrustImage, EntrustImageEdit, SentEntrust } from '../../../domain/contracts/saleContracts';
import { type EntrustFields, groups, imageKinds } from './entrustFields';

const withoutName = ({ entrustImageTypeEnumDesc, ...image }: EntrustImage): EntrustImage => image;

/** The request that saves the form. */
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

/** How many pictures of each group were added and removed. */
const imageEdits = (form: EntrustFields, stored: EntrustFields): EntrustImageEdit[] =>
  groups
    .map((group) => ({
      addCount: form[group].filter(({ id }) => !id).length,
      deleteCount: getArrDifSameValue(form[group], stored[group]).length,
      entrustImageTypeEnum: imageKinds[group][0].id,
    }))
    .filter(({ addCount, deleteCount }) => addCount || deleteCount);

/**
 * The request with the broker's answer to an entrustment. All of its pictures go back unchanged, also those
 * that the page doesn't show.
 */
export function confirmedEntrust(
  entrustment: EntrustFields,
  confirmEnum: NonNullable<SentEntrust['confirmEnum']>,
) {
  const { cardIdData, checkRecordData, powerContractData, ...form } = loadedForm(entrustment);
  const oldForm = { ...form, CardIdData: cardIdData };
  return { newForm: { ...oldForm, confirmEnum }, oldForm };
}
