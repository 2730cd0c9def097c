type Switch = 'DISABLED' | (string & {});

/** What the office has switched off for all brokers. */
type ParameterSwitchRecord = {
  /** A contact's virtual number */
  numberStatus: Switch;
  /** A contact's own number */
  realStatus: Switch;
  /** Pictures of the building */
  imageStatus: Switch;
  /** The daily limit on looking at house numbers and keys */
  roomStatus: Switch;
};

export type Upgrade = {
  needUpdate: boolean;
  forceUpdate?: string;
  downloadUrl?: string;
  newVersion?: string;
  updateTips?: string;
};

export type PhoneReplies = {
  '/api/navigation/queryAppProductNewVersion': Upgrade | null;
  /** The app's entry in the store. It comes without an envelope. */
  '/cn/lookup': { results: { version: string; trackViewUrl: string }[] };
  '/security/push/appVersionUpdate': null;
  '/security/push/pushBind': null;
  '/security/notify/notify/saveNotifyOpenTime': null;
  '/security/room/room/getParameterSwitch': ParameterSwitchRecord | null;

  /** The id of the usage point, to which details can be added. */
  '/security/appoint/buriedpoint/insertDataBuryingPoint': string;
  '/security/appoint/buriedpoint/insertDataBuryingDetailPoint': null;
  '/security/appoint/buriedpoint/insertDataBuryingAllDetailPoint': string;
};
