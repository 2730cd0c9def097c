/*
 * Declares the parameters of the survey screens and tells the navigation how to load them, which
 * ones allow a swipe back and which parameters they need. `screens` is typed by `SurveyRoutes`, so
 * a screen goes by the same name in the type and in the table. Each loader calls `require` when it
 * is run, which puts off evaluating the screen's module until then.
 */
import type { CityParam } from '../business/listedCity';
import type { Asked } from '../core/navigation/openPicker';
import type { Screens } from '../core/navigation/Screens';
import type { RoomRecord } from '../domain/houses/roomRecord';
import type { AppointRecord } from '../domain/surveys/appointments';
import type { SurveyForm, SurveySubject } from '../domain/surveys/surveyRecords';
import type { NotifyRecord } from '../domain/workbench/notifications';

type Appointed = { appointId: string };

export type SurveyRoutes = {
  /** Without `city` it lists the appointments of the home city. `my` shows the broker's own first. */
  ReserveList: { type?: 'my'; city?: CityParam } | undefined;
  ReserveSearch: { city?: CityParam } | undefined;
  ReserveDetail: Appointed;
  ReserveFollow: Appointed;
  ReserveOperationRecord: Appointed;
  /**
   * Two fields are enough here, so a caller need not hold a whole appointment.
   */
  ReserveCancel: { appointData: Pick<AppointRecord, 'appointId' | 'roomNo'> };

  /** A first survey (`add`) starts without photos. */
  ReserveForm: {
    appointData: SurveySubject;
    type: 'add' | 'update';
    /**
     * The footer of a refused survey fills this from the right `KIV_PHOTOGRAPHER_APPOINT`.
     */
    isPhotographer?: boolean;
  };
  /** Answers with the changed fields of the form. */
  MyUploadFile: Asked<Partial<SurveyForm>> & {
    /** The name of the survey's form. */
    record: string;
    fileType: 'photo' | 'video';
    saveData: SurveyForm;
    appointData: SurveySubject;
  };
  /** A notification of type `APPOINT_AUDIT_REJECT`. */
  AuditDetails: { msgItem: Pick<NotifyRecord, 'relateInfo'>; eventName?: string };
  ReserveLook: {
    /**
     * The room number finds the old survey, `roomId` and the lease type go into the verdict, and
     * the use is needed to announce the change. A caller can pass any object that has these four.
     */
    roomKivDetail: Pick<RoomRecord, 'roomId' | 'roomNo' | 'leaseTypeEnum' | 'actualUseEnum'>;
  };
  /** One video for each record. */
  VideoPlayModal: { fileData: readonly { accessoryUrl?: string | null }[] };
  /**
   * Takes no parameters and has no entry under `needs`. The list and the search, whose parameters
   * may be left out, have none either.
   */
  AppointGuide: undefined;
};

/**
 * A new screen needs its parameters in the type above and a loader here, and then a decision about
 * `swipeBack` and `needs`. `ReserveCancel` and `AuditDetails` are the two screens that `swipeBack`
 * leaves out.
 */
export const screens: Screens<SurveyRoutes> = {
  load: {
    // The paths must stay literal strings, because the React Native bundler resolves `require`
    // while it builds the bundle and can't follow a path put together at run time.
    ReserveList: () => require('./list/ReserveList').ReserveList,
    ReserveSearch: () => require('./search/ReserveSearch').ReserveSearch,
    ReserveDetail: () => require('./detail/ReserveDetail').ReserveDetail,
    ReserveFollow: () => require('./detail/ReserveFollow').ReserveFollow,
    ReserveOperationRecord: () => require('./detail/ReserveOperationRecord').ReserveOperationRecord,
    ReserveCancel: () => require('./detail/ReserveCancel').ReserveCancel,
    ReserveForm: () => require('./form/ReserveForm').ReserveForm,
    MyUploadFile: () => require('./media/MyUploadFile').MyUploadFile,
    AuditDetails: () => require('./results/AuditDetails').AuditDetails,
    ReserveLook: () => require('./results/ReserveLook').ReserveLook,
    VideoPlayModal: () => require('./media/VideoPlayModal').VideoPlayModal,
    AppointGuide: () => require('./guide/AppointGuide').AppointGuide,
  },
  swipeBack: [
    'ReserveList',
    'ReserveSearch',
    'ReserveDetail',
    'ReserveFollow',
    'ReserveOperationRecord',
    'ReserveForm',
    'MyUploadFile',
    'ReserveLook',
    'VideoPlayModal',
    'AppointGuide',
  ],
  needs: {
    ReserveDetail: { appointId: true },
    ReserveFollow: { appointId: true },
    ReserveOperationRecord: { appointId: true },
    ReserveCancel: { appointData: true },
    ReserveForm: { appointData: true, type: true },
    MyUploadFile: { record: false, fileType: true, saveData: true, appointData: true, event: true },
    AuditDetails: { msgItem: true },
    ReserveLook: { roomKivDetail: true },
    VideoPlayModal: { fileData: true },
  },
};
