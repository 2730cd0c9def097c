import { APIS } from '../../core/http/apis';
import { Explained } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import { settings } from '../../core/settings';
import { type CardKind, searchFor } from '../../domain/chats/chats';

type TappedCard = {
  /** The id of the house on the public website, the only one that chats have. */
  roomId: string;
  /** Web chats also send "SHOP", with the lease in `roomType`. */
  kind: CardKind | 'SHOP' | (string & {});
  roomType?: string;
  gardenId?: string;
  buildingName?: string;
};

const { id: value, code, name: label } = settings.homeCity;

/** What opens each kind of card. `id` is that of the back office. */
const openers: Record<CardKind | 'SHOP', (id: string, card: TappedCard) => void> = {
  RENT: (roomId) => push('HouseDetails', { roomId }),
  SALE: (roomId) => push('SellHouseDetails', { roomId }),
  SHOP: (roomId, { roomType }) => push(roomType === 'SHOP' ? 'HouseDetails' : 'SellHouseDetails', { roomId }),
  SHARE: (shareRoomId) => push('ShareRoomDetail', { shareRoomId }),
  NETWORK: (id, { gardenId = id, buildingName }) =>
    push('OutletsDetails', {
      detailsItem: { id, gardenId, buildingName },
      city: { value, code, label },
      roomType: 'BUSINESS',
    }),
  BUILDING: (gardenId) => push('BuildingDetails', { gardenId, cityCode: code, type: 'NORMAL' }),
};

/** Finds the house of a card and returns a function that opens it. Unknown kinds open nothing. */
export async function findCard(card: TappedCard) {
  if (!Object.hasOwn(openers, card.kind)) return;
  const wanted = { roomIds: [card.roomId], ...searchFor(card.kind as CardKind) };
  const found = await post(APIS.IdTransForm, wanted);
  const id = found?.[0]?.id;
  if (!id) throw new Explained('没有找到该房源');
  return () => openers[card.kind as keyof typeof openers](id, card);
}
