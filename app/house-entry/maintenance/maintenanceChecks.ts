/*
 * Lists what a house must satisfy before its maintenance form is saved, as a field, a test that is
 * true for a fault, and the text to show. Fields without a missing or null check may stay empty,
 * such as the floor height, the rent-free days and the increase. Some tests read a second field of
 * the form, so a fault can depend on a pair.
 */
import type { HouseForm } from '../../domain/house-entry/houseForm';
import type { Check } from '../../widgets/forms/checks';
import { isMissing, notDecimals, notDigits, notWhole } from '../../widgets/forms/faults';

/**
 * Strict on purpose of the choices that use it: a chosen `false` or 0 is an answer and passes, and
 * so does undefined.
 */
const isNull = (value: unknown) => value === null;

/**
 * `Number('')` and `Number(null)` are 0, so an empty area also meets the second test; the missing
 * check stands ahead of it. An area such as "12米" becomes NaN, which isn't <= 0, and is left to
 * the digit check. The two office patterns need each other: 3 offices without an open part is a
 * fault, while leaving out both passes these tests. A key remark needs a key type, but a type
 * needs no remark.
 */
export const maintenanceChecks: Check<HouseForm>[] = [
  ['coveredArea', isMissing, '请输入面积'],
  ['coveredArea', (area) => Number(area) <= 0, '请输入大于0的面积！'],
  ['coveredArea', notDigits(6), '面积请输入6位以内数字'],
  ['coveredArea', notDecimals(2), '面积为两位以内的小数!'],
  ['roomDecorationEnum', isMissing, '请选择装修'],
  ['roomStructureEnum', isMissing, '请选择结构'],
  ['roomDirectionEnum', isMissing, '请选择朝向'],
  ['record', isNull, '请选择租赁备案'],
  ['elevator', isNull, '请选择电梯口'],
  ['roomLeaseTaxEnum', isMissing, '请选择租赁税'],
  ['officePattern', (offices, { openPattern }) => !!openPattern && !offices, '请输入办公室格局'],
  ['officePattern', notWhole(3), '办公室请输入3位以内数字'],
  ['openPattern', (open, { officePattern }) => !!officePattern && !open, '请输入办公室开间格局'],
  ['openPattern', notWhole(3), '办公室开间请输入3位以内数字'],
  ['usageRate', isMissing, '请输入使用率'],
  ['usageRate', notDigits(3), '使用率请输入3位以内数字'],
  ['usageRate', notDecimals(2), '使用率为两位以内的小数!'],
  ['propertyFee', isMissing, '请选择物业费!'],
  ['propertyFee', notDigits(6), '物业费请输入1-6位数字!'],
  ['propertyFee', notDecimals(2), '物业费为两位以内的小数!'],
  ['floorHeight', notDigits(6), '净层高请输入6位以内数字'],
  ['keyTypeEnum', (type, { keyRemark }) => !!keyRemark && !type, '请选择钥匙类型'],
  ['price', isMissing, '请输入总价！'],
  ['price', notDigits(9), '总价请输入9位以内数字'],
  ['price', notDecimals(2), '总价为两位以内的小数!'],
  ['unitPrice', isMissing, '请输入单价！'],
  ['unitPrice', notDigits(7), '单价请输入7位以内数字'],
  ['unitPrice', notDecimals(2), '单价为两位以内的小数!'],
  ['freeDays', notDigits(3), '免租期请输入3位以内数字'],
  ['roomTenancyAmount', isMissing, '请输入最短租期'],
  ['roomTenancyAmount', notWhole(2), '最短租期请输入2位以内数字'],
  ['roomPaymentWayEnum', isMissing, '请选择付押方式！'],
  ['roomPaymentMoneyEnum', isMissing, '请选择付租方式！'],
  ['increasePoint', notDigits(3), '递增点请输入3位以内数字'],
  ['increasePoint', notDecimals(2), '递增点为两位以内的小数!'],
];
