/*
 * Joins the search box, the suggestions, the history and the guide on one screen. The typed
 * keyword decides what stands below the box: suggestions if there is one, otherwise the history.
 * New and repeated searches both pass through `openResults`, but only new ones are added to the
 * history here. The route may set the tabs, the kinds and the houses to search.
 */
import { StyleSheet } from 'react-native';

import { trackEvent } from '../../business/houses/filters/houseUsage';
import { isInFront } from '../../core/navigation/frontScreen';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors } from '../../core/theme/theme';
import { houseTypeTabs, searchKinds } from '../../domain/houses/houseTypeTabs';
import { PageContainer } from '../../widgets/page/PageContainer';
import { SearchHistory } from '../../widgets/search/history/SearchHistory';
import { useSearchHistory } from '../../widgets/search/history/useSearchHistory';
import { type HouseSearchRecord, searchAgain } from './houseSearch';
import { SearchGuide, useSearchGuide } from './SearchGuide';
import { SearchHeader } from './SearchHeader';
import { SuggestionPanel } from './SuggestionPanel';
import { useHouseSearch } from './useHouseSearch';

/** Searches among the houses of the list that opened it. */
export function SearchPage({ route }: ScreenProps<'SearchPage'>) {
  // Defaults are worked out from top to bottom, so the later ones can build on `tabs` and
  // `leaseTypeEnum`; `tabs` must not be empty. Given only `SALE`, the use is that of the first
  // tab; given only `SHARE`, it stays undefined.
  const {
    pageType = 'house',
    tabs = houseTypeTabs,
    selectData: kinds = searchKinds,
    leaseTypeEnum = tabs[0].leaseTypeEnum,
    actualUseEnum = leaseTypeEnum === 'SHARE' ? undefined : tabs[0].actualUseEnum,
    from,
  } = route.params ?? {};
  const current = { leaseTypeEnum, actualUseEnum };
  const guide = useSearchGuide();

  // Invalid houses have a history of their own, so their searches do not mix with the ordinary
  // ones.
  const history = useSearchHistory<HouseSearchRecord>(
    pageType === 'invalidHouse' ? 'invalidHouseHistoryData' : 'historyData',
  );
  // The stored history can hold kinds that this page does not offer, since `kinds` may differ from
  // one opening to the next.
  const isOffered = ({ searchEnum }: HouseSearchRecord) => kinds.some(({ value }) => value === searchEnum);
  const entries = history.entries.filter(isOffered);

  /** Once for two quick presses of Enter. */
  const openResults = (search: HouseSearchRecord) =>
    isInFront(route.key) && push('HouseSearchPage', { pageType, params: search, title: search.title });
  const search = useHouseSearch({
    pageType,
    current,
    tabs,
    kinds,
    from,
    // The record is added even if `openResults` does nothing because another page is already in
    // front.
    onSearch(record) {
      openResults(record);
      history.add(record);
    },
  });

  function repeat(entry: HouseSearchRecord) {
    // Other kinds have no entry here, so the lookup gives undefined and no event is sent for them.
    const attribute = { GARDEN_NAME: '楼盘名', ROOM_NO: '历史编号' }[entry.searchEnum as string];
    if (attribute) trackEvent(pageType, 'CLICK_HISTORY_SEARCH', { [attribute]: entry.keyword });
    // The entry may have been saved for other houses: one saved for rent and pressed on a page for
    // sale is searched for sale.
    openResults(searchAgain(entry, current));
  }
  function clearHistory() {
    // Passes on the same condition that chose the visible entries, so that clearing is tied to
    // what the broker sees.
    history.clear(isOffered);
    trackEvent(pageType, 'DELETE_HISTORY_SEARCH');
  }

  return (
    <PageContainer style={styles.page}>
      <SearchHeader search={search} kinds={kinds} />
      {
        // They would shine through the guide.
        !guide.isOpen &&
          (search.typing.keyword ? (
            <SuggestionPanel search={search} tabs={tabs} />
          ) : (
            <ScrollView>
              <SearchHistory
                entries={entries}
                nameOf={({ keyword }) => keyword}
                onPress={repeat}
                onClear={clearHistory}
                hint={`输入${kinds.map(({ label }) => label).join('、')}`}
              />
            </ScrollView>
          ))
      }
      <SearchGuide {...guide} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.surface },
});
