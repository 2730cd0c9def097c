import type { Takes } from './Takes.ts';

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

/** The phone to which messages about a broker go */
type PushPhone = Record<
  | 'personId'
  | 'registrationId'
  | 'pushPlatform'
  | 'imeiCode'
  | 'mobileType'
  | 'brandName'
  | 'deviceType'
  | 'version'
  | 'appVersion'
  | 'address'
  | 'latitude'
  | 'longitude',
  string | undefined
>;

/** What a broker has done in the app */
export type UsagePoint = { productModule: string; functionalModule: string; event: string };
type Attribute = { attributeKey: string; attributeValue: unknown };

export type PhoneReplies = {
  '/api/navigation/queryAppProductNewVersion': Takes<
    { productId: string; osType: 'IOS' | 'Android'; version: string },
    Upgrade | null
  >;
  /** The app's entry in the store. It comes without an envelope. */
  '/cn/lookup': Takes<{ id: string }, { results: { version: string; trackViewUrl: string }[] }>;
  '/security/push/appVersionUpdate': Takes<
    { appVersion: string; deviceType: string; receivePlatForm: string },
    null
  >;
  '/security/push/pushBind': Takes<PushPhone, null>;
  '/security/notify/notify/saveNotifyOpenTime': Takes<object, null>;
  '/security/room/room/getParameterSwitch': Takes<object, ParameterSwitchRecord | null>;

  /** The id of the usage point, to which details can be added. */
  '/security/appoint/buriedpoint/insertDataBuryingPoint': Takes<UsagePoint, string>;
  '/security/appoint/buriedpoint/insertDataBuryingDetailPoint': Takes<
    {
      pageStop: boolean | undefined;
      buriedpointDetailFormList: (Attribute & { pointId: string | undefined })[];
    },
    null
  >;
  '/security/appoint/buriedpoint/insertDataBuryingAllDetailPoint': Takes<UsagePoint & Attribute, string>;
};
