import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { HouseRow, PriceLine } from '../../business/houses/rows/HouseRow';
import { HouseThumbnail } from '../../business/houses/rows/HouseThumbnail';
import { dragHidesKeyboard } from '../../core/native/touch/dragHidesKeyboard';
import { colors, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import type { BandLookRoomItem } from '../../domain/viewings/viewings';
import { FooterButtons } from '../../widgets/forms/FooterButtons';
import { PagedList } from '../../widgets/lists/PagedList';
import type { Pages } from '../../widgets/lists/usePages';
import type { RowFacts } from './roomFacts';

const MOST = 10;

export type ListProps = {
  /** The houses that the booking holds already */
  checkedList: BandLookRoomItem[];
  businessSegmentsEnum: CustomerOrder['businessSegmentsEnum'];
  onConfirm: (answer: { items: BandLookRoomItem[]; type: 'RENT' | 'SHARE' }) => void;
};

type Props<Row> = Pick<ListProps, 'checkedList' | 'onConfirm'> & {
  type: 'RENT' | 'SHARE';
  query: Pages<Row>;
  form: ReactNode;
  /** Whether a house of the booking is of the kind that this list shows. The others go back as they came. */
  isOwn: (item: BandLookRoomItem) => boolean;
  idOf: (row: Row) => string;
  itemOf: (row: Row) => BandLookRoomItem;
  factsOf: (row: Row) => RowFacts;
};

/** A list on which a tap anywhere on a row picks it, up to ten. */
export function RoomPicks<Row>(props: Props<Row>) {
  const { checkedList, onConfirm, type, query, form, isOwn, idOf, itemOf, factsOf } = props;
  const [picks, setPicks] = useState(() => checkedList.filter(isOwn));
  const others = checkedList.filter((item) => !isOwn(item));

  function toggle(row: Row) {
    const id = idOf(row);
    if (picks.some(({ roomId }) => roomId === id)) setPicks(picks.filter(({ roomId }) => roomId !== id));
    else if (picks.length >= MOST) globalToast.show(`最多选择${MOST}套`);
    else setPicks([...picks, itemOf(row)]);
  }

  return (
    <View style={styles.list}>
      {form}
      <Text role="heading" style={styles.title}>
        查询结果
      </Text>
      <PagedList
        query={query}
        countText={null}
        endText=""
        rowKey={idOf}
        separator
        keyboardShouldPersistTaps="handled"
        {...dragHidesKeyboard}
        renderRow={(row) => (
          <PickRow
            facts={factsOf(row)}
            isChosen={picks.some(({ roomId }) => roomId === idOf(row))}
            onPress={() => toggle(row)}
          />
        )}
      />
      <FooterButtons
        buttons={[
          {
            text: `确定添加(已选择${picks.length}套)`,
            onPress: () => onConfirm({ items: [...picks, ...others], type }),
          },
        ]}
      />
    </View>
  );
}

type RowProps = { facts: RowFacts; isChosen: boolean; onPress: () => void };

const PickRow = ({ facts: { picture, use, price, ...texts }, isChosen, onPress }: RowProps) => (
  <HouseRow
    {...texts}
    lineRows={2}
    thumbnail={<HouseThumbnail uri={picture} tag={use && <UseTag {...use} />} />}
    price={<PriceLine {...price} />}
    tick={{ isChosen, color: colors.active }}
    onPress={onPress}
  />
);

const UseTag = ({ text: name, color }: NonNullable<RowFacts['use']>) => (
  <Text style={[styles.use, { backgroundColor: color }]}>{name}</Text>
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
  use: {
    paddingHorizontal: 5,
    borderBottomRightRadius: 4,
    fontSize: 10,
    lineHeight: 16,
    color: colors.surface,
  },
});
