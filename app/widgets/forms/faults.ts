import { isEmpty } from '../../core/tool/emptiness';

/** What checks find wrong with a single value. All but `isMissing` let an empty value pass. */
type Value = string | number | boolean | readonly unknown[] | null | undefined;

export const isMissing: (value: Value) => boolean = isEmpty;

const notLike = (pattern: string) => (value: Value) =>
  !isMissing(value) && !new RegExp(`^${pattern}$`).test(String(value));

/** More digits before the point than `most`, or no number at all. */
export const notDigits = (most: number) => notLike(`\\d{1,${most}}(\\.\\d+)?`);
/** More digits behind the point than `most`, or no number at all. */
export const notDecimals = (most: number) => notLike(`\\d+(\\.\\d{0,${most}})?`);
/** No whole number, or one of more digits than `most`. */
export const notWhole = (most: number) => notLike(`\\d{1,${most}}`);
