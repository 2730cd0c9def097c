import type { HouseLease } from '../houses/houses.ts';
import type { RoomPicture, RoomRecord, RoomSurveyStatus, RoomVideo } from '../houses/roomRecord.ts';
import type { Nullable } from '../nullable.ts';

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

/** The house or appointment for which a survey is handed in. */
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
  Nullable<{
    roomSurveyStatusEnum: RoomSurveyStatus | 'COMPLETE';
    /** Only appointments have these two. */
    appointStatusEnum: AppointStatus;
    completeSign: boolean;
  }>;

export type SurveyVideo = RoomVideo & { videoUrl: string };

export type SurveyForm = {
  officePattern: string;
  openPattern: string;
  roomDecorationEnum: string;
  roomDecorationEnumDesc: string;
  appointImageModel: readonly RoomPicture[];
  /** One at most. */
  videos: readonly SurveyVideo[];
  /** Why the broker has removed the stored video. */
  deleteVideoReason: string | null;
};

export type SurveySave = Omit<SurveyForm, 'officePattern' | 'openPattern' | 'videos'> &
  Record<'officePattern' | 'openPattern', string | null> &
  Pick<SurveySubject, 'roomId' | 'roomNo' | 'actualUseEnum' | 'cityName'> & {
    /** Empty if there is no video. */
    appointVideoModel: RoomVideo;
    appointOperatorId?: string;
    roomRentSaleTypeEnum: HouseLease;
    /** The first survey of this house. */
    save: boolean;
    addAppointImageLog: readonly RoomPicture[];
    removeAppointImageLog: readonly RoomPicture[];
  };

type RejectedPhoto = RoomPicture & { rejectReasonDesc?: string | null };

/** A survey that the office has refused. */
export type AppointAuditDetail = Nullable<{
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
  /** 1: a new survey can be handed in. 2: there is a newer one already. 3: the house is off the market. */
  roomOperateType: number;
}>;

/** A survey from before today's brokers. */
export type AppointHistoryRecord = Nullable<{
  appointImageModel: readonly RoomPicture[];
  appointVideoModel: RoomVideo;
}>;
