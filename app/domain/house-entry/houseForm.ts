import type { ActualUse, HouseLease, RoomContactRelation, RoomStatus } from '../houses/houses.ts';
import type { Told } from '../told.ts';
import type { Expander, Factory, Owner, Papers, Place, Shop, Space, Typed } from './houseParts.ts';

/** A floor that was picked. `more` is its number. */
export type FloorChoice = { id: string; name: string; more?: number | null; actualUse?: string | null };

/** Somebody on the owner's side. Whoever has no `contactId` was added in the form. */
export type HouseContact = {
  contactId?: string;
  name: string;
  /** As the office shows it: masked for those it knows. */
  phone: string;
  roomContactRelationEnum: RoomContactRelation | (string & {}) | '';
  roomContactRelationEnumDesc: string;
  /** The one whom brokers call first. */
  major: boolean;
};

/** How an edit reports one contact that came, changed or went. */
export type ContactChange = { id: string; name: string; more?: string; major?: boolean };

type HouseFacts = {
  roomId: string;
  businessId: string;
  leaseTypeEnum: HouseLease;
  roomStatusEnum: RoomStatus;
  roomRentTypeEnum: string;
  floors: readonly FloorChoice[];
  /** Follows from the tower or the floors. */
  actualUseEnum: ActualUse | null;
  includeAirConditioningFee: boolean;
  shopIndustryTypeEnum: readonly string[];
  shopFeaturesTypeEnum: readonly string[];
  roomContactSaveForms: readonly HouseContact[];
} & Told<
  { roomNo: string; operationType: 1 | 2 | 3 } & Place &
    Owner &
    Space &
    Shop &
    Factory &
    Papers &
    Expander & { contactForDelete: readonly ContactChange[] }
>;

/** Prices: totals in 元 a month for rent and in 万元 for sale, unit prices in 元 per ㎡. */
export type HouseTerms = Told<{
  price: Typed;
  unitPrice: Typed;
  saleRoomPriceTypeEnum: string;
  roomPaymentWayEnum: string;
  roomPaymentMoneyEnum: string;
  freeDays: Typed;
  /** Counted in `roomTenancyTypeEnum`. */
  roomTenancyAmount: Typed;
  roomTenancyTypeEnum: 'MONTH' | 'YEAR';
  /** Percent a year */
  increasePoint: Typed;
  increasePointRemark: string;
  powerPrice: Typed;
  waterPrice: Typed;
}>;

/** The brand and the outlet of a shared office. */
export type HouseOutlet = Told<{
  brandId: string;
  brandName: string;
  websiteId: string;
  websiteName: string;
}>;

/** What the broker reads of the values chosen from lists of the server. */
type Names = Told<
  Record<
    | 'gardenName'
    | 'buildingName'
    | 'floorName'
    | 'developerName'
    | 'roomStatusEnumDesc'
    | 'roomSourceEnumDesc'
    | 'roomDecorationEnumDesc'
    | 'roomStructureEnumDesc'
    | 'roomDirectionEnumDesc'
    | 'bankArrearEnumDesc'
    | 'roomLeaseTaxEnumDesc'
    | 'keyTypeEnumDesc'
    | 'shopDetailTypeEnumDesc'
    | 'shopIndustryTypeEnumDesc'
    | 'factoryTypeEnumDesc'
    | 'floorStructureEnumDesc'
    | 'newOldDegreeEnumDesc'
    | 'saleRoomPriceTypeEnumDesc'
    | 'roomPaymentWayEnumDesc'
    | 'roomPaymentMoneyEnumDesc',
    string
  >
>;

/** A house while a broker enters it. */
export type HouseForm = HouseFacts &
  HouseTerms &
  HouseOutlet &
  Names & {
    /** The seats are still those worked out from the area. */
    isCountStation: boolean;
    /** The broker has put the house on the market in this form, which frees who owns it. */
    invalidRoomEdit: boolean;
  };

/** The same house on its way to the office. */
export type RoomSaveForm = HouseFacts & {
  roomRentSaveForm: HouseTerms;
  /** A house for sale has none. */
  roomShareOfficeForm: HouseOutlet | null;
  contactForSave?: readonly ContactChange[];
  contactForEdit?: readonly ContactChange[];
};
