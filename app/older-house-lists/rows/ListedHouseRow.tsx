/*
 * Shows one house of a rent or sale list and opens its details when pressed. The list decides most
 * of it: the lease selects the details route and which of the two prices leads, and the page type
 * decides whether the picture gets a tag.
 */
import { leases } from '../../business/houses/leases';
import { CornerTag } from '../../business/houses/rows/CornerTag';
import { areaText } from '../../business/houses/rows/houseFacts';
import { HouseRow, PriceLine } from '../../business/houses/rows/HouseRow';
import { HouseThumbnail } from '../../business/houses/rows/HouseThumbnail';
import { push } from '../../core/navigation/navigation';
import { houseName } from '../../domain/houses/names';
import type { ListedHouse } from '../../domain/houses/olderLists';
import type { ListedHouses } from '../lists/houseKinds';
import { houseLines } from './houseLines';

export function ListedHouseRow({ item, list }: { item: ListedHouse; list: ListedHouses }) {
  const { lease, pageType } = list;
  // Undefined for most rows, and the thumbnail then gets no tag.
  const tag = tagOf(item, pageType);
  return (
    <HouseRow
      thumbnail={
        <HouseThumbnail uri={item.imgUrl} tag={tag && <CornerTag color={tag.color}>{tag.text}</CornerTag>} />
      }
      title={houseName(item)}
      area={areaText(item.coveredArea)}
      lines={houseLines(item, list)}
      price={<PriceLine {...priceOf(item, list)} />}
      onPress={() => push(leases[lease].detail, { roomId: item.roomId, pageType })}
    />
  );
}

/**
 * The main price differs by lease. A sale with price 500 and unit price 20000 reads 500 万 with the
 * note (20000元/平米), while a rent leads with the unit price and notes the monthly one. A null or
 * missing amount becomes --, and a null or missing note stays empty; 0 is shown in both places.
 */
function priceOf({ price, unitPrice, roomRentTypeEnum }: ListedHouse, { lease }: ListedHouses) {
  if (lease === 'SALE') {
    return {
      amount: String(price ?? '--'),
      unit: ' 万',
      note: unitPrice == null ? '' : `(${unitPrice}元/平米)`,
    };
  }
  return {
    amount: String(unitPrice ?? '--'),
    unit: roomRentTypeEnum === 'BUSINESS_AREA' ? ' 元/工位/月' : ' 元/m²/月',
    note: price == null ? '' : `(${price}元/月)`,
  };
}

/**
 * Gives the text and colour of a tag, or undefined. Only noHouse and myHouse can have one.
 */
function tagOf(house: ListedHouse, pageType: ListedHouses['pageType']) {
  const { roomProcessStatusEnum: state, roomApplyInvalidForRoomDetailVO: application } = house;
  // The test against tints makes sure that a colour exists, so a state without one has no tag.
  if (pageType === 'noHouse' && state in tints) {
    return { text: house.roomProcessStatusEnumDesc, color: tints[state] };
  }
  // An application may be missing, and such a house has no tag.
  if (pageType === 'myHouse' && application?.roomApplyInvalidStatusEnum === 'TO_CONFIRM') {
    return { text: '转无效待确认', color: '#53bf6e' };
  }
}

/**
 * Keyed by the state of the house. Adding a state here is enough to give it a tag in noHouse
 * lists, since the text comes with the record.
 */
const tints: Record<string, string> = {
  TO_AUDIT: '#53bf6e',
  TO_CHECK: '#fdabab',
  TO_DOUBLE_CHECK: '#fc3131',
  TO_MAINTAIN: '#b1ff7b',
  DELAY_MAINTAIN: '#68ff00',
  PUT_AWAY: '#00ff9a',
  RENTED: '#9FA8BD',
  INFORMATION: '#F4712F',
  PUBLIC: '#4DAA63',
  SALE: '#cb9674',
  SOLD: '#9FA8BD',
};
