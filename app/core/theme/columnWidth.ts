/**
 * The width of one of the columns that fill a row, for rows that may wrap. Phones round each width before they add
 * them up: without the hair that stays free here, the last column would wrap on some phones.
 */
export const columnWidth = (columns: number) => `${99.99 / columns}%` as const;
