/** Only the first can still be changed or cancelled. */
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

/** The agent who lets the rooms of a building or of a shared-office outlet. */
type LeasingAgent = {
  companyId: string;
  companyName: string;
  saasPersonId: string;
  saasPersonName: string;
  saasPersonPhone: string | null;
};

/** Tells a building's leasing agent that a broker will come with a customer, which brokers call 报备. */
export type BandReportRecord = LeasingAgent & {
  bandReportId: string;
  orderId: string;
  bandReportNo: string;
  bandReportStatus: BandReportStatus;
  bandReportStatusDesc: string;
  createTime: number;
  bandReportLookTime: number;
  /** "首看" or "复看" */
  bandReportLookTypeDesc: string;
  allRoomDetailVOS: readonly ReportedRoom[];
  /** The broker who reported */
  operatorName: string;
  operatorOrgName: string;
  /** Empty until the agent has confirmed it */
  confirmTimeDesc: string | null;
};

/** A report as it opens for editing. */
export type StoredBandReport = LeasingAgent & {
  bandReportNo: string;
  bandReportLookTimeDesc: string;
  allRoomDetailVOS: readonly ReportedRoom[];
  buildingId: string | null;
  websiteId: string | null;
};

/** Rooms of one building or outlet whose leasing agent wants to know of a viewing. */
export type ReportListing = LeasingAgent & {
  /** A time that was set for these rooms already */
  bandReportLookTime?: string | null;
  roomTypeEnum: 'RENT' | 'SALE' | 'SHARE';
  gardenId: string;
  /** The server sends the building under both names. */
  bildingId: string | null;
  buildingId: string | null;
  websiteId: string | null;
  bandReportRoomInfoList?: readonly { roomId: string; roomName: string }[] | null;
};

/** One of the agents whom a report can go to. Whoever is picked brings all of his own fields. */
export type LeasingAgentEntry = LeasingAgent & { id: string; name: string; desc?: string };

/** A listing as the broker has completed it. */
export type ReportForm = ReportListing & {
  bandReportLookTime: string;
  roomIds: readonly string[];
  roomNames: readonly string[];
};
