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
    DavurMapDetails: () => require('./map/DavurMapDetails').DavurMapDetails,
  },
  swipeBack: ['HouseDetails', 'SellHouseDetails', 'DavurMapDetails'],
} satisfies Screens<HouseDetailRoutes>;
