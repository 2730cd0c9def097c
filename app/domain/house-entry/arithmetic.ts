import type { HouseLease } from '../houses/houses.ts';
import type { HouseForm } from './houseForm.ts';

type Typed = string | null | undefined;

/** What stands there so far, unless it is no finished number: "12." may become anything. */
const numberIn = (typed: Typed) => (/^\d+(\.\d+)?$/.test(typed ?? '') ? Number(typed) : undefined);

/** To the nearest whole number, halves up. Binary fractions miss a half by a hair. */
const whole = (value: number) => String(Math.round(Number(value.toPrecision(12))));

/** How many percent of its area a house has for use, until somebody says otherwise. */
const USUAL_RATE = 50;

/** How many people work on that many ㎡: a seat takes 4 to 6. */
export function stationsIn(area: Typed, usageRate: Typed) {
  const space = area ? numberIn(area) : 0;
  const rate = usageRate ? numberIn(usageRate) : 0;
  if (space === undefined || rate === undefined) return {};
  // Stored houses say 0 where nobody has told it.
  const used = (space * (rate || USUAL_RATE)) / 100;
  return { minStation: whole(used / 6), maxStation: whole(used / 4) };
}

/** Sales are told in 万元, their unit prices in 元. */
const factors: Record<HouseLease, number> = { RENT: 1, SALE: 10_000 };

type Priced = Pick<HouseForm, 'leaseTypeEnum' | 'coveredArea' | 'price' | 'unitPrice'>;

/** What follows from the total. */
export function unitPriceOf({ leaseTypeEnum, coveredArea, price }: Priced) {
  const [area, total] = [numberIn(coveredArea), numberIn(price)];
  return area && total !== undefined ? { unitPrice: whole((total * factors[leaseTypeEnum]) / area) } : {};
}

/** What follows from the unit price. Without one the total is nothing. */
export function priceOf({ leaseTypeEnum, coveredArea, unitPrice }: Priced) {
  const [area, each] = [numberIn(coveredArea), unitPrice ? numberIn(unitPrice) : 0];
  return area && each !== undefined ? { price: whole((each * area) / factors[leaseTypeEnum]) } : {};
}
