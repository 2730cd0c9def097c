import { useEffect, useEffectEvent } from 'react';

import type { CardKind, Phrase, WrittenPhrase } from '../domain/chats/chats';
import type { ChatContactRecord } from '../domain/chats/contacts';
import type { PackageClueRecord } from '../domain/customers/customerSources';
import type { RoomRecord } from '../domain/houses/roomRecord';
import type { LeadPackageRecord } from '../domain/leads/packageLeads';
import type { NearbyBuilding } from '../domain/mapPlaces';
import type { PlanEntranceRecord } from '../domain/viewings/planEntrance';

/** What screens tell each other. An event says "this changed"; whoever shows it reloads. */
export type AppEvents = {
  // Session and start-up
  Logout: undefined;
  sessionEnded: undefined;
  FaceVerification: { status: string };
  PrivacyAgreed: undefined;
  showWaterMark: boolean;
  UpgradeChange: string | undefined;
  versionUpdateHide: undefined;
  /** With true he has a new password. */
  findCode: boolean;

  // Notices that cover every screen
  globalToastShow: { text: string; duration?: number; onHidden?: () => void; isRemark?: boolean };
  globalToastClose: undefined;
  remarkOver: undefined;

  // The phone
  /** It was told who has signed in. */
  phoneSignedIn: undefined;
  pushNotificationTaped: Record<string, unknown>;
  OpenNotification: Record<string, unknown> | undefined;
  totalUnreadCountChanged: { count: number };
  totalUnreadCount: number;
  openImPage: undefined;
  /** A chat in the list was tapped. Its other fields, left out here, are for the phone's own chat view. */
  TapImDetailPage: { title: string; imUserId?: string };
  displayChat: 'chat' | 'blacklist';
  goToRNPage: { target: string; params?: unknown };
  albumProgress: { percent: number };
  didPickDate: { beginDate: number | string; endDate: number | string } | { close: '1' };

  // Tabs
  refreshHome: undefined;
  refreshHomeRedPoint: undefined;
  refreshCooperationTodo: undefined;
  /** 首页 was tapped: another phone may have signed in as this broker. */
  dropDevice: undefined;
  /** With a page, lists start again at the top, where a new customer stands; else they keep their place. */
  customerListRefresh: { currentPage: number; pageSize: number } | undefined;
  homeScrollToStart: undefined;
  houseScrollToStart: undefined;
  customerScrollToStart: undefined;
  /** The kinds of messages, with the number of unread ones in each. */
  refreshMsgMenu: undefined;
  /** A house or a favourite has changed, or 我的 was opened. Settings look whether he still takes new customers. */
  OrderTake: undefined;
  /** An appointment for a survey has changed, or 我的 was opened. Lists of surveys and of outlets load again. */
  listUpData: undefined;
  /** The appointment for a survey that is open. */
  refreshAppointDetail: undefined;
  /** Messages have come or were read, so the unread ones are counted again. */
  infomationRefresh: undefined;
  NotificationMessage: 'MESSAGE' | 'IM';
  MessageRefresh: { currentPage: number; pageSize: number };

  // Lists and their filter bars
  /** Any list may have changed: the broker has another position, or a claimed house was entered. */
  listRefresh: undefined;
  /** The open panel of a filter bar has to close. */
  closeTab: undefined;
  /** Such a panel was opened, or closed. */
  open: undefined;
  close: undefined;

  // The phone's map of houses
  mapMatchHouseParamsChanged: Partial<Record<'DRAW' | 'COLLECTE' | 'ROLE', 0 | 1>>;
  hideFilter: boolean;
  TapFindMapRoom: { roomId?: string; cityCode?: string; gardenId?: string; buildingId?: string };
  TapFindMapGarden: { cityCode?: string; gardenId: string; buildingId: string };

  // The phone's map of what lies around a house: the map itself was tapped, or a building on it
  TapMapPage: RoomRecord;
  TapMapPop: NearbyBuilding;

  // Houses
  refreshHouseList: string | undefined;
  resetHouseFilters: undefined;
  collectRentRoomRefresh: undefined;
  collectSaleRoomRefresh: undefined;
  collectShareRefresh: undefined;
  /** A house for rent, or for sale, has changed. Some senders add its use, such as "SHOP". */
  roomKivDetailRefresh: string | undefined;
  saleRoomDetailRefresh: string | undefined;
  roomFollowInfoRefresh: undefined;
  ShareRoomFollowRefresh: undefined;

  // Viewing notes: one was written, changed or deleted; one was praised
  noteListRefresh: undefined;
  thumbsNoteListUpdate: undefined;

  // A customer: his viewings, his record, follow-ups, reports and cooperation groups
  BandLookRefresh: undefined;
  /** Those on 首页 that still need something from him. */
  refreshRecLook: undefined;
  customerDetailsRefresh: undefined;
  followDetaisRefresh: undefined;
  reportRefreshList: undefined;
  updateCooperationList: undefined;

  // A chat contact, a lead of a package, one of the pool or a plan became a
  // customer; `closeTransfer`: the broker gave up making a chat contact one
  privateSuccess: { phones: readonly string[]; clueId: string; imUserId: string };
  refreshClueList: { type: 'ORDER'; clueId: string } | { type: 'COMPLAIN'; complaintNo: string } | undefined;
  refreshList: undefined;
  /** With the id of the lead. */
  poolLeadTaken: string;
  /** `opening` is that of the form, and tells which plan has asked for the customer. */
  planRefresh: PlanEntranceRecord & { orderId: string; isSavePlan?: boolean; opening?: number };
  closeTransfer: undefined;

  // Lead packages. The broker tapped: a package, "make a customer" of a lead, the
  // customer that a lead became, a complaint about a lead
  TapClueDetailButton: string;
  /** Also raised by a chat, with its contact. */
  TapCluePrivateButton: (PackageClueRecord & { imUserId?: undefined }) | ChatContactRecord;
  TapClueOrderDetailButton: string;
  TapClueComplain: LeadPackageRecord;

  // Tapped in a chat: "send houses", "phrases", "add a phrase", its settings, a
  // house that was sent, the contact's remark
  TapImRoomButton: { type: 'all' | 'collect' | (string & {}) };
  TapImCLButton: undefined;
  TapIMCLAddButton: Partial<Phrase> | undefined;
  TapImUserSetting: undefined;
  TapIMRoomCard: { roomId: string; leaseTypeEnum: CardKind };
  TapIMRemark: string | undefined;

  // A phrase was written for a chat, added to the list of phrases, or changed there;
  // a chat's contact got a new remark
  commonLanguage: WrittenPhrase;
  addCommonLanguage: WrittenPhrase;
  editCommonLanguage: WrittenPhrase;
  TitleChange: string;

  // Passed on to the web page of chats: houses were chosen, a contact became a customer
  selectHouse: readonly object[];
  transferSuccess: undefined;

  // Visitors: their list, the one who is open, his follow-ups, and the list from which several are chosen
  VisitorRefresh: undefined;
  VisitorDetailRefresh: undefined;
  FollowRefresh: undefined;
  BlackRefresh: undefined;

  // A viewing plan was saved.
  updatePlanDetails: undefined;

  // The broker has changed his business card.
  upWechatData: undefined;

  // Complaints: those that the broker filed, and those about him; the one that is open, and the appeal against it
  /** With `true` the list starts again at the top, where a new complaint stands. */
  complainRefresh: boolean | undefined;
  myComplainRefresh: undefined;
  complainDetailRefresh: undefined;
  complaintAppealRefresh: undefined;
};

