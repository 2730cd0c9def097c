import type { PageResult } from '../../pages.ts';
import type { BandLookTodo } from '../../viewings/bandLookTodos.ts';
import type {
  BandReportRecord,
  LeasingAgentEntry,
  ReportListing,
  StoredBandReport,
} from '../../viewings/bandReports.ts';
import type {
  CooperationGroup,
  CooperationTodo,
  CooperatorEntry,
  StoredCooperation,
} from '../../viewings/cooperation.ts';
import type { RoomSuggestion, ViewingPlanRecord } from '../../viewings/viewingPlans.ts';
import type {
  BandLookRecord,
  BandLookRoomRow,
  BandLookShareRoomRow,
  PeopleRef,
} from '../../viewings/viewings.ts';

type Order<Name extends string> = `/security/order/order/${Name}`;
type Plan<Name extends string> = `/security/lookRoomPlan/lookRoomPlan/${Name}`;

/** Whether it was done. */
type Changes = Record<
  Order<
    | 'appointBandLook'
    | 'updateBandLook'
    | 'completeBandLook'
    | 'cancelBandLook'
    | 'affirmCompanionBandLook'
    | 'editBandReport'
    | 'cancelBandReport'
    | 'addCooperationGroup'
    | 'cooperationAcceptOrReject'
  >,
  boolean | null
>;

export type ViewingReplies = Changes & {
  '/security/order/order/pageBandLook': PageResult<BandLookRecord>;
  '/security/order/order/getBandLookDetail': BandLookRecord;
  /** How long before a viewing it can be changed, and how long after it can be written down: milliseconds as text. */
  '/security/order/order/queryBandLookParameter':
    { id: 'UPDATE_BAND_LOOK' | 'COMPLETE_BAND_LOOK'; name: string }[] | null;
  '/security/order/order/pageTodoForAppBandLook': BandLookTodo[] | null;
  '/openapi/combo/person/getBandLookPeople': PeopleRef[] | null;

  '/security/room/room/pageBandLookRoom': PageResult<BandLookRoomRow>;
  '/security/shareRoom/shareOffice/queryShareRoom': PageResult<BandLookShareRoomRow>;

  '/security/order/order/appointBandReport': ReportListing[] | null;
  '/security/order/order/bandReportList': BandReportRecord[] | null;
  '/security/order/order/pageBandReport': PageResult<BandReportRecord>;
  '/security/order/order/getBandReportById': StoredBandReport;
  '/security/order/order/appointBandReportSelectSaasPerson': LeasingAgentEntry[] | null;

  '/security/order/order/queryCooperationList': CooperationGroup[];
  '/security/order/order/queryCooperationDetail': StoredCooperation;
  '/security/order/order/queryCooperator': CooperatorEntry[] | null;
  '/security/order/order/pageTodoForCooperation': CooperationTodo[] | null;
} & Record<
    // The plan's id
    Plan<'saveLookRoomPlan' | 'updateLookRoomPlan'>,
    string | null
  > &
  // Nothing while the customer has no plan
  Record<Plan<'getLookRoomPlanDetail'>, ViewingPlanRecord | null> &
  Record<Plan<'selectByGardenKeyword'>, RoomSuggestion[] | null>;
