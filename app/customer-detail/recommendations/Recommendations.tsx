/*
 * Shows the first few recommendations on the customer's page and leads to the longer list.
 * `Recommendations` picks shared offices or houses by what the customer looks for. Each kind runs
 * its own query and hands it to `Section`, along with a function that draws a row and one that
 * opens its list. `Section` alone decides between rows and button, so both kinds behave alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { OutletListRow } from '../../business/houses/rows/OutletListRow';
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import { space } from '../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import { listedId } from '../../domain/houses/houseRecords';
import type { PageResult } from '../../domain/pages';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { DetailSection } from '../../widgets/details/DetailSection';
import { type RecordQuery, useRecord } from '../../widgets/details/useRecord';
import { houseWish, outletWish } from './houseWish';
import { RecommendedRoomRow } from './RecommendedRoomRow';

/**
 * Limits the rows drawn and decides when the button for more appears. For houses it is also the
 * page size.
 */
const SHOWN = 3;

type Props = { order: CustomerOrder };

/**
 * The two kinds are separate components, because each calls hooks of its own. Only the chosen one
 * is mounted, so only its query is sent.
 */
export const Recommendations = ({ order }: Props) =>
  order.intentionType === 'SHARE' ? <Outlets order={order} /> : <Houses order={order} />;

function Houses({ order }: Props) {
  const fields = { ...houseWish(order), currentPage: 1, pageSize: SHOWN };
  const houses = useRecord(APIS.pageRoomKivForRecommend, fields);
  useAppEvent('refreshHouseList', houses.refresh);
  return (
    <Section
      order={order}
      query={houses}
      openAll={() => push('RecommendList', { orderDetail: order })}
      draw={(house) => <RecommendedRoomRow key={listedId(house)} item={house} />}
    />
  );
}

function Outlets({ order }: Props) {
  // Asks for 20 although `Section` draws 3, because `ShareRecommendList` shows the rows it is
  // given and sends no query. The house list loads its own, so `Houses` asks for no more than it
  // draws.
  const outlets = useRecord(APIS.pageKivWebsite, { ...outletWish(order), currentPage: 1, pageSize: 20 });
  // Undefined until the answer is there; the list's screen takes that as no rows.
  const data2 = outlets.record?.items;
  return (
    <Section
      order={order}
      query={outlets}
      openAll={() => push('ShareRecommendList', { orderDetail: order, data2 })}
      draw={(outlet) => <OutletListRow key={outlet.id} item={outlet} />}
    />
  );
}

/**
 * `Row` ties the query to `draw`, so a query for outlets can't be combined with a function that
 * draws houses.
 */
type SectionProps<Row> = Props & {
  query: RecordQuery<PageResult<Row>>;
  draw: (row: Row) => ReactNode;
  openAll: () => void;
};

/** Once the customer is past the status `RECOMMENDED`, only a button for the list is shown. */
function Section<Row>({ order, query, draw, openAll }: SectionProps<Row>) {
  const { orderId, orderFollowStatusEnum: status } = order;
  // A customer without a status counts as not yet matched. With status null, 3 records give three
  // rows and no button, and 4 records give three rows and the button. With `HAD_TAKE_SEE` there is
  // the button alone, whatever the count.
  const isMatched = !!status && status !== 'RECOMMENDED';

  // Both kinds of list are opened through this function, so the usage event with the order's id is
  // sent for either before the screen changes.
  function open() {
    sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'VIEW_CUSTOMER', 'ENTER_RECOMMENDED_ALLOCATION_LIST', {
      订单id: orderId,
    });
    openAll();
  }

  return (
    <DetailSection title="推荐配盘" query={query}>
      {({ items, recordCount }) => (
        <>
          {!isMatched && items.slice(0, SHOWN).map(draw)}
          {(isMatched || recordCount > SHOWN) && (
            <View style={styles.button}>
              <ThemedButton type={isMatched ? 'primary' : 'default'} width="100%" onPress={open}>
                {isMatched ? '查看客户推荐配盘' : '查看更多推荐配盘'}
              </ThemedButton>
            </View>
          )}
        </>
      )}
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  button: { paddingTop: space.tiny, paddingHorizontal: space.medium },
});
