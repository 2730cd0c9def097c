/** A browser saves the data as it is. */
export const withPictureFile = (picture: string, use: (address: string) => Promise<void>) => use(picture);
