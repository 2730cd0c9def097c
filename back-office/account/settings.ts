/** What this office and the app must agree on. The app's own settings hold the same values. */
export const settings = {
  passwordDigest: { prefix: 'BROKR-VM', suffix: 'OFFICE-KEY' },
  applicationUnderReview: 'INFO10',
  practicePassword: 'Velmora1',
};
