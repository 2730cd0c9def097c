type Session = { baseUrl: string; managerSid: string; imeiCode: string };

/** Who is signed in, as far as the phone's own requests need it. */
export const signedIn: Session = { baseUrl: '', managerSid: '', imeiCode: '' };

export const setupEnv = ({ baseUrl }: { baseUrl: string }) => {
  signedIn.baseUrl = baseUrl;
};

const waiting = new Set<() => void>();

export const login = ({ userInfo }: { userInfo: Session }) => {
  const { baseUrl, managerSid, imeiCode } = userInfo;
  Object.assign(signedIn, { baseUrl, managerSid, imeiCode });
  waiting.forEach((goOn) => goOn());
  waiting.clear();
};

/** The app introduces the broker a little after it has let him in. */
export const whenSignedIn = () =>
  signedIn.managerSid ? Promise.resolve() : new Promise<void>((goOn) => waiting.add(goOn));

export const logout = () => {
  Object.assign(signedIn, { managerSid: '', imeiCode: '' });
};
