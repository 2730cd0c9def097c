import type { Screens } from '../core/navigation/Screens';
import type { PlaceToShow } from '../domain/mapPlaces';

export type HouseParams = {
  roomId: string;
  /** Where the broker comes from: "house", "invalidHouse" or "myHouse", where he is asked about his own houses. */
  pageType?: string;
};

/** The screens of this folder, with their parameters. */
export type HouseDetailRoutes = {
  HouseDetails: HouseParams;
  SellHouseDetails: HouseParams;
  BuildingDetails: {
    gardenId: string;
    cityCode?: string;
    /** Which tower to begin with. */
    buildingId?: string;
    /** What is to be had there: houses ("NORMAL") or shared offices ("SHARE"). */
    type?: 'NORMAL' | 'SHARE';
    /** The house or lead that the broker comes from. */
    roomKivDetail?: { leaseTypeEnum?: 'RENT' | 'SALE' };
  };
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

const houseDetails = () => require('./house/HouseDetails').HouseDetails;

export const houseDetailScreens = {
  load: {
    HouseDetails: houseDetails,
    SellHouseDetails: houseDetails,
    BuildingDetails: () => require('./building/BuildingDetails').BuildingDetails,
    DavurMapDetails: () => require('./map/DavurMapDetails').DavurMapDetails,
  },
  swipeBack: ['HouseDetails', 'SellHouseDetails', 'BuildingDetails', 'DavurMapDetails'],
} satisfies Screens<HouseDetailRoutes>;
