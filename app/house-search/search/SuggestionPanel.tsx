/*
 * Shows what can be searched with the typed text. A kind that allows several choices gets a list
 * of suggestions under a line naming the chosen ones; another kind gets a single row that searches
 * for the text itself. Text, tab and choice all live in `search`, so the components here only read
 * them and call its functions. Below either form an empty area takes taps that put the keyboard
 * away.
 */
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';

import { dragHidesKeyboard } from '../../core/native/touch/dragHidesKeyboard';
import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import type { HouseTypeTab } from '../../domain/houses/houseTypeTabs';
import { ListView } from '../../widgets/lists/ListView';
import { StatusView } from '../../widgets/page/status/StatusView';
import { SearchTabBar } from '../../widgets/page/tabs/SearchTabBar';
import { SuggestionRow } from './SuggestionRow';
import type { HouseSearch } from './useHouseSearch';

type Props = { search: HouseSearch; tabs: readonly HouseTypeTab[] };

/** The suggestions for the typed text, for one tab of houses at a time. */
export function SuggestionPanel({ search, tabs }: Props) {
  // `tab` has to be one of the very objects in `tabs`, because `indexOf` compares by identity and
  // would give -1 for a copy. Outlets get no tab bar, as their search is always among shared
  // offices.
  const { kind, tab, changeTab, typing } = search;

  return (
    <View style={styles.panel}>
      {kind.value !== 'WEBSITE_NAME' && (
        <SearchTabBar
          tabs={tabs.map(({ tabLabel }) => tabLabel)}
          activeTab={tabs.indexOf(tab)}
          goToPage={(index) => changeTab(tabs[index])}
        />
      )}
      {kind.multiple ? (
        <Suggestions search={search} />
      ) : (
        <>
          <Pressable role="button" style={styles.direct} onPress={() => search.search()}>
            <Text numberOfLines={1} style={styles.directText}>{`直接搜索"${typing.keyword}"`}</Text>
          </Pressable>
          <Rest />
        </>
      )}
    </View>
  );
}

/**
 * A tap on a name searches at once, while a tap on the tick only changes the choice. The line at
 * the top is fed by `chosen` and not by the rows, so it can name buildings that the present text
 * no longer finds. Row keys join id and state because a building comes once for each state: `7 在租`
 * and `7 无效` are two rows, and the id alone would give React the same key twice.
 */
function Suggestions({ search }: Pick<Props, 'search'>) {
  const { typing, suggestions, chosen, unchooseAll, leaseTypeEnum } = search;
  // This `status` describes the request and goes to the view for an empty list. The `status` of a
  // row is the state of its houses, which is why the row key renames it.
  const { keyword, status, isSearching, retry } = typing;

  return (
    <>
      <View style={styles.chosen}>
        <Text numberOfLines={1} style={styles.chosenText}>
          {`已选择(${chosen.length})：${chosen.map(({ label }) => label).join()}`}
        </Text>
        {chosen.length > 0 && (
          <Pressable role="button" accessibilityLabel="清空已选择" hitSlop={10} onPress={unchooseAll}>
            <IconFont name="lajitong" size={14} color={colors.faint} />
          </Pressable>
        )}
      </View>
      <ListView
        rows={suggestions}
        rowKey={({ id, status: state }) => `${id} ${state ?? ''}`}
        renderRow={(item) => (
          <SuggestionRow
            item={item}
            keyword={keyword}
            unit={leaseTypeEnum === 'SHARE' ? '个在租' : '套'}
            isChosen={search.isChosen(item)}
            onSearch={() => search.searchFor(item)}
            onToggle={() => search.toggle(item)}
          />
        )}
        separator
        empty={<StatusView status={status} loading={isSearching} onRetry={retry} />}
        footer={suggestions.length > 0 && <Rest />}
        {...dragHidesKeyboard}
        {...typing.pulling}
      />
    </>
  );
}

/** The empty area below the suggestions. A tap there hides the keyboard. */
const Rest = () => <Pressable aria-hidden tabIndex={-1} style={styles.rest} onPress={Keyboard.dismiss} />;

/**
 * `rest` grows into the free space and keeps at least 300 below a long list, so there is always
 * somewhere to tap. Its `cursor` stops a browser from showing the hand of a button there.
 */
const styles = StyleSheet.create({
  panel: { flex: 1 },
  direct: { height: 48, justifyContent: 'center', paddingHorizontal: space.medium },
  directText: { fontSize: text.normal, color: colors.text },
  chosen: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.medium,
    backgroundColor: colors.page,
  },
  chosenText: { flex: 1, fontSize: text.small, color: colors.faint },
  rest: { flexGrow: 1, minHeight: 300, cursor: 'auto' },
});
