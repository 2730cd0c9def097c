/*
 * Runs a search in two phases around one text field. While the user types, suggestions are fetched
 * and listed. A submitted text or a pressed suggestion then goes through `show`, which stores a
 * pair of searches and switches to the results, one tab for each. Focusing the field brings the
 * suggestions back.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { cityOr } from '../../business/listedCity';
import { APIS } from '../../core/http/apis';
import { goBack } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import type { AppointSuggestion } from '../../domain/surveys/appointments';
import { PageContainer } from '../../widgets/page/PageContainer';
import { StatusView } from '../../widgets/page/status/StatusView';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { TextTabBar } from '../../widgets/page/tabs/TextTabBar';
import { SearchBar } from '../../widgets/search/SearchBar';
import { SearchHint } from '../../widgets/search/SearchHint';
import { SuggestionList } from '../../widgets/search/SuggestionList';
import { type KeywordSearch, useKeywordSearch } from '../../widgets/search/useKeywordSearch';
import { FoundSurveys } from './FoundSurveys';
import { searchesFor, searchModes, type Suggestion, suggestionsFrom } from './surveySearch';

/**
 * `number` grows with each search and is the key of the tabs. React therefore mounts them anew,
 * and state held inside them, such as a filter, doesn't carry over to the next search.
 */
type Found = { searches: ReturnType<typeof searchesFor>; number: number };

/** Searches for appointments by building or by photographer. */
export function ReserveSearch({ route: { params } }: ScreenProps<'ReserveSearch'>) {
  const cityId = cityOr(params?.city).value;
  const [mode, setMode] = useState(0);
  // Undefined until the first search, and until then the suggestions are shown even if `isTyping`
  // were false.
  const [found, setFound] = useState<Found>();
  const [isTyping, setIsTyping] = useState(true);
  const search = useKeywordSearch({
    path: APIS.selectPerson,
    // One character is enough for a request.
    isWorthwhile: (text) => !!text,
  });

  // Typed text comes without `picked`. The number is worked out from the last state: the first
  // search gets 1, the next one 2, even if the text is the same.
  function show(text: string, picked?: Suggestion) {
    Keyboard.dismiss();
    setFound((last) => ({ searches: searchesFor(text, picked), number: (last?.number ?? 0) + 1 }));
    setIsTyping(false);
  }
  // The field takes over the label, and the tab follows the kind of the suggestion, 0 for a
  // building and 1 for a photographer. The suggestion itself is passed on as well, since its id is
  // needed for the search in its own tab.
  function pick(suggestion: Suggestion) {
    search.setText(suggestion.label);
    setMode(suggestion.isBuilding ? 0 : 1);
    show(suggestion.label, suggestion);
  }

  return (
    <PageContainer style={styles.page}>
      <SearchBar
        value={search.text}
        onChangeText={search.setText}
        placeholder="请输入大厦名/实勘人名"
        maxLength={25}
        onFocus={() => setIsTyping(true)}
        onSubmitEditing={() => (search.keyword ? show(search.keyword) : globalToast.show('请输入关键词'))}
        hasBack={false}
        action="取消"
        onAction={goBack}
      />
      {isTyping || !found ? (
        <Suggestions search={search} onPress={pick} />
      ) : (
        <PagedTabs
          key={found.number}
          tabs={searchModes}
          index={mode}
          onIndexChange={setMode}
          tabBar={(bar) => <TextTabBar {...bar} />}
        >
          {found.searches.map((one, number) => (
            <FoundSurveys key={searchModes[number]} mode={number} cityId={cityId} search={one} />
          ))}
        </PagedTabs>
      )}
    </PageContainer>
  );
}

type SuggestionProps = {
  search: KeywordSearch<AppointSuggestion>;
  onPress: (suggestion: Suggestion) => void;
};

function Suggestions({ search, onPress }: SuggestionProps) {
  const { keyword, rows, isSearching, status, retry } = search;
  const suggestions = suggestionsFrom(rows);
  // The order of these tests matters. Without a keyword the hint is shown, whatever rows are left
  // from before. Rows that exist are listed even while a request runs, so the status view appears
  // just when there is nothing to list, and with an empty status as long as the search goes on.
  if (!keyword) return <SearchHint>输入大厦或实勘人的名字，查找实勘预约</SearchHint>;
  if (!suggestions.length) {
    return (
      <StatusView
        loading={isSearching}
        status={isSearching ? '' : status || 'no-data-search'}
        onRetry={retry}
      />
    );
  }
  // The key joins the kind and the id, because a building and a photographer might have the same
  // id.
  return (
    <SuggestionList
      suggestions={suggestions}
      keyOf={({ isBuilding, value }) => `${isBuilding} ${value}`}
      keyword={keyword}
      placeOf={({ place }) => place}
      noteOf={({ isBuilding }) => (isBuilding ? '大厦' : '实勘人')}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: colors.surface } });
