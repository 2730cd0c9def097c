import type { Told } from '../told.ts';

/** What an owner told the platform about his house. Whoever claims it begins with this. */
export type EntrustSource = Told<{
  roomNo: string;
  coveredArea: number;
  totalPrice: number;
  /** For each ㎡ */
  price: number;
  propertyFee: string;
  includeAirConditioningFee: boolean;
  commission: string;
  contacts: string;
  phone: string;
  identity: string;
  identityDesc: string;
  major: boolean;
}>;
