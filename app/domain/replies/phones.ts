import type { Takes } from './Takes.ts';

type Switch = 'DISABLED' | (string & {});

/** Features that the office can switch off for all brokers. */
type ParameterSwitchRecord = {
  /** Calls through a virtual number. */
  numberStatus: Switch;
  /** Calls to the contact's real number. */
  realStatus: Switch;
  /** Pictures of buildings. */
  imageStatus: Switch;
  /** The daily limit for looking up room numbers and keys. */
  roomStatus: Switch;
};

export type Upgrade = {
  needUpdate: boolean;
  forceUpdate?: string;
  downloadUrl?: string;
  newVersion?: string;
  updateTips?: string;
};

/** The phone that gets a broker's push messages. */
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

/** Something that a broker has done in the app, for statistics. */
export type UsagePoint = { productModule: string; functionalModule: string; event: string };
type Attribute = { attributeKey: string; attributeValue: unknown };

export type PhoneReplies = {
  '/api/navigation/queryAppProductNewVersion': Takes<
    { productId: string; osType: 'IOS' | 'Android'; version: string },
    Upgrade | null
  >;
  /** The app's entry in the app store. This answer has no envelope. */
  '/cn/lookup': Takes<{ id: string }, { results: { version: string; trackViewUrl: string }[] }>;
  '/security/push/appVersionUpdate': Takes<
    { appVersion: string; deviceType: string; receivePlatForm: string },
    null
  >;
  '/security/push/pushBind': Takes<PushPhone, null>;
  '/security/notify/notify/saveNotifyOpenTime': Takes<object, null>;
  '/security/room/room/getParameterSwitch': Takes<object, ParameterSwitchRecord | null>;

  /** Answers the id of the usage point, which the next request needs. */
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
