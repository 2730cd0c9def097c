/** A browser saves the data as it is. */
export const withPictureFile = (picture: string, work: (address: string) => Promise<unknown>) =>
  work(picture);
