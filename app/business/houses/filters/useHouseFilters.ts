import { emit, useAppEvent } from '../../../core/events';
import { isEmpty } from '../../../core/tool/emptiness';
import { pickFilterForm } from '../../../domain/filters/pickFilterForm';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import { type Preset, useFilters } from '../../../widgets/filters/bar/useFilters';
import { useWhenInFront } from '../../../widgets/page/front/useWhenInFront';
import { type HouseFilter, type HousePageType, noFilter } from './houseFilter';
import { recordFilter } from './houseUsage';

const PANELS = ['position', 'price', 'area', 'types'] as const;

type Options = {
  /** Say, what a customer looks for. "清空" takes it away. */
  preset?: Preset<HouseFilter>;
  /** Keeps a record of each choice. */
  record?: (...choice: Parameters<typeof recordFilter>) => void;
  /** Clearing this one leaves the other house lists as they are, and the other way round. */
  isApart?: boolean;
};

/** What a list or the map is narrowed by, and what the tabs of its filter bar say. */
export function useHouseFilters(
  { leaseTypeEnum, actualUseEnum }: HouseKind,
  pageType: HousePageType,
  { preset, record = recordFilter, isApart = false }: Options = {},
) {
  const form = pickFilterForm(leaseTypeEnum, actualUseEnum, pageType);
  const filters = useFilters<HouseFilter>(noFilter, {
    preset,
    onChange: (name, label, values) => record(pageType, form, name, label, values),
  });
  const { values, labels, set } = filters;
  const resetPanels = useWhenInFront(() => {
    if (!isApart) PANELS.forEach((name) => set(name, noFilter[name]));
  });
  useAppEvent('resetHouseFilters', resetPanels);

  // Quick chips change the same fields as the page "更多", so its label follows the fields.
  const hasMore = form.some(({ fields }) => [fields].flat().some((field) => !isEmpty(values.more[field])));
  return {
    ...filters,
    labels: { ...labels, more: hasMore ? '多选' : '' },
    isNarrowed: !Object.values(values.more).every(isEmpty) || Object.values(labels).some(Boolean),
    /** As a rule it clears the panels of all other house lists, too. */
    clear() {
      if (!isApart) emit('resetHouseFilters');
      filters.clear();
    },
  };
}
