const isId = /^ids?$|Ids?$/;

/**
 * Turns an id that comes as a number into the text that it is for the app, which compares, splits and collects
 * ids. `JSON.parse` takes this function as it is.
 */
export const textId = (field: string, value: unknown) =>
  typeof value === 'number' && isId.test(field) ? String(value) : value;
