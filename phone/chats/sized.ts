/** The address of a picture in this size, "210x160", say. */
export const sized = (address: string, size: string) => address.replaceAll('{size}', size);
