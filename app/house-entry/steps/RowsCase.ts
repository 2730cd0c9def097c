import type { useAwaited } from '../../core/useAwaited';
import type { EnumItem } from '../../domain/enumItems';
import type { EntryCase } from '../../domain/house-entry/locks';
import type { HouseEntryParams } from '../params';

/** What decides about the rows, apart from the form. */
export type RowsCase = EntryCase & {
  params: HouseEntryParams;
  mayAddCompany: boolean;
  /** Features that a shop can have. */
  features: readonly EnumItem[];
  /** Shows on the button that a tap waits for an answer. */
  wait: ReturnType<typeof useAwaited>['wait'];
};
