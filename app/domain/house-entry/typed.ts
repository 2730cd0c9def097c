type Amount = string | number | null | undefined;

/** A stored number, as a text box needs it. */
export const typed = (value: Amount) => (value == null ? null : String(value));

/** The same, but 0 means that there is none. */
export const typedIfAny = (value: Amount) => (Number(value) ? String(value) : null);
