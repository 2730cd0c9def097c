type Amount = string | number | null | undefined;

/** A number that the office knows, as a form holds it. */
export const typed = (value: Amount) => (value == null ? null : String(value));

/** The same where 0 stands for nothing. */
export const typedIfAny = (value: Amount) => (Number(value) ? String(value) : null);
