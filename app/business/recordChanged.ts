import { emit } from '../core/events';
import type { HouseLease } from '../domain/houses/houses';
import { leases } from './houses/leases';

/** Lists load again by these. A detail that has read a newer state than its list shows calls them itself. */
export const listChanged = {
  /** With a use, such as "SHOP", lists of other houses stay as they are. */
  house(use?: string | null) {
    emit('OrderTake');
    emit('refreshHouseList', use ?? undefined);
  },
  /** For a removed one: settings look whether he still takes new customers. */
  favourite: () => emit('OrderTake'),
  /** A new one stands at the top of the lists, so they start there again. */
  customer: (isNew = false) =>
    emit('customerListRefresh', isNew ? { currentPage: 1, pageSize: 15 } : undefined),
  survey: () => emit('listUpData'),
  complaint(isNew = false) {
    // The complainant and the accused have separate lists.
    emit('complainRefresh', isNew);
    emit('myComplainRefresh');
  },
};

/**
 * Whoever has changed a record calls its function, and all who show it load it again: what is in front at once, the
 * rest when the broker comes back to it.
 */
export const recordChanged = {
  house(lease: HouseLease = 'RENT', use?: string | null) {
    emit(leases[lease].changed, use ?? undefined);
    listChanged.house(use);
  },
  /** For whoever takes a house off the market, asks for that or answers it: 首页 lists what still needs an answer. */
  endOfHouse(lease: HouseLease, use?: string | null) {
    recordChanged.house(lease, use);
    emit('refreshHome');
  },
  /** His record, follow-ups and partners. */
  customer() {
    emit('customerDetailsRefresh');
    emit('followDetaisRefresh');
    emit('updateCooperationList');
    listChanged.customer();
  },
  /** Also for a report to a leasing agent: viewings show which of their rooms are reported. */
  viewing() {
    emit('BandLookRefresh');
    emit('refreshRecLook');
    emit('reportRefreshList');
    recordChanged.customer();
  },
  plan() {
    emit('updatePlanDetails');
    recordChanged.customer();
  },
  survey() {
    emit('refreshAppointDetail');
    listChanged.survey();
  },
  note(lease: HouseLease) {
    emit('noteListRefresh');
    recordChanged.house(lease);
  },
  complaint(isNew?: boolean) {
    emit('complainDetailRefresh');
    emit('complaintAppealRefresh');
    listChanged.complaint(isNew);
  },
  /** One of the broker's own, of the pool or of a package. */
  lead() {
    emit('refreshList');
    emit('refreshClueList');
    emit('refreshHomeRedPoint');
    listChanged.customer();
  },
  visitor() {
    emit('VisitorDetailRefresh');
    emit('FollowRefresh');
    emit('VisitorRefresh');
    emit('BlackRefresh');
  },
};
