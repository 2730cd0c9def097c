import type { PlanForCustomer, VisitorForCustomer } from '../../../domain/customerSources';
import { type CustomerForm, known } from '../customerForm';

/** What a viewing plan without a customer says of him. */
export function fromPlan(plan: PlanForCustomer): Partial<CustomerForm> {
  const { intentionType, requirementTypeEnum, minTotalRent, maxTotalRent } = plan;
  const isSale = intentionType === 'SALE';
  // Plans count rents in 万元, the form in 元.
  const total = (value: typeof minTotalRent) =>
    value && (isSale ? value : Math.round(Number(value) * 10_000));
  return {
    ...known({ ...plan, minTotalRent: total(minTotalRent), maxTotalRent: total(maxTotalRent) }),
    businessSegmentsEnum: isSale ? 'TRANSACTION' : 'LEASE',
    businessSegmentsEnumDesc: isSale ? '售卖' : '租赁',
    requirementTypeEnumDesc: requirementTypeEnum === 'SHOP' ? '商铺' : requirementTypeEnum ? '写字楼' : '',
    intentionTypeDesc: intentionType === 'SHARE' ? '共享办公' : '普通租赁',
  };
}

/** Somebody who came by what the broker had shared. */
export const fromVisitor = (visitor: VisitorForCustomer): Partial<CustomerForm> => ({
  ...known(visitor),
  customerTypeEnum: 'ONESELF',
  customerTypeEnumDesc: '自拓客',
  orderChannelEnum: 'MARKETING',
  orderChannelEnumDesc: '营销工具',
  orderSourceEnum: 'OTHER',
  orderSourceEnumDesc: '其他',
});
