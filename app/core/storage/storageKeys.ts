/** Whoever holds the session id is the broker. It lives in the phone's secure storage, as the identity number does. */
export const secureKeys = ['managerSid', 'cardId'] as const;

type PlainKey =
  // The broker
  | 'isPrivacyRemind'
  | 'userInfo'
  | 'personInfo'
  | 'wechatCard'
  | 'isCanChangeCustomerType'
  | 'bandLookTime'
  | 'showA1Room'
  | 'isPushEnabled'
  // What was seen and answered
  | 'upgrade'
  | 'showBusinessCardNewTag'
  | 'guideImg';

/** What was searched for, each broker's own: his id follows the name. */
export type HistoryName =
  | 'historyData'
  | 'invalidHouseHistoryData'
  | `${string}mapSearchInfo`
  | 'gardenList'
  | 'businessList'
  | 'myHouseList'
  | 'myMaintainList'
  | 'RentData'
  | 'RentNoData'
  | 'sellHoseData'
  | 'sellNoHoseData'
  | 'sellHoseNoData'
  | 'ouHiDa'
  | 'sampleSearches'
  | 'sampleNames';

/** A draft may belong to a broker or to a house: the id follows the name. */
type DraftName =
  | 'saveRentData'
  | 'saveSaleData'
  | 'savedClaim'
  | 'entrustsaveData'
  | 'complainData'
  | 'noteForm'
  | 'typed '
  | 'sent '
  | 'gallery';
export type DraftKey = `${DraftName}${string}`;

/** What was taken for a form while the phone had closed the app, and which form had asked for it. */
type PhotoKey = `photo ${string}` | 'photoAsker';

/** Every name under which something is kept on the phone. */
export type StorageKey =
  (typeof secureKeys)[number] | PlainKey | `${HistoryName}${string}` | DraftKey | PhotoKey;
