/*
 * Small tests on the form that the rows and checks share to decide what applies to a house.
 */
import type { HouseForm } from '../../domain/house-entry/houseForm';

type Use = Pick<HouseForm, 'actualUseEnum'>;

export const isTower = ({ actualUseEnum }: Use) => actualUseEnum === 'BUILDING';
/** Homes may be used as offices. */
export const isOffice = (form: Use) => isTower(form) || form.actualUseEnum === 'LIVINGBUILDING';
export const isShop = ({ actualUseEnum }: Use) => actualUseEnum === 'SHOP';
export const isFactory = ({ actualUseEnum }: Use) => actualUseEnum === 'FACTORY';

export const isSale = ({ leaseTypeEnum }: Pick<HouseForm, 'leaseTypeEnum'>) => leaseTypeEnum === 'SALE';
/**
 * Whatever isn't SALE counts as a rental, even a lease type not chosen yet.
 */
export const isRent = (form: Pick<HouseForm, 'leaseTypeEnum'>) => !isSale(form);

type Owner = Pick<HouseForm, 'roomPropertyRightTypeEnum'>;

/**
 * Returns a test, so it can serve directly as a row's condition.
 */
export const isOwnedBy = (type: HouseForm['roomPropertyRightTypeEnum']) => (form: Owner) =>
  form.roomPropertyRightTypeEnum === type;
