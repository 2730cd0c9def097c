import { useState } from 'react';

/** Filters that are set when a list opens. Clearing removes them, too. */
export type Preset<Values extends object> = {
  values: Partial<Values>;
  /** The texts of the tabs for them. */
  labels?: Partial<Record<keyof Values, string>>;
};

type Options<Values extends object> = {
  preset?: Preset<Values>;
  onChange?: (name: keyof Values, label: string, values: Values) => void;
};

/**
 * The state of all panels of one filter bar. It belongs to the screen, so clearing it affects no other list.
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
    /** The texts of the tabs. Each tab's `index` has to be the name of its value. */
    labels,
    set,
    /** The properties that connect a panel to its value. */
    panel: <Name extends keyof Values>(name: Name) => ({
      value: values[name],
      onChange: (value: Values[Name], label: string) => set(name, value, label),
    }),
    clear: () => setFilters({ values: clean, labels: {} }),
  };
}
