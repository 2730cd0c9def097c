/*
 * Answers with the customer packages that a broker has bought, either the whole list or one by its
 * id. Both requests need the same right, and both build their answer with packageRecord, so the
 * detail of a package equals its entry in the list. Facts of the package are copied onto each of
 * its leads, and the id of a customer is given out only if isCustomerOf accepts the broker.
 */
import {
  type LeadPackageRecord,
  packageClueTags,
  type PackageLeadRow,
} from '../../app/domain/leads/packageLeads.ts';
import { businessType } from '../../app/domain/leads/poolLeads.ts';
import { type Answers, type Asker, withRight } from '../answers.ts';
import { minuteOf } from '../calendar.ts';
import { isCustomerOf, customerWith } from '../customers/whose.ts';
import type { LeadPackage, PackageLead } from './packages.ts';
import { ownPackage, packagesOf } from './whose.ts';

/** A customer who was allocated to a colleague is left out: the broker may not open him. */
const customerOf = ({ office, person }: Asker, { orderId }: PackageLead) =>
  orderId && isCustomerOf(customerWith(office, orderId), person) ? orderId : null;

/**
 * `ownerId` and each lead's `calls` stay behind; `calls` is put back just for customerOf, which
 * wants a whole lead. `pushClueMount` counts the leads that have come so far, not the
 * `customersQuantity` of the package. A lead's `businessType` must be among the options, since its
 * label is read without a check.
 */
const packageRecord = (ask: Asker, { ownerId, leads, ...facts }: LeadPackage): LeadPackageRecord => ({
  ...facts,
  pushClueMount: leads.length,
  clueManagementModelList: leads.map(({ calls, ...lead }): PackageLeadRow => ({
    ...lead,
    orderId: customerOf(ask, { calls, ...lead }),
    tagDesc: packageClueTags[lead.tag].text,
    businessTypeDesc: businessType.find(({ value }) => value === lead.businessType)!.label,
    allocateTimeDesc: minuteOf(lead.allocateTime),
    packageName: facts.name,
    orderPackageRelationId: facts.orderPackageRelationId,
  })),
});

export const packageAnswers: Answers = {
  'GET /security/portproduct/clueManagement/selectPackageClueManagement': withRight(
    'KIV_CUSTOMER_BAG_SELECT',
    (ask) => packagesOf(ask).map((one) => packageRecord(ask, one)),
  ),
  'GET /security/portproduct/clueManagement/selectPackageDetail': withRight(
    'KIV_CUSTOMER_BAG_SELECT',
    (ask) => packageRecord(ask, ownPackage(ask, ask.query.id)),
  ),
};
