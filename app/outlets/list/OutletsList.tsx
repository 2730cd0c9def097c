/*
 * Shows a city's shared offices as a paged list below a search box and a filter bar. Filter values
 * and the found building or brand are merged by outletQuery into the fields of one paged request,
 * so a change in either gives a new query. The finder decides what surrounds the list: the filter
 * bar learns that a search is on, and suggestions cover both bar and list during typing. Choosing
 * a building or brand, or cancelling, first clears the filters.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { OutletListRow } from '../../business/houses/rows/OutletListRow';
import { cityOr } from '../../business/listedCity';
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors } from '../../core/theme/theme';
import { useCoveredHeight } from '../../widgets/filters/bar/useCoveredHeight';
import { useFilters } from '../../widgets/filters/bar/useFilters';
import { mayNarrowFurther } from '../../widgets/filters/places/onePlace';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { PageContainer } from '../../widgets/page/PageContainer';
import { SearchBar } from '../../widgets/search/SearchBar';
import { OutletSearchOverlay } from '../search/OutletSearchOverlay';
import { noFilter, outletQuery } from './outletFilter';
import { OutletFilterBar } from './OutletFilterBar';
import { useOutletFinder } from './useOutletFinder';

/** The shared offices of a city. */
export function OutletsList({ route }: ScreenProps<'OutletsList'>) {
  const city = cityOr(route.params?.city);
  // Entries without a value are dropped. If none remain, the filter bar gets the id of the single
  // city instead.
  const cityIds = (route.params?.cityAll ?? []).flatMap(({ value }) => value ?? []);
  /** Leaves out the toast with the number of outlets for the next load. */
  const [isQuiet, setIsQuiet] = useState(false);
  // Picking a whole region keeps the count hidden, since an area may follow; picking an area, a
  // price or a sort order shows it.
  const filters = useFilters(noFilter, {
    onChange: (name, _label, { position }) => setIsQuiet(name === 'position' && mayNarrowFurther(position)),
  });
  // Choosing a single outlet opens its page without calling onAnew, so the filters and the list
  // behind it stay as they were.
  const finder = useOutletFinder({
    city,
    // A found building or brand announces its count, while a cancelled search returns to the whole
    // list without one.
    onAnew(stage) {
      filters.clear();
      setIsQuiet(stage === 'browsing');
    },
  });
  // Both sources must go through this one call: the found building or brand is spread after the
  // filters there, and a filter kept elsewhere would not reach the request.
  const outlets = usePages({
    path: APIS.pageKivWebsite,
    fields: { pageSize: 20, ...outletQuery(filters.values, finder.found) },
  });
  useAppEvent('listUpData', outlets.reloadQuietly);
  const { height, onLayout } = useCoveredHeight();

  return (
    <PageContainer style={styles.page}>
      <SearchBar
        {...finder.box}
        hasBack={!finder.isSearching}
        action={finder.isSearching ? '取消' : undefined}
        onAction={finder.cancel}
      />
      <View style={styles.list} onLayout={onLayout}>
        <OutletFilterBar
          height={height}
          filters={filters}
          city={city}
          cityIds={cityIds.length ? cityIds : [city.value]}
          isSearching={finder.isSearching}
        />
        <PagedList
          query={outlets}
          rowKey="id"
          separator
          countText={isQuiet ? null : (count) => `共找到${count}个网点`}
          renderRow={(outlet) => <OutletListRow item={outlet} />}
        />
        {finder.isTyping && (
          <View style={styles.overlay}>
            <OutletSearchOverlay search={finder.search} onChoose={finder.choose} />
          </View>
        )}
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.surface },
  list: { flex: 1 },
  // Covers the filters, too.
  overlay: { ...StyleSheet.absoluteFill, zIndex: 1000 },
});
