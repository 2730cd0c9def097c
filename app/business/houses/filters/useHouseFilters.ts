import { emit, useAppEvent } from '../../../core/events';
import { isEmpty } from '../../../core/tool/emptiness';
import { pickFilterForm } from '../../../domain/filters/pickFilterForm';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import { type Preset, useFilters } from '../../../widgets/filters/bar/useFilters';
import { useWhenInFront } from '../../../widgets/page/front/useWhenInFront';
import { type HouseFilter, type HousePageType, noFilter } from './houseFilter';
import { trackFilter } from './houseUsage';

const PANELS = ['position', 'price', 'area', 'types'] as const;

type Options = {
  /** Filters to start with, such as a customer's wishes. "清空" removes them, too. */
  preset?: Preset<HouseFilter>;
  /** Hears each choice, and usually tracks it. */
  onFilter?: (...choice: Parameters<typeof trackFilter>) => void;
  /** Clearing these filters doesn't affect other house lists, nor the other way round. */
  isApart?: boolean;
};

/** The filters of a list or of the map, and the texts on the tabs of its filter bar. */
export function useHouseFilters(
  { leaseTypeEnum, actualUseEnum }: HouseKind,
  pageType: HousePageType,
  { preset, onFilter = trackFilter, isApart = false }: Options = {},
) {
  const form = pickFilterForm(leaseTypeEnum, actualUseEnum, pageType);
  const filters = useFilters<HouseFilter>(noFilter, {
    preset,
    onChange: (name, label, values) => onFilter(pageType, form, name, label, values),
  });
  const { values, labels, set } = filters;
  const resetPanels = useWhenInFront(() => {
    if (!isApart) PANELS.forEach((name) => set(name, noFilter[name]));
  });
  useAppEvent('resetHouseFilters', resetPanels);

  // Quick chips also change these fields, so the label can't rely on the page "更多" alone.
  const hasMore = form.some(({ fields }) => [fields].flat().some((field) => !isEmpty(values.more[field])));
  return {
    ...filters,
    labels: { ...labels, more: hasMore ? '多选' : '' },
    isNarrowed: !Object.values(values.more).every(isEmpty) || Object.values(labels).some(Boolean),
    /** Also clears the filters of all other house lists, unless `isApart`. */
    clear() {
      if (!isApart) emit('resetHouseFilters');
      filters.clear();
    },
  };
}
