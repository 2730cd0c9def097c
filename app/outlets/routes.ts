import type { CityParam } from '../business/listedCity';
import type { Screens } from '../core/navigation/Screens';
import type { Told } from '../domain/told';

/** The screens of this folder, with their parameters. */
export type OutletRoutes = {
  ShareRoomDetail: {
    shareRoomId: string;
    /** The list that the broker comes from. */
    pageType?: string;
  };
  OutletsDetails: {
    /** Whoever opens an outlet may know little more than its id. */
    detailsItem: { id: string } & Told<{ gardenId: string; buildingName: string }>;
    city?: CityParam;
    roomType?: 'BUSINESS';
  };
  /** Without a city it lists those of the home city, and offers the regions of the city that it lists. */
  OutletsList: { city?: CityParam; cityAll?: readonly CityParam[] } | undefined;
  OutletsSeaList: { city?: CityParam } | undefined;
};

export const screens: Screens<OutletRoutes> = {
  load: {
    ShareRoomDetail: () => require('./product/ShareRoomDetail').ShareRoomDetail,
    OutletsList: () => require('./list/OutletsList').OutletsList,
    OutletsSeaList: () => require('./search/OutletsSeaList').OutletsSeaList,
    OutletsDetails: () => require('./outlet/OutletsDetails').OutletsDetails,
  },
  swipeBack: ['ShareRoomDetail', 'OutletsDetails', 'OutletsList', 'OutletsSeaList'],
  needs: { ShareRoomDetail: { shareRoomId: true }, OutletsDetails: { detailsItem: true } },
};
