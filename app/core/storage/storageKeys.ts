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
  | 'chatUserId'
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

/** Drafts. What the form is about and the id of the broker follow the name. */
export type DraftName = 'saveRentData' | 'saveSaleData' | 'entrustsaveData' | 'noteForm' | 'gallery';
export type DraftKey = `${DraftName | 'savedClaim' | 'typed ' | 'left '}${string}`;

/** What was taken for a form and isn't sent yet, and the form that has opened an Android's camera. */
type PhotoKey = `photo ${string}` | 'photoAsker';

/** Every name under which something is kept on the phone. */
export type StorageKey =
  (typeof secureKeys)[number] | PlainKey | `${HistoryName}${string}` | DraftKey | PhotoKey;
