import type { Nullable } from '../nullable.ts';

/** What an owner has told the platform about his house. The form of whoever claims it starts with this. */
export type EntrustSource = Nullable<{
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
