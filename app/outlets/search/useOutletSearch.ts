import { APIS } from '../../core/http/apis';
import { globalToast } from '../../core/toast';
import { withChosen } from '../../widgets/search/history/userHistory';
import { useSearchHistory } from '../../widgets/search/history/useSearchHistory';
import { useKeywordSearch } from '../../widgets/search/useKeywordSearch';
import { type OutletSuggestion, suggestionsFrom } from './suggestions';

type Options = {
  cityId: string;
  /** Leaves out buildings and brands, also among the last searches. */
  onlyOutlets?: boolean;
};

/** Searches by name while the broker types, and remembers what he has chosen. */
export function useOutletSearch({ cityId, onlyOutlets = false }: Options) {
  const search = useKeywordSearch({
    path: APIS.searchKivWebsite,
    params: { cityId },
    isWorthwhile: (text) => !!text,
  });
  const history = useSearchHistory<OutletSuggestion>('ouHiDa', {
    merge: (entries, entry) => withChosen(entries, entry, ['value'], 10),
  });
  const isShown = ({ type }: OutletSuggestion) => !onlyOutlets || type === 'WEBSITE';
  return {
    ...search,
    suggestions: suggestionsFrom(search.rows, onlyOutlets),
    recents: history.entries.filter(isShown),
    remember: history.add,
    forget: () => history.clear(isShown),
    /** The properties of the search box. */
    box: {
      value: search.text,
      onChangeText: search.setText,
      placeholder: '请输入楼盘名/网点名/品牌名',
      maxLength: 25,
      onSubmitEditing() {
        if (!search.keyword) globalToast.show('请输入关键词');
      },
    },
  };
}

export type OutletSearch = ReturnType<typeof useOutletSearch>;
