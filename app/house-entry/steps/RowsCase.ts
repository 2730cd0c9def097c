import type { useAwaited } from '../../core/useAwaited';
import type { EnumItem } from '../../domain/enumItems';
import type { EntryCase } from '../../domain/house-entry/locks';
import type { HouseEntryParams } from '../params';

/** What the rows depend on beside the house itself. */
export type RowsCase = EntryCase & {
  params: HouseEntryParams;
  mayAddCompany: boolean;
  /** What a shop may offer. */
  features: readonly EnumItem[];
  /** For a tap that needs an answer first. */
  wait: ReturnType<typeof useAwaited>['wait'];
};
