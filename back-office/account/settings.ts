/** These must equal the values in the app's own settings, or nobody can sign in. */
export const settings = {
  passwordDigest: { prefix: 'BROKR-VM', suffix: 'OFFICE-KEY' },
  applicationUnderReview: 'INFO10',
  practicePassword: 'Velmora1',
};
