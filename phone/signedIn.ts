type Session = { baseUrl: string; managerSid: string; imeiCode: string };

/** Who is signed in, as far as the phone's own requests need it. */
export const signedIn: Session = { baseUrl: '', managerSid: '', imeiCode: '' };

export const setupEnv = ({ baseUrl }: { baseUrl: string }) => {
  signedIn.baseUrl = baseUrl;
};

export const login = ({ userInfo }: { userInfo: Session }) => {
  const { baseUrl, managerSid, imeiCode } = userInfo;
  Object.assign(signedIn, { baseUrl, managerSid, imeiCode });
};

export const logout = () => {
  Object.assign(signedIn, { managerSid: '', imeiCode: '' });
};
