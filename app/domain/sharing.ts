import type { SharedGarden } from './houses/buildings/gardenRecords.ts';
import type { OutletRecord } from './houses/outlets/outlets.ts';
import type { ShareRoomRecord } from './houses/outlets/shareRoomRecord.ts';
import type { RoomRecord } from './houses/roomRecord.ts';
import type { PersonRecord } from './persons/persons.ts';
import type { WechatCardRecord } from './persons/wechatCard.ts';
import type { Told } from './told.ts';

/** A house for rent, one for sale, a building, a shared office, and what is let in one. */
export type SharePageType = 'ROOM' | 'SALEROOM' | 'GARDEN' | 'WEBSITE' | 'SHAREROOM';

/** The way to the nearest metro station. */
type Way = { metroDistance?: string | null };

/** A house as customers see it. */
export type SharedHouse = RoomRecord & Way;

/** A shared office as customers see it. */
export type SharedOutlet = OutletRecord & Way;

/** Seats, an office or a space made to order in a shared office, as customers see it. */
export type SharedProduct = ShareRoomRecord &
  Way &
  Told<{ directRent: boolean; elevator: boolean; roomShopModel: Told<{ transferShop: boolean }> }>;

/** With "{size}" in its address. */
export type SharedPicture = { imgUrl: string };

export type SharedRecords = {
  ROOM: SharedHouse;
  SALEROOM: SharedHouse;
  GARDEN: SharedGarden;
  WEBSITE: SharedOutlet;
  SHAREROOM: SharedProduct;
};

/** What is shown to customers. */
export type Shared<Type extends SharePageType = SharePageType> = {
  [Each in Type]: { sharePageType: Each; shareData: SharedRecords[Each] };
}[Type];

/** The same with the broker who shows it. The screens of sharing hand this on to each other. */
export type Sharing<Type extends SharePageType = SharePageType> = Shared<Type> & {
  personInfo: Partial<PersonRecord>;
  wechatCard: WechatCardRecord;
};
