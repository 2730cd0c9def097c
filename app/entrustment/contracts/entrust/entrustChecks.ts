/*
 * Lists the faults that an entrustment can have, each entry naming a field, a test of its value
 * and the message for the broker. A test answers true when the value is wrong, which is why the
 * card and licence tests are negated. A test can also read the rest of the form, as the one for
 * the year of the certificate does.
 */
import { businessLicense } from '../../../core/tool/checks';
import type { EntrustImage } from '../../../domain/contracts/saleContracts';
import type { Check } from '../../../widgets/forms/checks';
import { isMissing, notDecimals, notDigits, notWhole } from '../../../widgets/forms/faults';
import { termChecks } from '../contractRows';
import type { EntrustFields } from './entrustFields';

/**
 * The outer brackets keep the alternatives together when this is put into the pattern for mainland
 * cards. A card that starts with 44 fits `4[1-6]`, one that starts with 47 fits nothing.
 */
const REGION = '(1[1-5]|2[1-3]|3[1-7]|4[1-6]|5[0-4]|6[1-5]|71|8[12])';

/** Identity cards from the mainland, Hong Kong, Macau, Taiwan and abroad. */
const ownerCards = [
  new RegExp(`^${REGION}\\d{4}(19|2\\d)\\d\\d(0[1-9]|1[0-2])(0[1-9]|[12]\\d|3[01])\\d{3}[\\dxX]$`),
  /^[a-zA-Z]{1,2}\d{6}([\da-zA-Z]|\([\da-zA-Z]\))$/,
  /^\d{7}([\da-zA-Z]|\([\da-zA-Z]\)|（[\da-zA-Z]）)/,
  /^[a-zA-Z]\d{9}$/,
  /^[a-zA-Z]\d{6}（[\da-zA-Z]）$/,
];

type Price = 'entrustPrice' | 'propertyPrice' | 'evaluationPrice';

/**
 * One price gives three entries, spread into the list below with `name` at the start of the format
 * messages.
 */
const priceChecks = (field: Price, name: string): Check<EntrustFields>[] => [
  [field, isMissing, `请输入${name}`],
  [field, notDigits(6), `${name}请输入6位以内数字`],
  [field, notDecimals(2), `${name}为两位以内的小数!`],
];

/**
 * An empty group gives false and is left to `isMissing`. `followEntrust` empties the kinds when
 * the kind of entrustment changes, so this asks for them again.
 */
const hasUnnamed = (images: EntrustImage[]) => images.some(({ entrustImageTypeEnum: kind }) => !kind);

/** Checks of hidden fields are skipped. */
export const entrustChecks: Check<EntrustFields>[] = [
  ['roomPropertyNumber', isMissing, '请输入房产证编号'],
  ['roomPropertyNumber', notWhole(10), '房产证编号请输入10位以内数字'],
  ['realEstateDate', (year, { isRealEstate }) => isRealEstate && !year, '请输入不动产证编号年份'],
  ['realEstateNumber', isMissing, '请输入不动产证编号'],
  ['ownersCardId', isMissing, '请输入业主身份证号'],
  ['ownersCardId', (id) => !ownerCards.some((card) => card.test(id)), '业主身份证号格式有误'],
  ['businessLicense', isMissing, '请输入营业执照'],
  ['businessLicense', (code) => !businessLicense(code), '营业执照格式有误'],
  ...priceChecks('entrustPrice', '委托价格'),
  ...priceChecks('propertyPrice', '房产证价'),
  ...priceChecks('evaluationPrice', '评估价'),
  ...termChecks<EntrustFields>('委托'),
  ['exclusiveEntrust', isMissing, '请选择独家委托'],
  ['propertyData', isMissing, '请上传房产证照片'],
  ['evaluationData', isMissing, '请上传委托书照片'],
  ['cardIdData', isMissing, '请上传身份证照片'],
  ['checkRecordData', isMissing, '请上传查档单照片'],
  ['powerContractData', isMissing, '请上传委托合同照片'],
  ['propertyData', hasUnnamed, '请选择图片类型'],
  ['evaluationData', hasUnnamed, '请选择图片类型'],
];
