/*
 * Turns a viewing plan or a visitor into the part of a customer form that can be filled in
 * beforehand. Both functions spread what `known` takes over first, so that the choices written
 * after it win over fields of the same name.
 */
import { isSome } from '../../../core/tool/numbers';
import type { PlanForCustomer, VisitorForCustomer } from '../../../domain/customers/customerSources';
import { type CustomerForm, known } from '../customerForm';

/** A viewing plan that has no customer yet. */
export function fromPlan(plan: PlanForCustomer): Partial<CustomerForm> {
  const { intentionType, requirementTypeEnum, minUnitRent, maxUnitRent } = plan;
  const isSale = intentionType === 'SALE';
  // Only the kind `SALE` makes a transaction; a missing kind ends up as a lease. A requirement
  // other than `SHOP` is labelled 写字楼, and a missing one leaves the label empty.
  return {
    ...known(plan),
    ...((isSome(minUnitRent) || isSome(maxUnitRent)) && { orderPriceEnum: 1 }),
    businessSegmentsEnum: isSale ? 'TRANSACTION' : 'LEASE',
    businessSegmentsEnumDesc: isSale ? '售卖' : '租赁',
    requirementTypeEnumDesc: requirementTypeEnum === 'SHOP' ? '商铺' : requirementTypeEnum ? '写字楼' : '',
    intentionTypeDesc: intentionType === 'SHARE' ? '共享办公' : '普通租赁',
  };
}

/** Somebody who has opened what the broker shared. */
export const fromVisitor = (visitor: VisitorForCustomer): Partial<CustomerForm> => ({
  ...known(visitor),
  customerTypeEnum: 'ONESELF',
  customerTypeEnumDesc: '自拓客',
  orderChannelEnum: 'MARKETING',
  orderChannelEnumDesc: '营销工具',
  orderSourceEnum: 'OTHER',
  orderSourceEnumDesc: '其他',
});
