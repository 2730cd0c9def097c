import type { CityParam } from '../business/listedCity';
import type { Screens } from '../core/navigation/Screens';
import type { Nullable } from '../domain/nullable';

export type OutletRoutes = {
  ShareRoomDetail: {
    shareRoomId: string;
    /** The list that opened the product. */
    pageType?: string;
  };
  OutletsDetails: {
    /** The opener may have only the id. */
    detailsItem: { id: string } & Nullable<{ gardenId: string; buildingName: string }>;
    city?: CityParam;
    roomType?: 'BUSINESS';
  };
  /**
   * Without `city` it lists the outlets of the home city. `cityAll` are the cities whose regions the filter
   * offers.
   */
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
