/** Who is signed in and where the app's servers are. Set at start-up and sign-in, read everywhere. */
export const context = {
  managerSid: '',
  imeiCode: '',

  trizIosBaseKey: 'production',
  miniprogramType: 0,
  baseURL: '',
  webViewBaseURL: '',
  coinWebViewURL: '',
  trizH5Domain: '',

  /** True while the installed version is newer than the store's: the store is still reviewing it. */
  showRegister: false,
};

/** Shared by whoever opens the face check and the face check itself, so that it opens once. */
export const BaseInfo = { isFaceVerifing: false };
