/*
 * Lets the user pick a place for the map, either from the results for a typed keyword or from the
 * places picked before. While there is no keyword the history fills the page, otherwise the list
 * of results does. Both ways end in `answer`, which hands the place to whoever opened the screen,
 * but only a fresh result can enter the history. The use and lease type from the route shape the
 * request, the history's name and the place that is answered.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { PRIMARY_AGENT_ONLY } from '../../business/houses/filters/houseQuery';
import { APIS } from '../../core/http/apis';
import { dragHidesKeyboard } from '../../core/native/touch/dragHidesKeyboard';
import { goBack } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { useRights } from '../../core/session/permissions';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import type { TextEntryRef } from '../../core/typing/TextEntry';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { FoundPlace } from '../../domain/mapPlaces';
import { ListView } from '../../widgets/lists/ListView';
import { PageContainer } from '../../widgets/page/PageContainer';
import { StatusView } from '../../widgets/page/status/StatusView';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';
import { SearchHistory } from '../../widgets/search/history/SearchHistory';
import { useSearchHistory } from '../../widgets/search/history/useSearchHistory';
import { SearchBar } from '../../widgets/search/SearchBar';
import { useKeywordSearch } from '../../widgets/search/useKeywordSearch';
import { placeSearchQuery } from './mapQuery';
import { PlaceRow } from './PlaceRow';

const ONE_DAY = 86_400_000;
const USAGE = ['房源', '地图找房'] as const;

/** Searches for a place on the map by part of its name. */
export function MapSearch({ route }: ScreenProps<'MapSearch'>) {
  const { leaseTypeEnum, actualUseEnum, event } = route.params;
  const answer = usePickerAnswer(event);
  const isPrimaryAgent = useRights().holds(PRIMARY_AGENT_ONLY);
  // With `Boolean` as the test a single character is already worth a search, and an empty keyword
  // isn't.
  const search = useKeywordSearch({
    path: APIS.queryMapRoomByKeyWord,
    params: placeSearchQuery({ leaseTypeEnum, actualUseEnum, isPrimaryAgent }),
    isWorthwhile: Boolean,
  });
  // Each pair of use and lease type has a history of its own. BUILDING and RENT give
  // "BUILDINGRENTmapSearchInfo", and without a use the name is just "RENTmapSearchInfo". A changed
  // name would leave the saved places behind.
  const history = useSearchHistory<FoundPlace>(`${actualUseEnum ?? ''}${leaseTypeEnum}mapSearchInfo`, {
    expires: ONE_DAY,
  });

  const box = useRef<TextEntryRef>(null);

  // Serves both submitting and choosing, since a result can be chosen without ever pressing the
  // search key.
  const trackSearch = () => sendBuryingPointAndSave(...USAGE, '搜索', { 搜索内容: search.keyword });

  function choose(found: FoundPlace) {
    // The kind is kept with the place, so an entry of the history has all that a fresh answer has
    // and can be answered as it stands.
    const place = { ...found, leaseTypeEnum, actualUseEnum };
    trackSearch();
    // A place that is found again keeps its rank in the history.
    if (!history.entries.some(({ name }) => name === place.name)) history.add(place);
    void answer(place);
  }
  // Leaves the history alone, so the entry keeps its rank. The place is answered as it was stored,
  // without asking for it again.
  function chooseAgain(place: FoundPlace) {
    sendBuryingPointAndSave(...USAGE, '搜索历史', { 楼盘名: place.name });
    void answer(place);
  }
  // Reaches only the history of the present use and lease type, as the hook is bound to that one
  // name.
  function clearHistory() {
    history.clear();
    sendBuryingPointAndSave(...USAGE, '删除历史搜索');
    globalToast.show('历史记录已删除');
  }

  // Ids are only told apart together with their level: a region and a landmark that both have the
  // id 9 get the keys "REGION9" and "LANDMARK9". With the id alone two rows could share a key.
  return (
    <PageContainer style={styles.page}>
      <SearchBar
        ref={box}
        placeholder="你想找哪里的房源？"
        value={search.text}
        onChangeText={search.setText}
        onClear={() => box.current?.focus()}
        onSubmitEditing={trackSearch}
        hasBack={false}
        action="取消"
        onAction={goBack}
      />
      {search.keyword ? (
        <ListView
          rows={search.rows}
          rowKey={({ id, mapRoomLevelEnum }) => mapRoomLevelEnum + id}
          renderRow={(place) => (
            <PlaceRow
              place={place}
              keyword={search.keyword}
              leaseType={leaseTypeEnum}
              onPress={() => choose(place)}
            />
          )}
          separator
          empty={<StatusView status={search.status} loading={search.isSearching} onRetry={search.retry} />}
          {...dragHidesKeyboard}
        />
      ) : (
        <ScrollView>
          <SearchHistory
            entries={history.entries}
            nameOf={({ name }) => name}
            onPress={chooseAgain}
            onClear={clearHistory}
            hint="输入区域、商圈、楼盘、地铁或地标的名称"
          />
        </ScrollView>
      )}
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.surface },
});
