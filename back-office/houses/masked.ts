/**
 * Hides characters four to seven: 12345678901 becomes 123****8901; shorter than seven stays
 * unchanged.
 */
export const masked = (number: string) => number.replace(/^(.{3}).{4}/, '$1****');
