import type { HouseForm } from '../../domain/house-entry/houseForm';
import { type Check, findFault } from '../../widgets/forms/checks';
import type { FormRow } from '../../widgets/forms/FormRow';
import { spreadLabels } from '../../widgets/forms/rows/spreadLabels';
import { basicRows } from './basicRows';
import { basicChecks, listingChecks, priceChecks } from './checks';
import { featureRows, optionalRows } from './optionalRows';
import { placeRows } from './placeRows';
import { priceRows, remarkRows } from './priceRows';
import type { RowsCase } from './RowsCase';
import { spaceRows } from './spaceRows';

type Rows = readonly FormRow<HouseForm>[];

/** The rows of each step, grouped into cards. */
export function stepsOf(entry: RowsCase, isShop: boolean): Rows[][] {
  const features = isShop && entry.features.length ? [featureRows(entry)] : [];
  return [
    [basicRows(entry)],
    [placeRows(entry), spaceRows(entry), optionalRows(entry), ...features],
    [priceRows(entry), remarkRows],
  ].map((parts) => parts.map(spreadLabels));
}

const checks: readonly (readonly Check<HouseForm>[])[] = [basicChecks, listingChecks, priceChecks];

/** Leaves out the locked rows, because the broker couldn't correct them. */
const unlocked = (rows: Rows): Rows =>
  rows.map((row) => ({
    ...row,
    shown: (form: HouseForm) => row.shown?.(form) !== false && !row.locked?.(form),
  }));

export const faultIn = (steps: Rows[][], step: number, form: HouseForm) =>
  findFault(checks[step], form, unlocked(steps[step].flat()));
