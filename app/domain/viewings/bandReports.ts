/** Only reports in the first state can be changed or cancelled. */
export const bandReportStatuses = {
  APPOINT_BAND_REPORT_LOOK: '已报备',
  BAND_REPORT_CONFIRM: '已确认',
  BAND_REPORT_COMPLETE: '已带看',
  BAND_REPORT_EXPIRE: '已过期',
  BAND_REPORT_CANCEL: '取消报备',
};
export type BandReportStatus = keyof typeof bandReportStatuses;

type ReportedRoom = {
  roomId: string;
  gardenName: string;
  buildingName: string;
  websiteName?: string | null;
  roomNumber?: string | null;
};

export const reportedRoomName = ({ gardenName, buildingName, websiteName, roomNumber }: ReportedRoom) =>
  [gardenName, buildingName, websiteName, roomNumber].join('');

/** The agent who lets the rooms of a building or outlet. */
export type LeasingAgent = {
  companyId: string;
  companyName: string;
  saasPersonId: string;
  saasPersonName: string;
  saasPersonPhone: string | null;
};

/** Announces a viewing to the agent of the building, as lists show it. Brokers call this 报备. */
export type BandReportRecord = {
  bandReportId: string;
  bandReportNo: string;
  bandReportStatus: BandReportStatus;
  bandReportStatusDesc: string;
  companyName: string;
  saasPersonName: string;
  saasPersonPhone: string | null;
  /** As in "2026-01-31 09:30", when it was sent and when the viewing is. */
  createTime: string;
  bandReportLookTime: string;
  /** "首看" or "复看" */
  bandReportLookTypeDesc: string;
  allRoomDetailVOS: readonly ReportedRoom[];
  /** The broker who has sent the report. */
  operatorName: string;
  operatorOrgName: string;
  /** Null until the agent has confirmed it. */
  confirmTimeDesc: string | null;
};

/** As the form for changes shows it. */
export type StoredBandReport = LeasingAgent & {
  bandReportNo: string;
  bandReportLookTimeDesc: string;
  allRoomDetailVOS: readonly ReportedRoom[];
  buildingId: string | null;
  websiteId: string | null;
};

/** Rooms in one building or outlet whose agent wants to hear of a viewing before it takes place. */
export type ReportListing = LeasingAgent & {
  /** The time, if the broker has already set one for these rooms. */
  bandReportLookTime?: string | null;
  roomTypeEnum: 'RENT' | 'SALE' | 'SHARE';
  gardenId: string;
  /** The server sends the building under both names. */
  bildingId: string | null;
  buildingId: string | null;
  websiteId: string | null;
  bandReportRoomInfoList?: readonly { roomId: string; roomName: string }[] | null;
};

/** An agent who can be chosen for a report. The server doesn't always tell his phone and company. */
export type LeasingAgentEntry = { id: string; name: string; desc?: string } & Partial<LeasingAgent>;

/** The announcement for these rooms, with the time that the broker has set. */
export type ReportForm = ReportListing & {
  bandReportLookTime: string;
  roomIds: readonly string[];
  roomNames: readonly string[];
};
