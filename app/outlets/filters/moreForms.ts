import type { FilterForm } from '../../domain/filters/FilterForm';
import { features } from '../../domain/filters/sections';

/** The filters of the list of outlets under "更多". */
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

/** The filters of the products of one outlet under "更多". */
export const listingForm: FilterForm = [features([{ value: 'havingVmrUnitPrice', label: 'Velmora价' }])];
