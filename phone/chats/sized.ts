/** `size` as in "210x160". */
export const sized = (address: string, size: string) => address.replaceAll('{size}', size);
