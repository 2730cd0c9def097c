/** Phones have neither. */
export function hearMouseAndKeys() {}
