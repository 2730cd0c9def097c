import type { Screens } from '../core/navigation/Screens';
import type { GardenListRecord, RoomGroup } from '../domain/houses/buildings/gardenRecords';
import type { HouseLease, KeyType } from '../domain/houses/houses';
import type { FollowedHouse } from '../domain/houses/roomFollows';
import type { PlaceToShow } from '../domain/mapPlaces';

type HouseParams = {
  roomId: string;
  /** Where the broker comes from: "house", "invalidHouse" or "myHouse", where he is asked about his own houses. */
  pageType?: string;
};

/** The screens of this folder, with their parameters. */
export type HouseDetailRoutes = {
  HouseDetails: HouseParams;
  SellHouseDetails: HouseParams;
  GardenDetails: { detailsItem: GardenListRecord };
  /** The houses of a garden, or what a business centre lets. */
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
    /** Which tower to begin with. */
    buildingId?: string;
    /** What is to be had there: houses ("NORMAL") or shared offices ("SHARE"). */
    type?: 'NORMAL' | 'SHARE';
    /** The house or lead that the broker comes from. */
    roomKivDetail?: { leaseTypeEnum?: HouseLease };
  };
  /** With `autoFocus` the broker wants to write, without it to read. */
  houseFollow: FollowedHouse & { autoFocus?: boolean };
  ShareFollow: { shareRoomId: string; entrance?: 'add' | 'more' };
  DavurMapDetails: {
    detailsItem: PlaceToShow;
    /** "HOUSE" shows a building and what lies around it, "ORDER" a place to meet. */
    mapType: 'HOUSE' | 'ORDER';
    /** Which kind of surroundings to begin with, and which place. */
    tabText?: string;
    selectedItem?: object | null;
    /** Buildings nearby. */
    infoList?: readonly object[];
    entrance?: 'RENT' | 'SHARE';
    pageType?: string;
    /** The key of the detail from which the broker looks around. */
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
    // A garden or a business centre: either will do.
    RoomKivList: {},
    AddKey: { roomId: true, roomTypeEnum: true, pageType: true, roomNo: false },
    BuildingDetails: { gardenId: true },
    houseFollow: { roomId: true, roomNo: false },
    ShareFollow: { shareRoomId: true },
    DavurMapDetails: { detailsItem: true, mapType: false },
  },
};
