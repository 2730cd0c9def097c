/** A place where a company lets seats and offices, as lists show it. */
export type OutletListRecord = {
  id: string;
  name: string;
  /** With "{size}" in it; empty while nobody has taken pictures. */
  imgUrl: string | null;
  gardenId: string;
  cityCode: string;
  regionName: string;
  businessAreaName: string | null;
  /** 元 a month for a seat */
  minUnitPrice: number | null;
  maxUnitPrice: number | null;
  /** Seats that are free */
  rentAmount: number | null;
};
