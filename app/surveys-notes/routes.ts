import type { HouseEvent } from '../business/houses/leases';
import type { Asked } from '../core/navigation/openPicker';
import type { Screens } from '../core/navigation/Screens';
import type { RoomRecord } from '../domain/houses/roomRecord';
import type { NotedHouse } from '../domain/notes/noteSections';
import type { NoteField, NoteTexts, RoomNoteRecord } from '../domain/notes/roomNotes';
import type { SurveyForm, SurveySubject } from '../domain/surveys/surveyRecords';
import type { NotifyRecord } from '../domain/workbench/notifications';

/** The screens of this folder, with their parameters. */
export type SurveyNoteRoutes = {
  NoteList: { roomKivDetail: RoomRecord };
  NoteForm: { roomKivDetail: RoomRecord; pageType: 'ADD' | 'EDIT' };
  /** One section of a note: which, how long it may be and has to be, and what stands there so far. */
  NoteFormItem: {
    roomId: string;
    title: string;
    type: NoteField;
    size: number;
    minSize?: number;
    inputed?: string;
    placeholderText: string;
  } & Asked<{ type: NoteField; name: string }>;
  NotePreview: NotedHouse & { noteForm: NoteTexts };
  NoteExamine: { roomId: string; roomNoteId: string };
  /** The house and its kind, and the note that was picked before. */
  NoteCheckBoxList: NotedHouse & {
    roomKivDetail: { roomNo: string };
    noteItem?: { roomNoteId?: string } | null;
  } & Asked<RoomNoteRecord>;

  /** `eventName` hears of a survey that was handed in. A first survey (`add`) starts without photos. */
  ReserveForm: {
    appointData: SurveySubject;
    type: 'add' | 'update';
    eventName?: HouseEvent | 'listUpData';
    isPhotographer?: boolean;
  };
  /** Answers what is new about the form. */
  MyUploadFile: Asked<Partial<SurveyForm>> & {
    fileType: 'photo' | 'video';
    saveData: SurveyForm;
    appointData: SurveySubject;
  };
  /** A notification of type `APPOINT_AUDIT_REJECT`. */
  AuditDetails: { msgItem: Pick<NotifyRecord, 'relateInfo'>; eventName?: string };
  ReserveLook: {
    roomKivDetail: Pick<RoomRecord, 'roomId' | 'roomNo' | 'leaseTypeEnum' | 'actualUseEnum'>;
    eventName: HouseEvent;
  };
  /** Each record is one video. */
  VideoPlayModal: { fileData: readonly { accessoryUrl?: string | null }[] };
  AppointGuide: undefined;
};

export const screens: Screens<SurveyNoteRoutes> = {
  load: {
    NoteList: () => require('./notes/list/NoteList').NoteList,
    NoteForm: () => require('./notes/form/NoteForm').NoteForm,
    NoteFormItem: () => require('./notes/form/NoteFormItem').NoteFormItem,
    NotePreview: () => require('./notes/form/NotePreview').NotePreview,
    NoteExamine: () => require('./notes/audit/NoteExamine').NoteExamine,
    NoteCheckBoxList: () => require('./notes/pick/NoteCheckBoxList').NoteCheckBoxList,
    ReserveForm: () => require('./surveys/form/ReserveForm').ReserveForm,
    MyUploadFile: () => require('./surveys/media/MyUploadFile').MyUploadFile,
    AuditDetails: () => require('./surveys/results/AuditDetails').AuditDetails,
    ReserveLook: () => require('./surveys/results/ReserveLook').ReserveLook,
    VideoPlayModal: () => require('./surveys/media/VideoPlayModal').VideoPlayModal,
    AppointGuide: () => require('./surveys/guide/AppointGuide').AppointGuide,
  },
  swipeBack: [
    'ReserveForm',
    'MyUploadFile',
    'ReserveLook',
    'NoteList',
    'NoteForm',
    'NoteFormItem',
    'NotePreview',
    'NoteExamine',
    'NoteCheckBoxList',
    'VideoPlayModal',
    'AppointGuide',
  ],
  needs: {
    NoteList: ['roomKivDetail'],
    NoteForm: ['roomKivDetail', 'pageType'],
    NoteFormItem: ['roomId', 'title', 'type', 'size', 'placeholderText', 'event'],
    NotePreview: ['noteForm'],
    NoteExamine: ['roomId', 'roomNoteId'],
    NoteCheckBoxList: ['roomKivDetail', 'event'],
    ReserveForm: ['appointData', 'type'],
    MyUploadFile: ['fileType', 'saveData', 'appointData', 'event'],
    AuditDetails: ['msgItem'],
    ReserveLook: ['roomKivDetail', 'eventName'],
    VideoPlayModal: ['fileData'],
  },
};
