import type { ActualUse, HouseLease, RoomContactRelation, RoomStatus } from '../houses/houses.ts';
import type { Nullable } from '../nullable.ts';
import type {
  Expander,
  Factory,
  Office,
  Owner,
  Papers,
  Place,
  Shop,
  ShopLists,
  Space,
  Typed,
} from './houseParts.ts';

/** A chosen floor. `more` is its number. */
export type FloorChoice = { id: string; name: string; more?: number | null; actualUse?: string | null };

/** A contact on the owner's side. It has no `contactId` until it is saved. */
export type HouseContact = {
  contactId?: string;
  name: string;
  /** Masked if the contact was saved before. */
  phone: string;
  roomContactRelationEnum: RoomContactRelation | (string & {}) | '';
  roomContactRelationEnumDesc: string;
  /** The contact whom brokers call first. */
  major: boolean;
};

/** One contact that an edit has added, changed or removed. */
export type ContactChange = { id: string; name: string; more?: string; major?: boolean };

type HouseFacts = {
  roomId: string;
  businessId: string;
  leaseTypeEnum: HouseLease;
  roomStatusEnum: RoomStatus;
  roomRentTypeEnum: string;
  floors: readonly FloorChoice[];
  /** Follows from the chosen tower or floors. */
  actualUseEnum: ActualUse | null;
  includeAirConditioningFee: boolean;
  roomContactSaveForms: readonly HouseContact[];
} & ShopLists &
  Nullable<
    { roomNo: string; operationType: 1 | 2 | 3 } & Place &
      Owner &
      Space &
      Office &
      Shop &
      Factory &
      Papers &
      Expander
  >;

/** Totals in 元 a month to let and 万元 for sale; unit prices in 元 for each ㎡. */
export type HouseTerms = Nullable<{
  price: Typed;
  unitPrice: Typed;
  saleRoomPriceTypeEnum: string;
  roomPaymentWayEnum: string;
  roomPaymentMoneyEnum: string;
  freeDays: Typed;
  /** In the unit of `roomTenancyTypeEnum`. */
  roomTenancyAmount: Typed;
  roomTenancyTypeEnum: 'MONTH' | 'YEAR';
  /** Percent a year */
  increasePoint: Typed;
  increasePointRemark: string;
  powerPrice: Typed;
  waterPrice: Typed;
}>;

/** The outlet of a shared office, and its brand. */
export type HouseOutlet = Nullable<{
  brandId: string;
  brandName: string;
  websiteId: string;
  websiteName: string;
}>;

/** Names of the chosen values, only for the broker to read. */
type Names = Nullable<
  Record<
    | 'gardenName'
    | 'buildingName'
    | 'floorName'
    | 'developerName'
    | 'roomStatusEnumDesc'
    | 'roomSourceEnumDesc'
    | 'roomPropertyRightTypeEnumDesc'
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

/** The state of the form in which a broker enters a house. */
export type HouseForm = HouseFacts &
  HouseTerms &
  HouseOutlet &
  Names & {
    /** The number of seats still follows from the area; the broker hasn't typed one. */
    isCountStation: boolean;
    /** The broker has put the house on the market in this form. Only then may he change its owner. */
    invalidRoomEdit: boolean;
  };

/**
 * All fields of a part of the form, with the names of what is chosen in them. The compiler asks for each of them where a
 * forgotten one would be lost with the next save, or stay where it no longer belongs.
 */
export type Whole<Part> = {
  [Field in keyof HouseForm & (keyof Part | `${keyof Part & string}Desc`)]: HouseForm[Field];
};

/** What the form sends. */
export type RoomSaveForm = HouseFacts & {
  roomRentSaveForm: HouseTerms;
  /** Null for a house for sale. */
  roomShareOfficeForm: HouseOutlet | null;
  contactForSave?: readonly ContactChange[];
  contactForEdit?: readonly ContactChange[];
  contactForDelete?: readonly ContactChange[];
};
