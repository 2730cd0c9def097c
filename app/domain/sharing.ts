import type { SharedGarden } from './houses/buildings/gardenRecords.ts';
import type { OutletRecord } from './houses/outlets/outlets.ts';
import type { ShareRoomRecord } from './houses/outlets/shareRoomRecord.ts';
import type { RoomRecord } from './houses/roomRecord.ts';
import type { PersonRecord } from './persons/persons.ts';
import type { WechatCardRecord } from './persons/wechatCard.ts';
import type { Nullable } from './nullable.ts';

/** In this order: a house to let, a house for sale, a garden, an outlet, and a product of a shared office. */
export type SharePageType = 'ROOM' | 'SALEROOM' | 'GARDEN' | 'WEBSITE' | 'SHAREROOM';

/** Distance to the nearest metro station. */
type Way = { metroDistance?: string | null };

export type SharedHouse = RoomRecord & Way;

export type SharedOutlet = OutletRecord & Way;

export type SharedProduct = ShareRoomRecord &
  Way &
  Nullable<{ directRent: boolean; elevator: boolean; roomShopModel: Nullable<{ transferShop: boolean }> }>;

/** The address contains "{size}". */
export type SharedPicture = { imgUrl: string };

export type SharedRecords = {
  ROOM: SharedHouse;
  SALEROOM: SharedHouse;
  GARDEN: SharedGarden;
  WEBSITE: SharedOutlet;
  SHAREROOM: SharedProduct;
};

/** What a broker shares with customers. */
export type Shared<Type extends SharePageType = SharePageType> = {
  [Each in Type]: { sharePageType: Each; shareData: SharedRecords[Each] };
}[Type];

/** With the broker who shares it. The screens for sharing pass this on to each other. */
export type Sharing<Type extends SharePageType = SharePageType> = Shared<Type> & {
  personInfo: Partial<PersonRecord>;
  wechatCard: WechatCardRecord;
};
