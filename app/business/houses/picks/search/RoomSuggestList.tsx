/*
 * Shows the places that match the typed words in a panel that slides up while `isSuggesting` is
 * set. The rows come from the keyword search inside `search`, and a tap hands the place back to
 * `pick`, which sets the filter and closes the panel. While there are no rows, a status view tells
 * whether the search is running or has failed, and offers a retry.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { dragHidesKeyboard } from '../../../../core/native/touch/dragHidesKeyboard';
import { colors, space, text } from '../../../../core/theme/theme';
import type { RoomSuggestion } from '../../../../domain/viewings/viewingPlans';
import { ListView } from '../../../../widgets/lists/ListView';
import { SlidingPanel } from '../../../../widgets/page/SlidingPanel';
import { StatusView } from '../../../../widgets/page/status/StatusView';
import { Highlighted } from '../../../../widgets/search/Highlighted';
import { type RoomSearch, suggestionText } from './useRoomSearch';

/** Buildings, towers and outlets with the typed name. Covers the lists until one is chosen. */
export function RoomSuggestList({ search }: { search: RoomSearch }) {
  // `pick` changes the text in the box but not the words of `found`. If the suggestions open
  // again, they are still those for the words typed last.
  const { found, isSuggesting, pick } = search;
  return (
    <SlidingPanel isOpen={isSuggesting} from="bottom" duration={350} style={styles.panel}>
      <ListView
        rows={found.rows}
        renderRow={(place) => (
          <RoomSuggestRow place={place} keyword={found.keyword} onPress={() => pick(place)} />
        )}
        {...dragHidesKeyboard}
        empty={<StatusView loading={found.isSearching} status={found.status} onRetry={found.retry} />}
      />
    </SlidingPanel>
  );
}

type RowProps = { place: RoomSuggestion; keyword: string; onPress: () => void };

/**
 * The keyword loses its ASCII brackets before it is compared, so 'A(B)' is highlighted as 'AB'.
 * The region is left out if the place has none.
 */
const RoomSuggestRow = ({ place, keyword, onPress }: RowProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <Text numberOfLines={1} style={styles.name}>
      {/* Names of towers are shown in Chinese brackets, which typed ones wouldn't match. */}
      <Highlighted everywhere keyword={keyword.replace(/[()]/g, '')} color={colors.price}>
        {suggestionText(place)}
      </Highlighted>
    </Text>
    {!!place.regionName && <Text style={styles.region}>{place.regionName}</Text>}
  </Pressable>
);

/**
 * The name takes what the fixed 80 of the region leave, so regions line up from row to row.
 */
const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, zIndex: 1000, backgroundColor: colors.surface },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: space.medium,
    paddingHorizontal: space.medium,
  },
  pressed: { backgroundColor: colors.chosenRow },
  name: { flex: 1, fontSize: text.normal, color: colors.text },
  region: { width: 80, textAlign: 'right', fontSize: text.small, color: colors.faint },
});
