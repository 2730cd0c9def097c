/*
 * Leads from a visitor to the customer form. `useOrderData` gives a function that turns a
 * visitor's record into the form's data, and `becomeCustomer` opens the form with such data or
 * shows a message instead.
 */
import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import { globalToast } from '../../core/toast';
import { listOf } from '../../core/tool/arrays';
import {
  type BusinessSegment,
  businessSegments,
  type RequirementType,
  requirementTypes,
} from '../../domain/customers/customers';
import type { VisitorForCustomer } from '../../domain/customers/customerSources';
import type { EnumItem } from '../../domain/enumItems';
import { LINKED, type VisitorRecord, type VisitorTagModel } from '../../domain/leads/visitors';
import { useRecord } from '../../widgets/details/useRecord';

/**
 * Prefers the server's name, then the one known to the app, then an empty text. The app's names
 * thus fill in while the enums are still loading.
 */
const nameOf = (id: string, among: readonly EnumItem[] | null | undefined, known: Record<string, string>) =>
  listOf(among).find((item) => item.id === id)?.name ?? known[id] ?? '';

/**
 * Prepares a visitor for the customer form. The server has other words for his deals and houses than for
 * those of customers.
 */
export function useOrderData() {
  const { record: segments } = useRecord(APIS.queryBusinessSegmentsEnum, {});
  const { record: requirements } = useRecord(APIS.queryRequirementTypeEnum, {});
  return ({
    visitorId,
    businessSegments: deal,
    requirementType: house,
  }: VisitorRecord): VisitorForCustomer => {
    // "RENT" and a missing deal both become "LEASE"; other values pass unchanged.
    const segment = deal && deal !== 'RENT' ? deal : 'LEASE';
    // In the same way "BUILDING" or nothing becomes "GARDEN".
    const requirement = house && house !== 'BUILDING' ? house : 'GARDEN';
    return {
      visitorId,
      businessSegmentsEnum: segment as BusinessSegment,
      businessSegmentsEnumDesc: nameOf(segment, segments, businessSegments),
      requirementTypeEnum: requirement as RequirementType,
      requirementTypeEnumDesc: nameOf(requirement, requirements, requirementTypes),
    };
  };
}

/** Opens the customer form, unless the visitor is already a customer. */
export function becomeCustomer(
  { visitorTagModels }: { visitorTagModels: readonly VisitorTagModel[] | null },
  orderData: VisitorForCustomer,
) {
  // The tag's name is what marks a visitor as linked to an order.
  const isLinked = listOf(visitorTagModels).some(({ name }) => name === LINKED);
  if (isLinked) globalToast.show('该访客已关联过订单');
  else push('AddAndModifyCustomer', { type: 'visitor', orderData });
  // True if the form was opened, false if the message was shown.
  return !isLinked;
}
