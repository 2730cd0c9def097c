import type { Asked } from '../core/navigation/openPicker';
import type { Screens } from '../core/navigation/Screens';
import type { PlanForCustomer } from '../domain/customers/customerSources';
import type { ReportForm, ReportListing } from '../domain/viewings/bandReports';
import type { CooperatorEntry } from '../domain/viewings/cooperation';
import type { BandLookRoomItem, MeetingPlace, PeopleRef } from '../domain/viewings/viewings';
import type { BookingParams } from './booking/bookingTypes';
import type { PlanForm } from './plans/planForm';

export type ViewingRoutes = {
  Reservation: BookingParams;
  HouseCheckboxTab: Asked<{ items: BandLookRoomItem[]; type: 'RENT' | 'SHARE' }> & {
    checkedList: BandLookRoomItem[];
    hasLen: number;
    orderDetail: BookingParams['orderDetail'];
  };
  AddAccompany: Asked<PeopleRef> & { title: string; placeholder: string };
  DavurMapSearch: Asked<MeetingPlace> & {
    /** The houses of the viewing, shown on the map. */
    locations: BandLookRoomItem[];
    /** The meeting place so far. */
    selectLocation: {
      gardenName: string;
      longitude: number;
      latitude: number;
      type: 'mapEdit';
    } | null;
  };
  /** Picks the rooms of a customer's viewing plan. Without `orderId` the customer is chosen later. */
  SelectRooms: { orderId?: string } | undefined;
  /** The second step of a plan. */
  ViewingPlan: {
    draft: PlanForm;
    /** What the customer is likely to want, if the plan has none yet. */
    planDetail: PlanForCustomer;
    /**
     * The route key of the first step, whose form holds the plan by now. Both screens close when the plan is finished.
     */
    navigationKey: string;
  };
  /** Read only for brokers who may not change the plan. */
  GenerateViewingPlan: { orderId: string; isReadOnly?: boolean };
  ReportFrom: Asked<ReportForm[]> & {
    listings: readonly ReportListing[];
    /** Used for reports that have no time of their own. */
    dateTime: string;
    type?: BookingParams['type'];
  };
  ExitReport: { bandReportId: string; orderId: string };
  ExitCooperation: {
    type: 'add' | 'update';
    orderId: string;
    customerName?: string;
    orderPersonId: string;
    orderPersonName: string;
    cooperationGroupId?: string;
    title?: string;
  };
  SelectedOwner: Asked<CooperatorEntry> & { title?: string };
  SearchUser: undefined;
};

export const screens: Screens<ViewingRoutes> = {
  load: {
    Reservation: () => require('./booking/Reservation').Reservation,
    HouseCheckboxTab: () => require('./house-picker/HouseCheckboxTab').HouseCheckboxTab,
    AddAccompany: () => require('./booking/AddAccompany').AddAccompany,
    DavurMapSearch: () => require('./booking/DavurMapSearch').DavurMapSearch,
    SelectRooms: () => require('./rooms/SelectRooms').SelectRooms,
    ViewingPlan: () => require('./plans/ViewingPlan').ViewingPlan,
    GenerateViewingPlan: () => require('./plans/GenerateViewingPlan').GenerateViewingPlan,
    ReportFrom: () => require('./reports/ReportFrom').ReportFrom,
    ExitReport: () => require('./reports/ExitReport').ExitReport,
    ExitCooperation: () => require('./cooperation/ExitCooperation').ExitCooperation,
    SelectedOwner: () => require('./cooperation/SelectedOwner').SelectedOwner,
    SearchUser: () => require('./reports/SearchUser').SearchUser,
  },
  swipeBack: [
    'Reservation',
    'HouseCheckboxTab',
    'AddAccompany',
    'DavurMapSearch',
    'SelectRooms',
    'ViewingPlan',
    'GenerateViewingPlan',
    'ReportFrom',
    'ExitReport',
    'ExitCooperation',
    'SelectedOwner',
    'SearchUser',
  ],
  needs: {
    Reservation: { type: true, orderDetail: true, bandLookId: false, title: false },
    HouseCheckboxTab: { event: true, orderDetail: true, checkedList: false, hasLen: false },
    AddAccompany: { event: true, placeholder: false, title: false },
    DavurMapSearch: { event: true, locations: true, selectLocation: false },
    ViewingPlan: { draft: true, navigationKey: false, planDetail: false },
    GenerateViewingPlan: { orderId: true },
    ReportFrom: { event: true, listings: true, dateTime: false },
    ExitReport: { bandReportId: true, orderId: true },
    ExitCooperation: { type: true, orderId: true, orderPersonId: false, orderPersonName: false },
    SelectedOwner: { event: true },
  },
};
