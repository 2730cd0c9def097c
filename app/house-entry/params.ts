import type { DraftName } from '../core/storage/storageKeys';
import { joined } from '../core/tool/texts';
import type { EntrustRoomRecord } from '../domain/houses/claimRecords';
import type { HouseLease } from '../domain/houses/houses';

export type HouseEntryParams = {
  pageType: 'add' | 'edit';
  leaseType: HouseLease;
  title: string;
  /** The screen that opened the form. From "HOME" the broker may still choose between rent and sale. */
  entrance?: string;

  /**
   * The broker enters a house that he has claimed (`roomItem`): its owner has entrusted it to the platform.
   */
  putRoom?: boolean;
  roomItem?: EntrustRoomRecord;

  /** The house to edit, and whether this broker has entered it. */
  roomId?: string;
  isExpander?: boolean;
  /** Route key of a detail that closes with the form. */
  key?: string;
};

const drafts: Record<HouseLease, DraftName> = { RENT: 'saveRentData', SALE: 'saveSaleData' };

/** Drafts are kept only for new houses that are begun from a house list. */
export const draftOf = ({ pageType, leaseType, entrance, putRoom }: HouseEntryParams) =>
  pageType === 'add' && entrance !== 'HOME' && !putRoom ? drafts[leaseType] : undefined;

/** The id of the claimed house. The claim is completed after the house is saved. */
export const claimIn = ({ putRoom, roomItem }: HouseEntryParams) => (putRoom ? roomItem?.roomId : undefined);

/**
 * Names the house and the claim of a form, so that each keeps its own unfinished input: two owners may be entered for the
 * same stored house, one of them by mistake. Empty for any other new house.
 */
export function recordOf(params: HouseEntryParams, roomId?: string) {
  const claim = claimIn(params);
  return joined([roomId, claim && `claim ${claim}`], ' ');
}
