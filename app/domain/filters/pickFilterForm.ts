/*
 * Chooses the filter form in two steps: `pageType` selects one of two tables of the same shape,
 * then `pickByKind` goes by lease type and use. Any page type other than `invalidHouse`, even a
 * missing one, leads to `all`.
 */
import type { ActualUse, LeaseType } from '../houses/houses.ts';
import type { FilterForm } from './FilterForm.ts';
import * as forms from './forms.ts';
import { pickByKind } from './pickByKind.ts';

/**
 * Both tables hold this form, so the page type makes no difference for shared houses.
 */
const SHARE = forms.SHARE;
const all = {
  RENT: { BUILDING: forms.BUILDING_RENT, SHOP: forms.SHOP_RENT, FACTORY: forms.FACTORY_RENT },
  SALE: { BUILDING: forms.BUILDING_SALE, SHOP: forms.SHOP_SALE, FACTORY: forms.FACTORY_SALE },
  SHARE,
};
// Invalid shops have the filters of factories.
const invalid = {
  RENT: {
    BUILDING: forms.Invalid_BUILDING_RENT,
    SHOP: forms.Invalid_FACTORY_RENT,
    FACTORY: forms.Invalid_FACTORY_RENT,
  },
  SALE: {
    BUILDING: forms.Invalid_BUILDING_SALE,
    SHOP: forms.Invalid_FACTORY_SALE,
    FACTORY: forms.Invalid_FACTORY_SALE,
  },
  SHARE,
};

/** The filters under "更多" of a list of houses. */
export const pickFilterForm = (
  leaseType: LeaseType,
  actualUse?: ActualUse | '',
  pageType?: string,
): FilterForm => pickByKind(pageType === 'invalidHouse' ? invalid : all, leaseType, actualUse);
