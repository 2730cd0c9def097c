import type { FilterForm } from '../../domain/filters/FilterForm';
import { features } from '../../domain/filters/sections';

/** What the list of outlets can be asked for beyond its own tabs. */
export const outletForm: FilterForm = [
  features([{ value: 'vmrUnitPrice', label: 'Velmora价' }]),
  {
    title: '共享区域',
    type: 'request',
    multiple: true,
    fields: 'shareOfficeAreas',
    request: 'querySharedFacilityEnum',
    withoutLast: true,
  },
];

/** The same for the products of one outlet. */
export const listingForm: FilterForm = [features([{ value: 'havingVmrUnitPrice', label: 'Velmora价' }])];
