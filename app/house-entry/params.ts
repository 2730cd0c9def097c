import type { HouseEvent } from '../business/houses/leases';
import type { DraftKey } from '../core/storage/storageKeys';
import type { EntrustRoomRecord } from '../domain/houses/claimRecords';
import type { HouseLease } from '../domain/houses/houses';

export type HouseEntryParams = {
  pageType: 'add' | 'edit';
  leaseType: HouseLease;
  title: string;
  /** From where the broker comes. From "HOME" he may choose between rent and sale. */
  entrance?: string;

  /** A house that its owner entrusted to the platform, and that this broker has claimed. */
  putRoom?: boolean;
  roomItem?: EntrustRoomRecord;

  /** The house to edit, and whether this broker has brought it in. */
  roomId?: string;
  isExpander?: boolean;
  /** A detail that closes with the form. */
  key?: string;

  /** Tells whoever shows the house that it has changed. */
  eventName?: HouseEvent | 'listRefresh';
};

const drafts: Record<HouseLease, DraftKey> = { RENT: 'saveRentData', SALE: 'saveSaleData' };

/** Only new houses that begin in a house list are kept until the broker comes back. */
export const draftOf = ({ pageType, leaseType, entrance, putRoom }: HouseEntryParams) =>
  pageType === 'add' && entrance !== 'HOME' && !putRoom ? drafts[leaseType] : undefined;

/** The claim that a form completes once its house is saved. */
export const claimIn = ({ putRoom, roomItem }: HouseEntryParams) => (putRoom ? roomItem?.roomId : undefined);
