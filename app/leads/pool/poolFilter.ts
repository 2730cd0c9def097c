import type {
  BusinessLeaseType,
  ClueLevel,
  ClueTransferWay,
  PoolFilterOption,
} from '../../domain/leads/poolLeads';

/** The chosen entries of each panel. "" is "不限". */
export type PoolFilter = {
  shareClueBusinessTypes: (BusinessLeaseType | '')[];
  transferWays: (ClueTransferWay | '')[];
  clueLevels: (ClueLevel | '')[];
};

export const noFilter: PoolFilter = { shareClueBusinessTypes: [], transferWays: [], clueLevels: [] };

/** "不限" and the other entries exclude each other. A second tap takes a choice back. */
export function choose<Value extends string>(chosen: readonly Value[], value: Value): Value[] {
  if (chosen.includes(value)) return chosen.filter((one) => one !== value);
  return value ? [...chosen.filter(Boolean), value] : [value];
}

/** The label of the tab. Empty if nothing is chosen. */
export function labelOf(options: readonly PoolFilterOption[], chosen: readonly string[]) {
  if (chosen.length > 1) return '多选';
  return options.find(({ value }) => value === chosen[0])?.label ?? '';
}

const named = <Value extends string>(values: readonly (Value | '')[]) =>
  values.filter((value): value is Value => !!value);

export const poolQuery = (
  { shareClueBusinessTypes, transferWays, clueLevels }: PoolFilter,
  isSeen: boolean,
) => ({
  pageSize: 20,
  shareClueBusinessTypes: named(shareClueBusinessTypes),
  transferWays: named(transferWays),
  clueLevels: named(clueLevels),
  isViewToday: isSeen,
});
