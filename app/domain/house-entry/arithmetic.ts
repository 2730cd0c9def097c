import type { HouseLease } from '../houses/houses.ts';
import type { HouseForm } from './houseForm.ts';

type Typed = string | null | undefined;

/** `undefined` while the number is unfinished, as in "12.". */
const numberIn = (typed: Typed) => (/^\d+(\.\d+)?$/.test(typed ?? '') ? Number(typed) : undefined);

/** Rounds halves up. `toPrecision` is needed because binary fractions fall just below some halves. */
const whole = (value: number) => String(Math.round(Number(value.toPrecision(12))));

/** Percent of the area that can be used, if the broker hasn't entered a rate. */
const USUAL_RATE = 50;

/** How many people can work there, at 4 to 6 ㎡ of usable area for each. */
export function stationsIn(area: Typed, usageRate: Typed) {
  const space = area ? numberIn(area) : 0;
  const rate = usageRate ? numberIn(usageRate) : 0;
  if (space === undefined || rate === undefined) return {};
  // Stored houses have the rate 0 if nobody has entered one.
  const used = (space * (rate || USUAL_RATE)) / 100;
  return { minStation: whole(used / 6), maxStation: whole(used / 4) };
}

/** Totals of sales are in 万元, unit prices always in 元. */
const factors: Record<HouseLease, number> = { RENT: 1, SALE: 10_000 };

type Priced = Pick<HouseForm, 'leaseTypeEnum' | 'coveredArea' | 'price' | 'unitPrice'>;

/** The unit price that follows from the total. */
export function unitPriceOf({ leaseTypeEnum, coveredArea, price }: Priced) {
  const [area, total] = [numberIn(coveredArea), numberIn(price)];
  return area && total !== undefined ? { unitPrice: whole((total * factors[leaseTypeEnum]) / area) } : {};
}

/** The total that follows from the unit price. An empty unit price makes it 0. */
export function priceOf({ leaseTypeEnum, coveredArea, unitPrice }: Priced) {
  const [area, each] = [numberIn(coveredArea), unitPrice ? numberIn(unitPrice) : 0];
  return area && each !== undefined ? { price: whole((each * area) / factors[leaseTypeEnum]) } : {};
}
