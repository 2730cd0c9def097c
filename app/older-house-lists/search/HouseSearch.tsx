/*
 * Shows a search screen whose endpoint, fixed query and history follow from the `pageType` of the
 * route. Each keyword goes to that endpoint, and the answers become picks that carry their own
 * name, keyword and type. Pressing a suggestion opens `GardenResult` with its pick, and cancelling
 * answers the event of the opener. The history comes from `usePicks`, which joins two stored
 * histories for `HOME`.
 */
import { get } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { globalToast } from '../../core/toast';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';
import { useSearchHistory } from '../../widgets/search/history/useSearchHistory';
import { UserSearch } from '../../widgets/search/UserSearch';
import { historyKeys, type HousePick, pickOf, type SearchedType, withPick } from './housePick';
import { SuggestRow } from './SuggestRow';

const ROOMS = '/security/room/room/selectRoomOption';
/**
 * `HOUSE`, `myHouse` and `BUSINESS_AREA` share one endpoint and differ only in their query, so
 * `operation` is what separates the first two.
 */
const sources = {
  HOME: { path: '/security/room/room/selectIndexRoomOption', query: {} },
  HOUSE: { path: ROOMS, query: { operation: true } },
  myHouse: { path: ROOMS, query: { operation: false } },
  BUSINESS_AREA: {
    path: ROOMS,
    query: { operation: true, roomKivPageTypeEnum: 'BUSINESS_CENTER_TYPE' },
  },
  myMaintain: { path: '/security/room/room/selectMyMaintainRoomOption', query: {} },
} as const;

/** Searches for buildings, business centres, rental companies and codes of houses, and lists their houses. */
export function HouseSearch({ route }: ScreenProps<'HouseSearch'>) {
  const { pageType, pageKey, event } = route.params;
  const { path, query } = sources[pageType];
  const history = usePicks(pageType);
  const answer = usePickerAnswer(event);

  return (
    <UserSearch
      onCancel={() => void answer('cancelled')}
      history={history as never}
      route={{
        params: {
          placeholder: pageType === 'HOME' ? '请输入写字楼' : '请输入你想要找的写字楼名称/房源编码',
          key: ['queryComplete'],
          desc: ['queryComplete'],
          async onChange(keyword) {
            // `pageKey` goes out as `actualUseEnum`, next to the fixed query of the source.
            const found = await get(path, { keyword, actualUseEnum: pageKey, ...query });
            // The mapping needs `pageType`, because a pick found in `HOME` gets its type from the
            // record and any other pick takes the type of the search. Without an answer the result
            // stays undefined.
            return { status: 'C0000', result: found?.map((one) => pickOf(one, keyword, pageType)) };
          },
          onPress: (pick) => push('GardenResult', { pageKey, pick: pick as HousePick }),
          renderListItem: ({ queryComplete, businessAreaName }: Partial<HousePick>, keyword) => (
            <SuggestRow name={queryComplete ?? ''} keyword={keyword} area={businessAreaName} />
          ),
        },
      }}
    />
  );
}

/**
 * The last picks. `HOME` shows those of houses and of business centres, but each is stored in its own
 * history.
 */
function usePicks(searched: SearchedType) {
  const isHome = searched === 'HOME';
  const rule = { merge: withPick };
  const first = useSearchHistory<HousePick>(historyKeys[isHome ? 'HOUSE' : searched], rule);
  // Hooks must run in the same order on every render, so this one is also called outside `HOME`,
  // then without a history name.
  const centres = useSearchHistory<HousePick>(isHome ? historyKeys.BUSINESS_AREA : undefined, rule);
  return {
    entries: [...first.entries, ...centres.entries],
    // In `HOME` a business centre goes to the second history and a house to the first. For the
    // other types the first history is already the right one, even for `BUSINESS_AREA`.
    add: (pick: HousePick) => (isHome && pick.pageType === 'BUSINESS_AREA' ? centres : first).add(pick),
    // `HOME` uses the same history names as the `HOUSE` and `BUSINESS_AREA` searches, so clearing
    // it there concerns their picks too.
    clear() {
      first.clear();
      centres.clear();
      globalToast.show('历史记录已删除');
    },
  };
}
