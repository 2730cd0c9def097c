/**
 * Kept in the phone's secure storage: whoever has the session id can act as the
 * broker; `cardId` is his identity number.
 */
export const secureKeys = ['managerSid', 'cardId'] as const;

type PlainKey =
  // The broker
  | 'isPrivacyRemind'
  | 'userInfo'
  | 'personInfo'
  | 'wechatCard'
  | 'isCanChangeCustomerType'
  | 'bandLookTime'
  | 'isPushEnabled'
  // What was seen and answered
  | 'upgrade'
  | 'showBusinessCardNewTag'
  | 'guideImg';

/** Search histories. The broker's id follows the name, so that each has his own. */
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

/** Drafts. The id of a broker or of a house may follow the name. */
type DraftName =
  'saveRentData' | 'saveSaleData' | 'savedClaim' | 'entrustsaveData' | 'noteForm' | 'typed ' | 'gallery';
export type DraftKey = `${DraftName}${string}`;

/** Photos taken for a form while Android had closed the app, and the form that had opened the camera. */
type PhotoKey = `photo ${string}` | 'photoAsker';

/** Every name under which something is kept on the phone. */
export type StorageKey =
  (typeof secureKeys)[number] | PlainKey | `${HistoryName}${string}` | DraftKey | PhotoKey;
