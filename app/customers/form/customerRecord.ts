import { isSamePhone } from '../../domain/persons/phoneNumbers';
import type { Shape } from '../../widgets/forms/record/edits';
import type { SearchChoice } from '../../widgets/pickers/search/searchTypes';
import type { CustomerForm } from './customerForm';
import { followCustomer } from './followCustomer';
import type { CustomerFormParams } from './params';

/**
 * Names the customer, lead, contact, visitor or plan of a form, so that each keeps its own unfinished input. Empty for
 * any other new customer.
 */
export function recordOf(params: CustomerFormParams) {
  const { type = 'known' } = params;
  const of =
    ('orderId' in params && params.orderId) ||
    (params.type === 'dillAdd' && params.item.clueId) ||
    (params.type === 'dillAddClue' && params.item.id) ||
    (params.type === 'SHARE_CLUE' && params.shareClueId) ||
    (params.type === 'dillAddIm' && params.item.imUserId) ||
    (params.type === 'visitor' && params.orderData.visitorId) ||
    (params.type === 'plan' && [...(params.roomIds ?? [])].sort().join()) ||
    '';
  return of && `${type} ${of}`;
}

const isSameChoice = (one: SearchChoice, other: SearchChoice) => one.id === other.id;

/** What of a customer belongs together when two brokers change him at the same time. */
export const shape: Shape<CustomerForm> = {
  follow: followCustomer,
  lists: {
    phones: (one, other) =>
      (!!one.stored && one.stored === other.stored) || isSamePhone(one.phone, other.phone),
    gardens: isSameChoice,
    websites: isSameChoice,
  },
  single: { phones: 'major' },
  given: ['order', 'variant', 'locked', 'mayChangeType', 'mayAddPhones'],
  together: [
    [
      'intentionCityId',
      'intentionCityCode',
      'intentionCityName',
      'intentionRegionIds',
      'intentionRegionNames',
      'intentionBusinessAreaIds',
      'intentionBusinessAreaNames',
      'gardens',
      'websites',
    ],
    // The office completes a range of which only one end was entered.
    ['minArea', 'maxArea'],
    ['minWorkStation', 'maxWorkStation'],
    ['portPersonId', 'portPersonName'],
    // The unit of a price depends on the business.
    [
      'businessSegmentsEnum',
      'businessSegmentsEnumDesc',
      'intentionType',
      'intentionTypeDesc',
      'minTotalRent',
      'maxTotalRent',
      'minUnitRent',
      'maxUnitRent',
    ],
  ],
};
