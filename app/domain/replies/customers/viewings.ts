import type { BusinessSegment } from '../../customers/customers.ts';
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
import type { SentPlan, SentReport, SentShares, SentViewing } from '../../viewings/sentViewings.ts';
import type { RoomSuggestion, ViewingPlanRecord } from '../../viewings/viewingPlans.ts';
import type {
  BandLookRecord,
  BandLookRoomRow,
  BandLookShareRoomRow,
  PeopleRef,
  StoredBandLook,
} from '../../viewings/viewings.ts';
import type { Takes } from '../Takes.ts';

/** The viewing to cancel, with what the customer is told. */
export type CancelledViewing = {
  bandLookId: string;
  bandLookTime: string | number;
  clientName: string | null | undefined;
  clientPhone: string | null | undefined;
  roomIds: string[];
  /** Missing if the viewing is cancelled from its to-do. */
  orderId?: string;
  bandRoomNames?: string[];
};

/** A search for houses to show. Empty fields are sent as "". */
type RoomSearch = Partial<Record<'gardenName' | 'buildingName' | 'roomNumber' | 'roomNo', string>> & {
  businessSegmentsEnum?: BusinessSegment | null;
};
type ShareRoomSearch = Partial<Record<'gardenId' | 'websiteId' | 'name' | 'roomNo', string>>;

export type ViewingReplies = {
  // Changes answer whether they were done. Changes of a plan answer its id.
  '/security/order/order/appointBandLook': Takes<SentViewing, boolean | null>;
  '/security/order/order/updateBandLook': Takes<SentViewing, boolean | null>;
  /** Also enters a viewing that was never booked. */
  '/security/order/order/completeBandLook': Takes<SentViewing, boolean | null>;
  '/security/order/order/cancelBandLook': Takes<CancelledViewing, boolean | null>;
  /** Whether the broker came along */
  '/security/order/order/affirmCompanionBandLook': Takes<
    { todoId: string; bandLookId: string; bandLookAffirmStatusEnum: string },
    boolean | null
  >;
  '/security/order/order/editBandReport': Takes<SentReport, boolean | null>;
  '/security/order/order/cancelBandReport': Takes<BandReportRecord, boolean | null>;
  '/security/order/order/addCooperationGroup': Takes<SentShares, boolean | null>;
  '/security/order/order/cooperationAcceptOrReject': Takes<
    { cooperationGroupId: string; operation: boolean; todoId: string },
    boolean | null
  >;
  '/security/lookRoomPlan/lookRoomPlan/saveLookRoomPlan': Takes<SentPlan, string | null>;
  '/security/lookRoomPlan/lookRoomPlan/updateLookRoomPlan': Takes<SentPlan, string | null>;

  '/security/order/order/pageBandLook': Takes<{ orderId: string }, PageResult<BandLookRecord>>;
  '/security/order/order/getBandLookDetail': Takes<{ bandLookId: string }, StoredBandLook>;
  /**
   * How long before its time a viewing can be changed, and how long afterwards an unbooked one can be
   * entered. Both are milliseconds as text.
   */
  '/security/order/order/queryBandLookParameter': Takes<
    object,
    { id: 'UPDATE_BAND_LOOK' | 'COMPLETE_BAND_LOOK'; name: string }[] | null
  >;
  '/security/order/order/pageTodoForAppBandLook': Takes<object, BandLookTodo[] | null>;
  '/openapi/combo/person/getBandLookPeople': Takes<
    { peopleName: string; commonStatusEnum?: string },
    PeopleRef[] | null
  >;

  '/security/room/room/pageBandLookRoom': Takes<RoomSearch, PageResult<BandLookRoomRow>>;
  '/security/shareRoom/shareOffice/queryShareRoom': Takes<ShareRoomSearch, PageResult<BandLookShareRoomRow>>;

  '/security/order/order/appointBandReport': Takes<
    { roomIds: string[]; queryType: string },
    ReportListing[] | null
  >;
  '/security/order/order/bandReportList': Takes<
    { orderId: string; bandLookId: string },
    BandReportRecord[] | null
  >;
  '/security/order/order/pageBandReport': Takes<{ orderId: string }, PageResult<BandReportRecord>>;
  '/security/order/order/getBandReportById': Takes<
    { bandReportId: string; orderId: string },
    StoredBandReport
  >;
  /** Agents of a building or of an outlet. */
  '/security/order/order/appointBandReportSelectSaasPerson': Takes<
    { buildingId?: string; websiteId?: string },
    LeasingAgentEntry[] | null
  >;

  '/security/order/order/queryCooperationList': Takes<{ orderId: string }, CooperationGroup[]>;
  '/security/order/order/queryCooperationDetail': Takes<
    { cooperationGroupId: string | undefined },
    StoredCooperation
  >;
  '/security/order/order/queryCooperator': Takes<{ cooperatorName: string }, CooperatorEntry[] | null>;
  '/security/order/order/pageTodoForCooperation': Takes<object, CooperationTodo[] | null>;

  /** `id` is the customer's. Null if he has no plan. */
  '/security/lookRoomPlan/lookRoomPlan/getLookRoomPlanDetail': Takes<
    { id: string },
    ViewingPlanRecord | null
  >;
  '/security/lookRoomPlan/lookRoomPlan/selectByGardenKeyword': Takes<
    { keyword: string },
    RoomSuggestion[] | null
  >;
};
