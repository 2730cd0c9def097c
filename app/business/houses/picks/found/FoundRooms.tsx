/*
 * Lays out a search form, a heading and the paged results. It is generic over the rows: the parent
 * supplies their ids, what to show of them and which are chosen, and it also keeps the choice.
 * `factsOf` turns each record into `RowFacts`, which `FoundRow` spreads over the parts of a
 * `HouseRow`.
 */
import { type ReactNode, useState } from 'react';
import { Dimensions, StyleSheet, Text, View } from 'react-native';

import { dragHidesKeyboard } from '../../../../core/native/touch/dragHidesKeyboard';
import { colors, space, text } from '../../../../core/theme/theme';
import { PagedList } from '../../../../widgets/lists/PagedList';
import type { Pages } from '../../../../widgets/lists/usePages';
import { CornerTag } from '../../rows/CornerTag';
import { HouseRow, PriceLine } from '../../rows/HouseRow';
import { HouseThumbnail } from '../../rows/HouseThumbnail';
import type { RowFacts } from './roomFacts';

type Props<Row> = {
  /** The search form above the list. */
  form: ReactNode;
  query: Pages<Row>;
  idOf: (row: Row) => string;
  factsOf: (row: Row) => RowFacts;
  isChosen: (row: Row) => boolean;
  onPress: (row: Row) => void;
};

/** The results of a search form. A tap anywhere on a row chooses it. */
export function FoundRooms<Row>({ form, query, idOf, factsOf, isChosen, onPress }: Props<Row>) {
  // A low window, as in a split screen, has no room for both. Moving the form later would empty it.
  const [isLow] = useState(() => Dimensions.get('window').height < 560);
  // Goes to exactly one of two places. In a window 800 high it stands fixed above the list; in one
  // 500 high it is the list's header and scrolls away with the rows.
  const head = (
    <>
      {form}
      <Text role="heading" style={styles.title}>
        查询结果
      </Text>
    </>
  );
  return (
    <View style={styles.list}>
      {!isLow && head}
      <PagedList
        header={isLow && head}
        query={query}
        countText={null}
        endText=""
        rowKey={idOf}
        separator
        {...dragHidesKeyboard}
        renderRow={(row) => (
          <FoundRow facts={factsOf(row)} isChosen={isChosen(row)} onPress={() => onPress(row)} />
        )}
      />
    </View>
  );
}

type RowProps = { facts: RowFacts; isChosen: boolean; onPress: () => void };

/**
 * Picture, use, badge and price are taken out because each needs an element of its own. What
 * remains, title, area and lines, goes to `HouseRow` unchanged, so a field added to `RowFacts`
 * would land there as a prop, too.
 */
const FoundRow = ({ facts: { picture, use, badge, price, ...texts }, isChosen, onPress }: RowProps) => (
  <HouseRow
    {...texts}
    badge={badge && <Text style={styles.badge}>{badge}</Text>}
    lineRows={2}
    thumbnail={
      <HouseThumbnail uri={picture} tag={use && <CornerTag color={use.color}>{use.text}</CornerTag>} />
    }
    price={<PriceLine {...price} />}
    tick={{ isChosen, color: colors.active }}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  title: {
    paddingHorizontal: space.medium,
    paddingVertical: 10,
    fontSize: text.normal,
    color: colors.muted,
    backgroundColor: colors.page,
  },
  badge: {
    width: 16,
    borderRadius: 2,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 11,
    lineHeight: 16,
    color: colors.surface,
    backgroundColor: '#1295E0',
  },
});
