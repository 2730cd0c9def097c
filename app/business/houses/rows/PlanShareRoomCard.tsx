import { push } from '../../../core/navigation/navigation';
import { HouseRow, PriceLine, type RowUse } from './HouseRow';
import { HouseThumbnail, type Planned, Veil } from './HouseThumbnail';
import { type OfferedShareRoom, planOffer, planPrice } from './planShareRoomFacts';

type Props = RowUse & { item: OfferedShareRoom; planned?: Planned };

/** What a shared office lets, as it is recommended to customers. A tap opens it, unless `onPress` says otherwise. */
export const PlanShareRoomCard = ({ item, planned, ...use }: Props) => (
  <HouseRow
    thumbnail={
      <HouseThumbnail
        uri={item.imgUrlList?.[0]?.imgUrl}
        tag={item.productAmount === 0 && <Veil light>已租</Veil>}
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
