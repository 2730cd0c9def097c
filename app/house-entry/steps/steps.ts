import type { HouseForm } from '../../domain/house-entry/houseForm';
import { type Check, findFault } from '../../widgets/forms/checks';
import type { FormRow } from '../../widgets/forms/FormRow';
import { spreadLabels } from '../../widgets/forms/rows/spreadLabels';
import { basicRows } from './basicRows';
import { basicChecks, listingChecks, lockedChecks, priceChecks } from './checks';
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

/** Leaves only the rows that are locked, or those that aren't. */
const rowsThat = (areLocked: boolean, rows: Rows): Rows =>
  rows.map((row) => ({
    ...row,
    shown: (form: HouseForm) => row.shown?.(form) !== false && !!row.locked?.(form) === areLocked,
  }));

export const faultIn = (steps: Rows[][], step: number, form: HouseForm) =>
  // The broker couldn't correct what is locked.
  findFault(checks[step], form, rowsThat(false, steps[step].flat())) ??
  // Before he fills in the other steps for nothing.
  (step ? undefined : findFault(lockedChecks, form, rowsThat(true, steps.flat(2))));
