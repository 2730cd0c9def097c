import type { Screens } from '../core/navigation/Screens';

export type HouseParams = {
  roomId: string;
  /** Where the broker comes from: "house", "invalidHouse" or "myHouse", where he is asked about his own houses. */
  pageType?: string;
};

/** The screens of this folder, with their parameters. */
export type HouseDetailRoutes = {
  HouseDetails: HouseParams;
  SellHouseDetails: HouseParams;
};

const houseDetails = () => require('./house/HouseDetails').HouseDetails;

export const houseDetailScreens = {
  load: {
    HouseDetails: houseDetails,
    SellHouseDetails: houseDetails,
  },
  swipeBack: ['HouseDetails', 'SellHouseDetails'],
} satisfies Screens<HouseDetailRoutes>;