type Payload<Name extends keyof AppEvents> = undefined extends AppEvents[Name]
  ? [payload?: AppEvents[Name]]
  : [payload: AppEvents[Name]];

const listeners = new Map<string, Set<(payload: never) => void>>();

export function emit<Name extends keyof AppEvents>(name: Name, ...[payload]: Payload<Name>) {
  emitNamed(name, payload);
}

/** Whether anybody listens for it now. */
export const isHeard = (name: keyof AppEvents) => listeners.has(name);

/** Returns the function that stops listening. */
export function listen<Name extends keyof AppEvents>(name: Name, hear: (payload: AppEvents[Name]) => void) {
  return listenNamed(name, hear);
}

/** Calls `hear` at each event of this name, as long as the component is shown. */
export function useAppEvent<Name extends keyof AppEvents>(
  name: Name,
  hear: (payload: AppEvents[Name]) => void,
) {
  const onEvent = useEffectEvent(hear);
  useEffect(() => listen(name, (payload) => onEvent(payload)), [name]);
}

/** For names made at run time: a picker's answer, an event of the phone. */
export function emitNamed(name: string, payload?: unknown) {
  // A copy, because a listener may stop itself or others while it runs.
  [...(listeners.get(name) ?? [])].forEach((hear) => hear(payload as never));
}

export function listenNamed<T>(name: string, hear: (payload: T) => void) {
  const group = listeners.get(name) ?? new Set();
  listeners.set(name, group.add(hear));
  return () => {
    group.delete(hear);
    // Each opened picker listens under a name of its own. Their empty groups would pile up.
    if (!group.size && listeners.get(name) === group) listeners.delete(name);
  };
}
