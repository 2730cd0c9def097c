import { createContext, useContext, useState } from 'react';

type FilterBar = {
  /** The `index` of the open tab, or empty. */
  active: string;
  /** Grows each time a panel opens, which then starts from the current value. */
  opening: number;
  /** The greatest height that a panel can have. */
  room: number;
  /** Slides the open panel away and resolves when it has gone. */
  close: () => Promise<void>;
};

export const navContext = createContext<FilterBar>({
  active: '',
  opening: 0,
  room: Infinity,
  close: async () => {},
});

/** For a panel: the bar that it belongs to. */
export const useFilterBar = () => useContext(navContext);

/**
 * Like `useState`, for what the broker changes in a panel before he confirms it. Each
 * time the panel opens, it starts from `value` again, so unconfirmed changes are dropped.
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
