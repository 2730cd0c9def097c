/*
 * Builds the picture rows of an entrustment from one template, `pictures`. The argument `isSole`
 * sets how many kinds the first two rows offer, while the form's own `exclusiveEntrust` decides
 * whether the last two are shown.
 */
import { APIS } from '../../../core/http/apis';
import type { FormRow } from '../../../widgets/forms/FormRow';
import { type EntrustFields, type Group, imageKinds } from './entrustFields';

const isExclusive = ({ exclusiveEntrust }: EntrustFields) => !!exclusiveEntrust;

/**
 * The label and maximum also fill the note, so they can't disagree. `imgType` is the first kind of
 * the group, such as 'PROPERTY' for `propertyData`, so the order in `imageKinds` matters.
 */
export const pictures = <Name extends Group>(field: Name, label: string, maximum = 10) =>
  ({
    label,
    note: `(至少包含1张${label}，最多${maximum}张)`,
    required: true,
    kind: 'images',
    field,
    url: APIS.imageSafe,
    maximum,
    imgType: imageKinds[field][0].id,
  }) as const;

/** Ordinary entrustments need one kind of picture in each group, exclusive ones several. */
export const pictureRows = (isSole: boolean): FormRow<EntrustFields>[] => [
  {
    ...pictures('propertyData', '房产证照片', 50),
    typeList: imageKinds.propertyData.slice(0, isSole ? 2 : 1),
    showSelect: true,
  },
  {
    ...pictures('evaluationData', '委托书照片'),
    typeList: imageKinds.evaluationData.slice(0, isSole ? 2 : 1),
    showSelect: true,
  },
  pictures('cardIdData', '身份证照片'),
  { ...pictures('checkRecordData', '查档单照片'), shown: isExclusive },
  { ...pictures('powerContractData', '单边合同照片'), shown: isExclusive },
];
