import type { HouseLease } from '../houses/houses.ts';
import type { RoomPicture, RoomRecord, RoomSurveyStatus, RoomVideo } from '../houses/roomRecord.ts';
import type { Told } from '../told.ts';

/** Where an appointment for a survey stands. */
export type AppointStatus =
  | 'TO_APPOINTMENT'
  | 'TO_UPLOAD'
  | 'TO_SHOOT'
  | 'TO_AUDIT'
  | 'COMPLETE'
  | 'AUDIT_REJECT'
  | 'CANCEL_APPOINTMENT';

type SubjectField =
  | 'cityName'
  | 'buildingName'
  | 'floors'
  | 'roomNumber'
  | 'coveredArea'
  | 'appointOperatorId'
  | 'officePattern'
  | 'openPattern'
  | 'roomDecorationEnum'
  | 'roomDecorationEnumDesc'
  | 'appointImageModel'
  | 'videoModel';

/** What a survey is handed in for: a house, or an appointment about one. */
export type SurveySubject = Pick<
  RoomRecord,
  | 'roomId'
  | 'roomNo'
  | 'leaseTypeEnum'
  | 'actualUseEnum'
  | 'cityCode'
  | 'gardenId'
  | 'gardenName'
  | SubjectField
> &
  Told<{
    roomSurveyStatusEnum: RoomSurveyStatus | 'COMPLETE';
    /** Only appointments have these two. */
    appointStatusEnum: AppointStatus;
    completeSign: boolean;
  }>;

/** A survey as its form holds it. */
export type SurveyForm = {
  officePattern: string;
  openPattern: string;
  roomDecorationEnum: string;
  roomDecorationEnumDesc: string;
  appointImageModel: readonly RoomPicture[];
  /** Empty without a video. */
  appointVideoModel: RoomVideo;
  /** Why the stored video is gone. */
  deleteVideoReason: string | null;
};

export type SurveySave = Omit<SurveyForm, 'officePattern' | 'openPattern'> &
  Record<'officePattern' | 'openPattern', string | null> &
  Pick<SurveySubject, 'roomId' | 'roomNo' | 'actualUseEnum' | 'cityName'> & {
    appointOperatorId?: string;
    roomRentSaleTypeEnum: HouseLease;
    /** Nobody has surveyed the house yet. */
    save: boolean;
    addAppointImageLog: readonly RoomPicture[];
    removeAppointImageLog: readonly RoomPicture[];
  };

type RejectedPhoto = RoomPicture & { rejectReasonDesc?: string | null };

/** A survey that the office has rejected. */
export type AppointAuditDetail = Told<{
  gardenName: string;
  buildingName: string;
  floors: readonly { name: string }[];
  roomNumber: string;
  actualUseEnumDesc: string;
  coveredArea: number;
  completeTimeDesc: string;
  auditOpinion: string;
  appointImageModel: readonly RejectedPhoto[];
  appointVideoModel: RoomVideo;
  /** 1: the broker may hand in a new one; 2: the house has one by now; 3: the house has left the market. */
  roomOperateType: number;
}>;

/** What a survey of former times has left of a house. */
export type AppointHistoryRecord = Told<{
  appointImageModel: readonly RoomPicture[];
  appointVideoModel: RoomVideo;
}>;
