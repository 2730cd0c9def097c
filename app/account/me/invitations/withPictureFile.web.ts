/** Browsers can save the data directly. */
export const withPictureFile = (picture: string, work: (address: string) => Promise<unknown>) =>
  work(picture);
