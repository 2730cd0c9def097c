/*
 * Tells the form's unfinished input apart by customer or source, and sets the rules for merging it
 * with a newer version. `recordOf` builds the name from the parameters that opened the form.
 * `merging` matches phones by their stored or bare number and houses by id, and lists the fields
 * that depend on one another, with `followCustomer` completing changes.
 */
import { barePhone } from '../../domain/persons/phoneNumbers';
import type { Merging } from '../../widgets/forms/newest/overNewest';
import type { CustomerForm } from './customerForm';
import { followCustomer } from './followCustomer';
import type { CustomerFormParams } from './params';

/**
 * Names the customer, lead, contact, visitor or plan of a form, so that each keeps its own unfinished input.
 */
export function recordOf(params: CustomerFormParams) {
  const { type = 'new' } = params;
  // The first id that isn't empty wins, so an `orderId` goes before the id of a lead or chat. The
  // room ids are copied before sorting, which leaves the caller's list as it was.
  const of =
    ('orderId' in params && params.orderId) ||
    (params.type === 'dillAdd' && params.item.clueId) ||
    (params.type === 'dillAddClue' && params.item.id) ||
    (params.type === 'SHARE_CLUE' && params.shareClueId) ||
    (params.type === 'dillAddIm' && params.item.imUserId) ||
    (params.type === 'visitor' && params.orderData.visitorId) ||
    (params.type === 'plan' && [...(params.roomIds ?? [])].sort().join()) ||
    '';
  // Without an id the name is the type and a space, so such forms of one type share a name.
  return `${type} ${of}`;
}

/**
 * Listed under both the kind of office and the business, since a change of either can make sizes
 * and prices wrong.
 */
const sizesAndPrices = [
  'minWorkStation',
  'maxWorkStation',
  'minArea',
  'maxArea',
  'minTotalRent',
  'maxTotalRent',
  'minUnitRent',
  'maxUnitRent',
] as const;
/**
 * Used twice in `under`: within the group of the city, and as a group of its own for a change of
 * region inside the same city.
 */
const regions = [
  'intentionRegionIds',
  'intentionRegionNames',
  'intentionBusinessAreaIds',
  'intentionBusinessAreaNames',
] as const;

/** How the form is merged with what a colleague has saved meanwhile. */
export const merging: Merging<CustomerForm> = {
  follow: followCustomer,
  lists: {
    phones: { id: ({ stored }) => stored, says: ({ phone }) => barePhone(phone), single: 'major' },
    gardens: { says: ({ id }) => id },
    websites: { says: ({ id }) => id },
  },
  under: [
    ['intentionCityId', 'intentionCityCode', 'intentionCityName', ...regions, 'gardens', 'websites'],
    regions,
    ['intentionType', 'intentionTypeDesc', ...sizesAndPrices],
    [
      'businessSegmentsEnum',
      'businessSegmentsEnumDesc',
      'intentionType',
      'intentionTypeDesc',
      ...sizesAndPrices,
    ],
  ],
};
