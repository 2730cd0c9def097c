import type { Screens } from '../core/navigation/Screens';
import type { GardenListRecord, RoomGroup } from '../domain/houses/buildings/gardenRecords';
import type { HouseLease, KeyType } from '../domain/houses/houses';
import type { FollowedHouse } from '../domain/houses/roomFollows';
import type { PlaceToShow } from '../domain/mapPlaces';

type HouseParams = {
  roomId: string;
  /**
   * The list that opened the detail: "house", "invalidHouse" or "myHouse". From "myHouse" the broker is also
   * asked whether his house is off the market.
   */
  pageType?: string;
};

export type HouseDetailRoutes = {
  HouseDetails: HouseParams;
  SellHouseDetails: HouseParams;
  GardenDetails: { detailsItem: GardenListRecord };
  /** The houses of a garden, or the products of a business centre. */
  RoomKivList: RoomGroup;
  AddKey: {
    roomId: string;
    roomNo: string;
    roomTypeEnum: HouseLease;
    pageType: 'add' | 'edit';
    keyRemark?: string;
    keyTypeEnum?: KeyType | '';
  };
  BuildingDetails: {
    gardenId: string;
    cityCode?: string;
    /** The tower to show first. */
    buildingId?: string;
    /** Shows houses ("NORMAL") or shared offices ("SHARE"). */
    type?: 'NORMAL' | 'SHARE';
    /** The house or lead from which the broker opens the building. */
    roomKivDetail?: { leaseTypeEnum?: HouseLease };
  };
  /** With `autoFocus` the box for a new follow-up is ready to type in. */
  houseFollow: FollowedHouse & { autoFocus?: boolean };
  ShareFollow: { shareRoomId: string; entrance?: 'add' | 'more' };
  DavurMapDetails: {
    detailsItem: PlaceToShow;
    /** "HOUSE" shows a building and its surroundings, "ORDER" a meeting place. */
    mapType: 'HOUSE' | 'ORDER';
    /** The kind of surroundings and the place to show first. */
    tabText?: string;
    selectedItem?: object | null;
    /** Buildings nearby. */
    infoList?: readonly object[];
    entrance?: 'RENT' | 'SHARE';
    pageType?: string;
    /** Route key of the detail that opened the map. */
    detailKey?: string;
  };
};

const followScreen = () => require('./follow-ups/FollowScreen').FollowScreen;
const houseDetails = () => require('./house/HouseDetails').HouseDetails;

export const screens: Screens<HouseDetailRoutes> = {
  load: {
    HouseDetails: houseDetails,
    SellHouseDetails: houseDetails,
    GardenDetails: () => require('./garden/GardenDetails').GardenDetails,
    RoomKivList: () => require('./garden/RoomKivList').RoomKivList,
    AddKey: () => require('./key/AddKey').AddKey,
    BuildingDetails: () => require('./building/BuildingDetails').BuildingDetails,
    houseFollow: followScreen,
    ShareFollow: followScreen,
    DavurMapDetails: () => require('./map/DavurMapDetails').DavurMapDetails,
  },
  swipeBack: [
    'HouseDetails',
    'SellHouseDetails',
    'GardenDetails',
    'RoomKivList',
    'AddKey',
    'BuildingDetails',
    'houseFollow',
    'ShareFollow',
    'DavurMapDetails',
  ],
  needs: {
    HouseDetails: { roomId: true },
    SellHouseDetails: { roomId: true },
    GardenDetails: { detailsItem: true },
    // Has the id of a garden or of a business centre, so neither can be required.
    RoomKivList: {},
    AddKey: { roomId: true, roomTypeEnum: true, pageType: true, roomNo: false },
    BuildingDetails: { gardenId: true },
    houseFollow: { roomId: true, roomNo: false },
    ShareFollow: { shareRoomId: true },
    DavurMapDetails: { detailsItem: true, mapType: false },
  },
};
