import type { RoomListRecord, ShareRoomListRecord } from '../houses/houseRecords.ts';

/** How far a plan has come, in the words that brokers read. Brokers do not see a difference between the first two. */
export const planStatuses = {
  CREATE: '客户未查看',
  SEND: '客户未查看',
  LOOK: '客户已查看',
  ORDER: '客户已确认',
};
export type PlanStatus = keyof typeof planStatuses;

/** The kind of rooms that a plan holds. Only stored plans hold shared offices alone. */
export const businessLeaseTypes = {
  BUILDING_RENT: '写字楼租',
  BUILDING_SALE: '写字楼售',
  SHOP_RENT: '商铺租',
  SHOP_SALE: '商铺售',
  SHARE: '共享办公',
};
export type BusinessLeaseType = keyof typeof businessLeaseTypes;

/** What a plan adds to each of its rooms. */
type Recommendation = {
  /** The customer wants to see it. */
  isOrder: boolean;
  /** Why the broker recommends it, at most 15 characters */
  reason: string | null;
};

export type PlanHouse = RoomListRecord &
  Recommendation & { roomStatusEnum?: string; shareRoomId?: undefined };
type PlanShareRoom = ShareRoomListRecord & Recommendation & { websiteName: string; roomId?: undefined };
export type PlanRoom = PlanHouse | PlanShareRoom;

/** Houses and shared offices have ids of their own, no two of which are the same. */
export const planRoomId = (room: PlanRoom) => room.roomId ?? room.shareRoomId;

/** What can be looked for to narrow the rooms of a plan: a building, one of its towers or a shared office. */
export type RoomSuggestion = {
  typeEnum: 'GARDEN' | 'BUILDING' | 'WEBSITE';
  gardenId: string;
  gardenName: string;
  buildingId: string | null;
  buildingName: string | null;
  websiteId: string | null;
  websiteName: string | null;
  regionName: string | null;
};

/** A plan holds no more rooms than that. */
export const MOST_PLAN_ROOMS = 25;

/** The rooms that a broker recommends to a customer, which brokers call 看房方案. An order has one or none. */
export type ViewingPlanRecord = {
  id: string;
  orderId: string;
  planTitle: string;
  planStatus: PlanStatus;
  businessLeaseTypeEnum: BusinessLeaseType;
  customerDemand: string | null;
  updateTime: number;
  updateTimeDesc: string;
  /** In the plan's order */
  roomList: readonly PlanRoom[];
};
