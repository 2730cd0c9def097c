/*
 * Shows two tabs of surveys, the shared pool and the broker's own, each with its own filters,
 * query and list. ReserveList settles the city, keeps the index of the open tab and holds a handle
 * on each list. FilteredSurveys turns its filter values into a query, loads it once with
 * useSurveys, and uses that result both for the list and to hide the filter bar when permission is
 * missing.
 */
import { type Ref, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type City, cityOr } from '../../business/listedCity';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { IconFont } from '../../core/theme/IconFont';
import { colors } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { useCoveredHeight } from '../../widgets/filters/bar/useCoveredHeight';
import { useFilters } from '../../widgets/filters/bar/useFilters';
import { mayNarrowFurther } from '../../widgets/filters/places/onePlace';
import type { PagedListHandle } from '../../widgets/lists/QueryList';
import { Page } from '../../widgets/page/Page';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { TextTabBar } from '../../widgets/page/tabs/TextTabBar';
import { noFilter, type SurveyPage, surveyQuery } from './surveyFilter';
import { SurveyFilterBar } from './SurveyFilterBar';
import { SurveyList, useSurveys } from './SurveyList';

/** Houses of a city that need photos, and the broker's own appointments for surveys. */
export function ReserveList({ route: { params } }: ScreenProps<'ReserveList'>) {
  const city = cityOr(params?.city);
  // Only the type 'my' starts on the second tab; a missing or different type starts on the pool.
  // The parameter counts for the first render alone.
  const [index, setIndex] = useState(params?.type === 'my' ? 1 : 0);
  // Either handle may still be null, hence the `?.` in the effect below. It refreshes `pool` at
  // index 1 and `own` at index 0, on its first run too.
  const pool = useRef<PagedListHandle>(null);
  const own = useRef<PagedListHandle>(null);

  // Refreshes the page that was left, which loads only when the broker returns to it.
  useEffect(() => (index ? pool : own).current?.refresh(), [index]);

  return (
    <Page
      title="实勘预约"
      right={
        <ThemedButton
          type="view"
          accessibilityLabel="搜索实勘预约"
          onPress={() => push('ReserveSearch', { city })}
        >
          <IconFont name="chaxun" size={20} color={colors.text} />
        </ThemedButton>
      }
    >
      <PagedTabs
        tabs={['实勘预约', '我的实勘']}
        index={index}
        onIndexChange={setIndex}
        tabBar={(bar) => <TextTabBar {...bar} />}
      >
        <FilteredSurveys page="pool" city={city} ref={pool} />
        <FilteredSurveys page="own" city={city} ref={own} />
      </PagedTabs>
    </Page>
  );
}

type Props = { page: SurveyPage; city: City; ref: Ref<PagedListHandle> };

function FilteredSurveys({ page, city, ref }: Props) {
  // Follows the latest filter change and makes SurveyList leave out the toast with the count.
  const [isQuiet, setIsQuiet] = useState(false);
  const filters = useFilters(noFilter, {
    // Quiet only after a choice of place that may still be narrowed; a change of another filter
    // brings the toast back.
    onChange: (name, _label, { position }) => setIsQuiet(name === 'position' && mayNarrowFurther(position)),
  });
  const surveys = useSurveys(surveyQuery(page, city, filters.values));
  // The measured view holds both the bar and the list, so the height includes the bar, as
  // SurveyFilterBar expects.
  const { height, onLayout } = useCoveredHeight();
  return (
    <View style={styles.list} onLayout={onLayout}>
      {surveys.status !== 'no-permission' && (
        <SurveyFilterBar page={page} city={city} height={height} filters={filters} />
      )}
      <SurveyList ref={ref} surveys={surveys} isQuiet={isQuiet} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
