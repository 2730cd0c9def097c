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

/** True while a face check is open, so that no second one opens. */
export const BaseInfo = { isFaceVerifing: false };
