import { listen } from '../../core/events';
import type { ShareClueRecord } from '../../domain/leads/poolLeads';

/** Also while the pool is closed: he may leave it as long as he talks. */
let last: { dialled?: ShareClueRecord; lookedUp?: ShareClueRecord } = {};

/**
 * The lead of the pool that still needs a tag after a call. The office knows only that there is one. He may have called
 * one, and then looked at the number of another.
 */
export const untagged = {
  lead: () => last.dialled ?? last.lookedUp,
  wasLookedUp: (lead: ShareClueRecord) => void (last.lookedUp = lead),
  wasDialled(lead: ShareClueRecord) {
    // All brokers see his tag, and the next answer would replace it.
    if (!lead.customerTagDesc) last.dialled = lead;
  },
  /** He has a tag, or an order. */
  settle(id: string) {
    const { dialled, lookedUp } = last;
    last = {
      dialled: dialled?.id === id ? undefined : dialled,
      lookedUp: lookedUp?.id === id ? undefined : lookedUp,
    };
  },
};
listen('poolLeadTaken', untagged.settle);
listen('sessionEnded', () => void (last = {}));
