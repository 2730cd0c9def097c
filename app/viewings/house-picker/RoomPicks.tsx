/*
 * Keeps the selection while the user browses a paged list of rooms and hands it over on
 * confirmation. The booked houses are split by isOwn: this list's kind starts out picked, the
 * other kind is set aside. Taps go through toggle, which changes the picks, and the confirm button
 * joins both parts into one answer. Rows of different shapes fit in because they are read only
 * through the functions in the props.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FoundRooms } from '../../business/houses/picks/found/FoundRooms';
import type { RowFacts } from '../../business/houses/picks/found/roomFacts';
import { globalToast } from '../../core/toast';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import type { BandLookRoomItem } from '../../domain/viewings/viewings';
import { FooterButtons } from '../../widgets/forms/page/FooterButtons';
import type { Pages } from '../../widgets/lists/usePages';
import { WithoutKeyboard } from '../../widgets/page/WithoutKeyboard';

const MOST = 10;

export type ListProps = {
  /** The houses that are already in the booking. */
  checkedList: BandLookRoomItem[];
  businessSegmentsEnum: CustomerOrder['businessSegmentsEnum'];
  onConfirm: (answer: { items: BandLookRoomItem[]; type: 'RENT' | 'SHARE' }) => void;
};

type Props<Row> = Pick<ListProps, 'checkedList' | 'onConfirm'> & {
  type: 'RENT' | 'SHARE';
  query: Pages<Row>;
  form: ReactNode;
  /** Whether this list shows the kind of a booked house. Houses of the other kind stay in the booking. */
  isOwn: (item: BandLookRoomItem) => boolean;
  idOf: (row: Row) => string;
  /**
   * Must set roomId to what idOf gives for the same row, since picks and rows are matched by it.
   */
  itemOf: (row: Row) => BandLookRoomItem;
  factsOf: (row: Row) => RowFacts;
};

/** Picks up to ten rows, each by a tap anywhere on it. */
export function RoomPicks<Row>(props: Props<Row>) {
  const { checkedList, onConfirm, type, query, form, isOwn, idOf, itemOf, factsOf } = props;
  // The initializer runs on the first render only, so a later change of checkedList doesn't touch
  // the picks.
  const [picks, setPicks] = useState(() => checkedList.filter(isOwn));
  const others = checkedList.filter((item) => !isOwn(item));

  function toggle(row: Row) {
    const id = idOf(row);
    // Removal comes before the limit, so a picked row can still be dropped when ten are picked.
    // Tapping an eleventh only shows the toast and leaves the picks as they are.
    if (picks.some(({ roomId }) => roomId === id)) setPicks(picks.filter(({ roomId }) => roomId !== id));
    else if (picks.length >= MOST) globalToast.show(`最多选择${MOST}套`);
    else setPicks([...picks, itemOf(row)]);
  }

  return (
    <View style={styles.page}>
      <FoundRooms
        form={form}
        query={query}
        idOf={idOf}
        factsOf={factsOf}
        isChosen={(row) => picks.some(({ roomId }) => roomId === idOf(row))}
        onPress={toggle}
      />
      <WithoutKeyboard>
        <FooterButtons
          buttons={[
            {
              text: `确定添加(已选择${picks.length}套)`,
              // Answers with the full selection, not just the additions. With 2 picks here and 1
              // booked house of the other kind, items has 3 entries while the button counts 2.
              onPress: () => onConfirm({ items: [...picks, ...others], type }),
            },
          ]}
        />
      </WithoutKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
