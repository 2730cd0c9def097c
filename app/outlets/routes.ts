import type { Screens } from '../core/navigation/Screens';
import type { Told } from '../domain/told';

/** A city as filters offer it; its value is the id. */
type City = Told<{ value: string; label: string; code: string }>;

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
    city?: City;
    roomType?: 'BUSINESS';
  };
};

export const screens: Screens<OutletRoutes> = {
  load: {
    ShareRoomDetail: () => require('./product/ShareRoomDetail').ShareRoomDetail,
    OutletsDetails: () => require('./outlet/OutletsDetails').OutletsDetails,
  },
  swipeBack: ['ShareRoomDetail', 'OutletsDetails'],
  needs: { ShareRoomDetail: ['shareRoomId'], OutletsDetails: ['detailsItem'] },
};
