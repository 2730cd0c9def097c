import { useState } from 'react';

/**
 * What the broker chose in the panels of one bar. The host owns all of it, so clearing touches no other list.
 *
 *   const filters = useFilters({ price: {}, roomKivSortEnum: 'DEFAULT_SORT' });
 *   <DropdownFilterBar navActionText={filters.labels} ...>
 *     <TabPane index="price" tab="价格">
 *       <PriceRangePanel {...filters.panel('price')} />
 */
export function useFilters<Values extends object>(
  clean: Values,
  onChange?: (name: keyof Values, label: string, values: Values) => void,
) {
  type Labels = Partial<Record<keyof Values, string>>;
  const [{ values, labels }, setFilters] = useState({ values: clean, labels: {} as Labels });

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
