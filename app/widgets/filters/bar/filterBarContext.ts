import { createContext, useContext, useState } from 'react';

type FilterBar = {
  /** The `index` of the open tab, or empty. */
  active: string;
  /** Counts the openings, so that panels know when to start afresh. */
  opening: number;
  /** Slides the open panel away and settles when it is gone. */
  close: () => Promise<void>;
};

export const navContext = createContext<FilterBar>({ active: '', opening: 0, close: async () => {} });

/** What a panel knows of the bar that it stands in. */
export const useFilterBar = () => useContext(navContext);

/**
 * What the broker changes in a panel before confirming it. Each opening starts from the host's value again, so
 * changes that were never confirmed are forgotten.
 */
export function usePanelChoice<Value>(value: Value) {
  const { opening } = useFilterBar();
  const [held, setHeld] = useState({ opening, draft: value });
  if (held.opening !== opening) setHeld({ opening, draft: value });
  const setDraft = (change: Value | ((old: Value) => Value)) =>
    setHeld(({ draft }) => ({
      opening,
      draft: typeof change === 'function' ? (change as (old: Value) => Value)(draft) : change,
    }));
  return [held.draft, setDraft] as const;
}
