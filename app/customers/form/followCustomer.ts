import type { OrderChannel } from '../../domain/customers/customers';
import { type CustomerForm, hasPortPerson } from './customerForm';
import { enteredPrice, priceUnitOf, sizes, totals, units } from './saving/prices';

type Part = Partial<CustomerForm>;

const noSize: Part = { minArea: '', maxArea: '', minWorkStation: '', maxWorkStation: '' };
const noHouses: Part = { gardens: [], websites: [] };
const noIntention: Part = { intentionType: '', intentionTypeDesc: '', ...noSize, ...noHouses };
const noOrigin: Part = {
  orderSourceEnum: '',
  orderSourceEnumDesc: '',
  orderLineTypeEnum: '',
  orderLineTypeEnumDesc: '',
};
const noPortPerson: Part = { portPersonId: '', portPersonName: '' };
const noAreas: Part = { intentionBusinessAreaIds: '', intentionBusinessAreaNames: '' };
const noTotals: Part = { minTotalRent: '', maxTotalRent: '' };
const noUnits: Part = { minUnitRent: '', maxUnitRent: '' };
const noRegions: Part = { intentionRegionIds: '', intentionRegionNames: '', ...noAreas };
export const noPlaces: Part = { ...noRegions, ...noHouses };

const line = (orderLineTypeEnum: string, orderLineTypeEnumDesc: string): Part => ({
  orderLineTypeEnum,
  orderLineTypeEnumDesc,
});
const source = (orderSourceEnum: string, orderSourceEnumDesc: string): Part => ({
  orderSourceEnum,
  orderSourceEnumDesc,
});
const portal = { ...line('VIRTUAL_SMALL', '虚拟小号'), ...source('EXTRANET_PC', 'pc') };
const elsewhere = source('OTHER', '其他');

/** The line and the source that belong to each channel. */
const origins: Partial<Record<OrderChannel, Part>> = {
  VMRA: { ...line('FOUR_HUNDRED', '400'), ...source('EXTRANET_PC', 'pc') },
  LINEFOR400: portal,
  WUBA: portal,
  NESTLE_CUSTOMER: portal,
  THE_ROOM: portal,
  OTHERS_INTRODUCTION: elsewhere,
  REGULAR_CUSTOMER: elsewhere,
  MEDIUM: elsewhere,
  OTHER: elsewhere,
  TELEMARKETING: { ...line('OTHER', '其他'), ...elsewhere },
};

function originOf({ orderChannelEnum: channel, mayChangeType }: CustomerForm) {
  const origin = origins[channel as OrderChannel] ?? {};
  // Brokers who can't change the customer's type must not set this source.
  return mayChangeType || origin.orderSourceEnum !== 'EXTRANET_PC'
    ? origin
    : { ...origin, ...source('', '') };
}

/**
 * Empties prices that no longer hold. After a change of unit the same digits would be another price. Prices
 * that the form works out are out of date when the entered ones or the size change.
 */
function withoutStalePrices(form: CustomerForm, before: CustomerForm): CustomerForm {
  const isOther = (fields: readonly (keyof CustomerForm)[], now = form) =>
    fields.some((field) => now[field] !== before[field]);
  const isInOther = (kind: 'total' | 'unit') => priceUnitOf(form, kind) !== priceUnitOf(before, kind);
  const isResized = isOther(sizes);
  const byTotal = enteredPrice(form) === 0;
  const next = {
    ...form,
    ...((isInOther('total') || isOther(units) || (isResized && !byTotal)) && noTotals),
    ...((isInOther('unit') || isOther(totals) || (isResized && byTotal)) && noUnits),
  };
  // A colleague may have entered the other kind meanwhile. The form shows what is left.
  return isOther([...totals, ...units], next) ? { ...next, orderPriceEnum: enteredPrice(next) } : next;
}

/** A field that can't be changed must keep its value: nobody could fill it in again. */
function withLocked(next: CustomerForm, { locked, ...form }: CustomerForm): CustomerForm {
  const names = locked.flatMap((field) => [field, field + 'Desc']).filter((name) => name in form);
  return { ...next, ...Object.fromEntries(names.map((name) => [name, form[name as keyof typeof form]])) };
}

/** Completes a change: empties what it makes wrong, and fills in what follows from it. */
export function followCustomer(form: CustomerForm, changed: Part, before: CustomerForm) {
  // Choosing the same value again changes nothing.
  const has = (field: keyof CustomerForm) => field in changed && form[field] !== before[field];
  // His wishes may be there first: leads, plans and chats bring them, and brokers forget the channel until they save.
  const replaces = (field: keyof CustomerForm) => has(field) && !!before[field];
  // Without `intentionType` the form shows the fields of offices, which hold for every type but shared
  // offices.
  const isOtherKind = !!before.intentionType || form.intentionType === 'SHARE';
  const next = {
    ...form,
    ...(has('customerTypeEnum') && {
      orderChannelEnum: '',
      orderChannelEnumDesc: '',
      ...noOrigin,
      ...noIntention,
      ...noPortPerson,
      ...(form.customerTypeEnum === 'ONESELF' && { lineRoom: '' }),
    }),
    ...(has('orderChannelEnum') && {
      ...noOrigin,
      ...(replaces('orderChannelEnum') && noIntention),
      ...originOf(form),
      ...(!hasPortPerson(form) && noPortPerson),
    }),
    ...(replaces('businessSegmentsEnum') && noIntention),
    ...(has('intentionType') && isOtherKind && { ...noSize, ...noHouses }),
    ...(has('intentionCityId') && noPlaces),
    ...(has('intentionRegionIds') && noAreas),
  };
  return withoutStalePrices(withLocked(next, form), before);
}
