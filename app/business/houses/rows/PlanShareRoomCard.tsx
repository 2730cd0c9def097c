/*
 * Shows a shared-office product as a row whose texts come from `planOffer` and `planPrice`, which
 * read just the fields of `OfferedShareRoom`. The tag over the picture has room for one message: a
 * product with nothing left says so, and the platform-price tag is considered after that.
 */
import { StyleSheet, Text } from 'react-native';

import { push } from '../../../core/navigation/navigation';
import { colors } from '../../../core/theme/theme';
import { isSome } from '../../../core/tool/numbers';
import { HouseRow, PriceLine, type RowUse } from './HouseRow';
import { HouseThumbnail, type Planned, Veil } from './HouseThumbnail';
import { type OfferedShareRoom, planOffer, planPrice } from './planShareRoomFacts';
import { isLet } from './shareRoomFacts';

/**
 * The `RowUse` props are spread over the row after its own title, lines and price. `onPress` comes
 * last, so that an undefined one among them can't wipe out the default of opening the product.
 */
type Props = RowUse & {
  item: OfferedShareRoom;
  planned?: Planned;
  /** Marks products that have the platform's own price. */
  marksPlatformPrice?: boolean;
};

/** A product of a shared office, with the facts for customers. A tap opens it, or calls `onPress`. */
export const PlanShareRoomCard = ({ item, planned, marksPlatformPrice, ...use }: Props) => (
  <HouseRow
    thumbnail={
      <HouseThumbnail
        uri={item.imgUrlList?.[0]?.imgUrl}
        tag={
          isLet(item) ? (
            <Veil light>已租</Veil>
          ) : (
            marksPlatformPrice && isSome(item.vmrUnitPrice) && <Text style={styles.tag}>Velmora价</Text>
          )
        }
        planned={planned}
      />
    }
    title={item.name}
    lines={planOffer(item)}
    price={<PriceLine {...planPrice(item)} />}
    {...use}
    onPress={use.onPress === undefined ? () => openShareRoom(item) : use.onPress}
  />
);

export const openShareRoom = ({ shareRoomId }: Pick<OfferedShareRoom, 'shareRoomId'>) =>
  push('ShareRoomDetail', { shareRoomId });

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: 4,
    fontSize: 10,
    lineHeight: 18,
    color: colors.surface,
    backgroundColor: colors.price,
  },
});
