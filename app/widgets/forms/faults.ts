import { isEmpty } from '../../core/tool/emptiness';

// For tables of checks: each returns whether a value is wrong. All but `isMissing` accept an empty value.
type Value = string | number | boolean | readonly unknown[] | null | undefined;

export const isMissing: (value: Value) => boolean = isEmpty;

const notLike = (pattern: string) => (value: Value) =>
  !isMissing(value) && !new RegExp(`^${pattern}$`).test(String(value));

/** True for more than `most` digits before the point, or if it is no number. */
export const notDigits = (most: number) => notLike(`\\d{1,${most}}(\\.\\d+)?`);
/** True for more than `most` digits after the point, or if it is no number. */
export const notDecimals = (most: number) => notLike(`\\d+(\\.\\d{0,${most}})?`);
/** True for anything but a whole number of up to `most` digits. */
export const notWhole = (most: number) => notLike(`\\d{1,${most}}`);
