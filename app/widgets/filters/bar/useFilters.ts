import { useState } from 'react';

/** What a list is narrowed by when it opens. Clearing takes it away, too. */
export type Preset<Values extends object> = {
  values: Partial<Values>;
  /** What the tabs say of it. */
  labels?: Partial<Record<keyof Values, string>>;
};

type Options<Values extends object> = {
  preset?: Preset<Values>;
  onChange?: (name: keyof Values, label: string, values: Values) => void;
};

/**
 * What the broker chose in the panels of one bar. The host owns all of it, so clearing touches no other list.
 *
 *   const filters = useFilters({ price: {}, roomKivSortEnum: 'DEFAULT_SORT' });
 *   <DropdownFilterBar navActionText={filters.labels} ...>
 *     <TabPane index="price" tab="价格">
 *       <PriceRangePanel {...filters.panel('price')} />
 */
export function useFilters<Values extends object>(clean: Values, { preset, onChange }: Options<Values> = {}) {
  const [{ values, labels }, setFilters] = useState({
    values: { ...clean, ...preset?.values },
    labels: { ...preset?.labels },
  });

  function set<Name extends keyof Values>(name: Name, value: Values[Name], label = '') {
    setFilters((old) => ({
      values: { ...old.values, [name]: value },
      labels: { ...old.labels, [name]: label },
    }));
    onChange?.(name, label, { ...values, [name]: value });
  }

  return {
    values,
    /** For the tabs: each panel's `index` is the name of its value. */
    labels,
    set,
    /** Connects a panel. */
    panel: <Name extends keyof Values>(name: Name) => ({
      value: values[name],
      onChange: (value: Values[Name], label: string) => set(name, value, label),
    }),
    clear: () => setFilters({ values: clean, labels: {} }),
  };
}
