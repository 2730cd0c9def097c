/*
 * Runs the customer's checks against a form that passes, with one part changed in each case, and
 * compares the first fault's text. The rows are handed in as well, because faults of hidden rows
 * don't count.
 */
import { firstFault } from '../../../widgets/forms/checks';
import { type CustomerForm, newPhone } from '../customerForm';
import { infoRows } from '../rows/infoRows';
import { intentionRows } from '../rows/intentionRows';
import { formWith } from '../testing/forms';
import { customerChecks } from './checks';

/**
 * Has to pass as it stands, which the first case confirms; otherwise a case could report a fault
 * that its own part didn't cause.
 */
const complete = formWith({
  customerName: '测试',
  businessSegmentsEnum: 'TRANSACTION',
  customerTypeEnum: 'ONESELF',
  orderChannelEnum: 'OTHER',
  callerNumber: '13700000001',
  orderCompanyIndustryEnum: 'OTHER',
  intentionRegionIds: '不限',
  intentionBusinessAreaIds: '不限',
});

// Several cases sit on a limit: '+447911123456' has 13 characters and passes, '+4915112345678' has
// 14 and fails. The masked number passes only because it is locked. In the last case the total
// rents are in the wrong order, but price kind 1 hides their row.
it.each<[Partial<CustomerForm>, string | undefined]>([
  [{}, undefined],
  [{ customerTypeEnum: 'PLATFORM', mayChangeType: true }, '请选择客户来源'],
  [{ callerNumber: '138' }, '电话号码输入有误'],
  [{ callerNumber: '13*******78', locked: ['callerNumber'] }, undefined],
  [{ callerNumber: '+447911123456' }, undefined],
  [{ callerNumber: '+4915112345678' }, '电话号码最多13个字符'],
  [{ phones: [newPhone('+4915112345678')] }, '电话号码最多13个字符'],
  [{ phones: [newPhone('138')] }, '请输入电话号码或电话号码输入有误'],
  [{ phones: [newPhone('13700000001')] }, '该号码已存在'],
  [{ phones: [newPhone('13700000002'), newPhone('13700000002')] }, '该号码已存在'],
  [{ phones: [newPhone('')] }, undefined],
  [{ businessSegmentsEnum: 'LEASE' }, '请选择意向类型'],
  [{ minArea: '1234567' }, '最小面积请输入7位以内数字'],
  [{ minArea: '200', maxArea: '100' }, '最小面积大于最大面积'],
  [{ maxTotalRent: '1.234' }, '最大总价请输入7位以内数字'],
  [{ orderPriceEnum: 1, minUnitRent: '2', maxUnitRent: '1' }, '最小单价大于最大单价'],
  [{ orderPriceEnum: 1, minTotalRent: '2', maxTotalRent: '1' }, undefined],
])('checks %j', (part, fault) =>
  expect(firstFault(customerChecks, { ...complete, ...part }, [...infoRows, ...intentionRows])).toBe(fault),
);
