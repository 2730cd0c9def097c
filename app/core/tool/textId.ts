const isId = /^ids?$|Ids?$/;

/**
 * Turns an id that comes as a number into the text that it is for the app, which compares, splits and collects
 * ids. `JSON.parse` takes this function as it is. The numbers in a list stay: they are named by their places.
 */
export const textId = (field: string, value: unknown) =>
  typeof value === 'number' && isId.test(field) ? String(value) : value;
