/*
 * Holds the state of a house search in one hook. The kind and the tab decide which houses are
 * asked about, the typed keyword brings suggestions, and the chosen ones wait until a search hands
 * them to `onSearch`. A new kind or tab drops the choice, which was made among other houses.
 * `search` goes out with what is chosen, `searchFor` with one suggestion, and `submit` first waits
 * for the suggestions if the kind has `multiple`.
 */
import { useState } from 'react';

import type { HousePageType } from '../../business/houses/filters/houseFilter';
import { trackEvent } from '../../business/houses/filters/houseUsage';
import { APIS } from '../../core/http/apis';
import { globalToast } from '../../core/toast';
import { useAwaited } from '../../core/useAwaited';
import {
  type HouseKind,
  type HouseTypeTab,
  isSameKind,
  type SearchKind,
} from '../../domain/houses/houseTypeTabs';
import type { SuggestionRecord } from '../../domain/replies/houses/houses';
import { useFailureToast } from '../../widgets/search/useFailureToast';
import { useKeywordSearch } from '../../widgets/search/useKeywordSearch';
import {
  housesFor,
  type HouseSearchRecord,
  isSameSuggestion,
  searchRecord,
  type Suggestion,
  suggestionOf,
} from './houseSearch';

/** Limits the suggestions to the houses of the page type. */
const scopes: Record<HousePageType, object> = {
  house: {},
  myHouse: { myRoom: true },
  invalidHouse: { roomStatusEnum: 'INVALID_DATA' },
};

type Options = {
  pageType: HousePageType;
  /** The houses that the broker was looking at. */
  current: HouseKind;
  tabs: readonly HouseTypeTab[];
  kinds: readonly SearchKind[];
  /** Where the search was opened, for the usage points. */
  from?: string;
  onSearch: (search: HouseSearchRecord) => void;
};

/** The state of a search: its kind, its houses, the suggestions and those that were chosen. */
export function useHouseSearch({ pageType, current, tabs, kinds, from, onSearch }: Options) {
  const [kind, setKind] = useState(kinds[0]);
  const [tab, setTab] = useState(() => tabs.find((one) => isSameKind(one, current)) ?? tabs[0]);
  /** Ticked suggestions stay when the text changes. One that was searched for at once ends with its text. */
  const [choice, setChoice] = useState<{ rows: Suggestion[]; text?: string }>({ rows: [] });
  const unchooseAll = () => setChoice({ rows: [] });
  const houses = housesFor(kind.value, tab);
  const { leaseTypeEnum, actualUseEnum } = houses;

  const typing = useKeywordSearch({
    path: APIS.newSearch,
    params: { searchEnum: kind.value, leaseTypeEnum, actualUseEnum, ...scopes[pageType] },
    field: 'keyWord',
    pause: 500,
    isWorthwhile: (text) => !!text && !!kind.multiple,
  });
  const { keyword } = typing;
  // Worked out on each render, so no effect has to clear the rows when the text changes. They are
  // only hidden then: typing the old text again brings them back.
  const chosen = choice.text === undefined || choice.text === keyword ? choice.rows : [];
  useFailureToast(typing.error);
  const toSuggestion = (row: SuggestionRecord) => suggestionOf(row, leaseTypeEnum);
  const suggestions = typing.rows.map(toSuggestion);
  // `toSuggestion` builds new objects on each render, so comparing by identity would lose the
  // ticks.
  const isChosen = (suggestion: Suggestion) => chosen.some((one) => isSameSuggestion(one, suggestion));

  const track = () =>
    trackEvent(pageType, 'SEARCH', {
      搜索项: kind.label,
      搜索内容: keyword,
      房源类型: houses.tabLabel,
      ...(pageType === 'house' && { 入口: from }),
    });

  // Returns the rows because the state shows them only from the next render on;
  // `search(choose(rows))` would otherwise still see the old `chosen`.
  function choose(rows: Suggestion[], isTicked = true) {
    setChoice({ rows, text: isTicked ? undefined : keyword });
    track();
    return rows;
  }

  function search(suggested = chosen) {
    if (!keyword) return globalToast.show('请输入关键字');
    if (kind.multiple && !suggested.length) return globalToast.show('请选中联想结果再搜索');
    // With `multiple`, `choose` has already tracked the search when the suggestion was chosen.
    if (!kind.multiple) track();
    onSearch(searchRecord(kind, houses, keyword, suggested));
  }

  // The key is a string because `chosen` can be a new array on each render although its content is
  // the same.
  const { wait, isWaiting } = useAwaited(JSON.stringify([kind, tab, keyword, chosen]));
  function searchFound(found: Suggestion[]) {
    const [first] = found;
    // If only one building is found, it counts as chosen.
    const isOnly = !!first && found.every(({ id }) => id === first.id);
    // Found ids 7 and 7 are one building, which is added to the choice; with 7 and 8, only what
    // was chosen before is searched. With nothing ticked before, the added row is tied to the
    // keyword, otherwise it stays like the ticked ones.
    search(isOnly && !isChosen(first) ? choose([...chosen, first], chosen.length > 0) : chosen);
  }

  return {
    typing,
    kind,
    changeKind(next: SearchKind) {
      setKind(next);
      unchooseAll();
    },
    tab,
    changeTab(next: HouseTypeTab) {
      if (next === tab) return;
      setTab(next);
      unchooseAll();
    },
    leaseTypeEnum,

    suggestions,
    chosen,
    isChosen,
    toggle: (suggestion: Suggestion) =>
      choose(
        isChosen(suggestion)
          ? chosen.filter((one) => !isSameSuggestion(one, suggestion))
          : [...chosen, suggestion],
      ),
    unchooseAll,

    search,
    isWaiting,
    searchFor: (suggestion: Suggestion) => search(choose([suggestion], false)),
    /** Waits for the suggestions if they are still loading. */
    submit() {
      if (keyword && kind.multiple) void wait(typing.find, (rows) => searchFound(rows.map(toSuggestion)));
      else search();
    },
  };
}

export type HouseSearch = ReturnType<typeof useHouseSearch>;
