import type { RoomContact } from '../houses/roomRecord.ts';
import type { Nullable } from '../nullable.ts';
import type { AppointStatus, SurveySubject } from './surveyRecords.ts';

/** `EXCLUSIVE` surveys are for one broker, `UNIVERSAL` ones for whoever takes them first. */
export const appointScopes = { EXCLUSIVE: '专属预约', UNIVERSAL: '全民预约' };
export const doorPasswordTypes = { PASSWORD: '有房源密码', NOT_PASSWORD: '无房源密码' };
export const appointSorts = { TIME_DESC: '优先展示最新更新', TIME_ASC: '优先展示最早更新' };

export const appointStatuses = {
  TO_APPOINTMENT: '待预约',
  TO_UPLOAD: '待上传',
  TO_SHOOT: '待实勘',
  TO_AUDIT: '待审核',
  COMPLETE: '已完成',
  CANCEL_APPOINTMENT: '已取消',
  AUDIT_REJECT: '已驳回',
} satisfies Record<AppointStatus, string>;

export type AppointScope = keyof typeof appointScopes;
export type AppointSort = keyof typeof appointSorts;

/** All open appointments, the broker's own, or those that a search finds. */
export type AppointDataAuthType = 'APPOINT_SHARED' | 'APPOINT_PERSONAL' | 'APPOINT_SEARCH';

/** Days as "2026-01-31". */
export type DayRanges = Partial<
  Record<`${'min' | 'max'}${'AppointTime' | 'SurveyCreateTime' | 'CompleteTime'}`, string>
>;

export type AppointListQuery = DayRanges & {
  appointDataAuthTypeEnum: AppointDataAuthType;
  cityId: string;
  /** Tells the server which list is asking. */
  type?: string;
  regionId?: string;
  businessAreaId?: string;
  lineId?: string;
  metroStationIds?: readonly string[];
  appointAnTypeEnum?: AppointScope;
  passwordTypeEnum?: keyof typeof doorPasswordTypes;
  appointStatusEnum?: AppointStatus;
  appointSortEnum?: AppointSort;
  gardenNameKeyword?: string;
  gardenId?: string;
  buildingId?: string;
  floorId?: string;
  roomNumber?: string;
  surveyOperatorId?: string;
  surveyOperatorName?: string;
};

export type AppointListRecord = { appointId: string } & Nullable<{
  appointStatusEnum: AppointStatus;
  /** Whether the house had been surveyed before. */
  appointTypeEnum: 'FIRST_APPOINT' | 'AGAIN_APPOINT';
  imgURL: string;
  updateTime: number;
  gardenName: string;
  buildingName: string;
  floors: readonly { name: string }[];
  roomNumber: string;
  coveredArea: number | string;
  patternOffice: number;
  patternOpen: number;
  roomDecorationEnum: string;
  regionName: string;
  businessName: string;
  keyRemark: string;
}>;

/** As the detail of an appointment shows it. The form for the survey reads it, too. */
export type AppointRecord = { appointId: string } & SurveySubject &
  Nullable<{
    appointNo: string;
    appointStatusEnumDesc: string;
    roomContactModels: readonly RoomContact[];
    createOperatorName: string;
    createTimeDesc: string;
    surveyCreateTimeDesc: string;
    keyRemark: string;
    remark: string;
  }>;

/** A building or surveyor whose name contains the typed text. */
export type AppointSuggestion = Nullable<{
  /** Set for buildings. */
  gardenId: string;
  gardenName: string;
  regionName: string;
  businessName: string;
  /** Set for surveyors. */
  surveyOperatorId: string;
  appointPersonName: string;
  nameLogoEnum: string;
}>;
