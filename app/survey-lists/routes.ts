import type { CityParam } from '../business/listedCity';
import type { Screens } from '../core/navigation/Screens';
import type { AppointRecord } from '../domain/surveys/appointments';

type Appointed = { appointId: string };

/** The screens of this folder, with their parameters. `eventName` hears of an appointment that was changed. */
export type SurveyListRoutes = {
  /** Without a city it lists those of the home city. `my` opens the broker's own. */
  ReserveList: { type?: 'my'; city?: CityParam } | undefined;
  ReserveSearch: { city?: CityParam } | undefined;
  ReserveDetail: Appointed & { eventName?: 'listUpData' };
  ReserveFollow: Appointed;
  ReserveOperationRecord: Appointed;
  ReserveCancel: { appointData: Pick<AppointRecord, 'appointId'>; eventName?: 'listUpData' };
};

export const screens: Screens<SurveyListRoutes> = {
  load: {
    ReserveList: () => require('./list/ReserveList').ReserveList,
    ReserveSearch: () => require('./search/ReserveSearch').ReserveSearch,
    ReserveDetail: () => require('./detail/ReserveDetail').ReserveDetail,
    ReserveFollow: () => require('./detail/ReserveFollow').ReserveFollow,
    ReserveOperationRecord: () => require('./detail/ReserveOperationRecord').ReserveOperationRecord,
    ReserveCancel: () => require('./detail/ReserveCancel').ReserveCancel,
  },
  swipeBack: ['ReserveList', 'ReserveSearch', 'ReserveDetail', 'ReserveFollow', 'ReserveOperationRecord'],
  needs: {
    ReserveDetail: ['appointId'],
    ReserveFollow: ['appointId'],
    ReserveOperationRecord: ['appointId'],
    ReserveCancel: ['appointData'],
  },
};
