import type { Asked } from '../core/navigation/openPicker';
import type { Screens } from '../core/navigation/Screens';
import type { ComplaintRoomRelation, PersonSimpleModel } from '../domain/complaints/filing';
import type { RoomListRecord } from '../domain/houses/houseRecords';
import type { RoomFollowRecord } from '../domain/houses/roomFollows';
import type { RoomPicture, RoomRecord, RoomVideo } from '../domain/houses/roomRecord';
import type { LeadPackageRecord, PackageLeadRow } from '../domain/leads/packageLeads';
import type { RoomNoteRecord } from '../domain/notes/roomNotes';
import type { WidgetRoutes } from '../widgets/routes';

export type ComplaintRoutes = {
  /** The broker whose complaints are listed. If missing, the signed-in one. */
  ComplainList: { userInfo?: { id?: string; name?: string } } | undefined;
  ComplainForm:
    | {
        isAddComplain?: boolean;
        /** The house that opened the form. */
        roomKivDetail?: RoomRecord;
        /** "NOTE" for a complaint about a note of that house, "STALKER" for one about a lead of a package. */
        entrance?: 'NOTE' | 'STALKER';
        noteItem?: RoomNoteRecord;
        /** The writer of the note. */
        createOperatorId?: string | null;
        from?: '房源详情' | '笔记列表';
        packgeDetail?: Pick<LeadPackageRecord, 'orderPackageRelationId'>;
      }
    | undefined;
  /** For an appeal, or for further evidence for a complaint or an appeal. `wayOf` decides which. */
  ApplicationForm: {
    title: string;
    complaintAppealStatus: 'APPEAL_READY_ACCEPTANCE' | 'APPEAL_LACK_OF_EVIDENCE';
    entrance?: 'COMPLAINT' | 'APPEAL';
    complaintId?: string;
    complaintNo?: string | null;
    appealId?: string;
    appealNo?: string | null;
  };
  ComplainDetail: { id: string; isShare?: boolean };
  ApplicationDetail: { appealId: string };

  /** `roomNo` is that of the house that was chosen before. */
  SelectHouse: Asked<RoomListRecord> & { roomNo?: string };
  /** A search for `SelectHouse`. */
  SearchHouse: WidgetRoutes['RadioSearchGarden'];
  SelectSurvey: Asked<{ photos: readonly RoomPicture[]; videos: readonly RoomVideo[] }> & {
    appointImageModels: readonly RoomPicture[];
    appointVideoModels: readonly RoomVideo[];
    /** The photos and videos that were chosen before. */
    checkImageList?: readonly RoomPicture[];
    checkVideoList?: readonly RoomVideo[];
  };
  SelectFollow: Asked<RoomFollowRecord> & { detailsItem: { roomId: string; roomNo: string }; id?: string };
  /** Finds the people with a role in the house of `details` first. */
  SelectComplainant: Asked<PersonSimpleModel> & {
    title: string;
    placeholder: string;
    details?: Partial<ComplaintRoomRelation> | null;
  };
  SelectClue: Asked<PackageLeadRow> & {
    packgeDetail: Pick<LeadPackageRecord, 'orderPackageRelationId'>;
    clueManagementId?: string;
  };
};

export const screens: Screens<ComplaintRoutes> = {
  load: {
    ComplainList: () => require('./lists/ComplainList').ComplainList,
    ComplainForm: () => require('./form/ComplainForm').ComplainForm,
    ApplicationForm: () => require('./details/ApplicationForm').ApplicationForm,
    ComplainDetail: () => require('./details/ComplainDetail').ComplainDetail,
    ApplicationDetail: () => require('./details/ApplicationDetail').ApplicationDetail,
    SelectHouse: () => require('./pickers/SelectHouse').SelectHouse,
    SearchHouse: () => require('../widgets/pickers/search/RadioSearchGarden').RadioSearchGarden,
    SelectSurvey: () => require('./pickers/SelectSurvey').SelectSurvey,
    SelectFollow: () => require('./pickers/SelectFollow').SelectFollow,
    SelectComplainant: () => require('./pickers/SelectComplainant').SelectComplainant,
    SelectClue: () => require('./pickers/SelectClue').SelectClue,
  },
  swipeBack: [
    'ComplainList',
    'ComplainForm',
    'ApplicationForm',
    'ComplainDetail',
    'ApplicationDetail',
    'SelectSurvey',
    'SelectFollow',
    'SelectComplainant',
    'SelectClue',
  ],
  needs: {
    ApplicationForm: { title: true, complaintAppealStatus: true },
    ComplainDetail: { id: true },
    ApplicationDetail: { appealId: true },
    SelectHouse: { event: true },
    SearchHouse: { event: true, url: true, title: false, type: false },
    SelectSurvey: { event: true, appointImageModels: true, appointVideoModels: false },
    SelectFollow: { event: true, detailsItem: true },
    SelectComplainant: { event: true, title: true, placeholder: true },
    SelectClue: { event: true, packgeDetail: true },
  },
};
