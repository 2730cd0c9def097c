import type { RoomListRecord, ShareRoomListRecord } from '../houses/houseRecords.ts';

/** The status of a plan. For brokers the first two mean the same. */
export const planStatuses = {
  CREATE: '客户未查看',
  SEND: '客户未查看',
  LOOK: '客户已查看',
  ORDER: '客户已确认',
};
export type PlanStatus = keyof typeof planStatuses;

/** The kind of rooms in a plan. Only stored plans can have SHARE. */
export const businessLeaseTypes = {
  BUILDING_RENT: '写字楼租',
  BUILDING_SALE: '写字楼售',
  SHOP_RENT: '商铺租',
  SHOP_SALE: '商铺售',
  SHARE: '共享办公',
};
export type BusinessLeaseType = keyof typeof businessLeaseTypes;

/** What a plan stores for each of its rooms. */
type Recommendation = {
  /** The customer wants to see it. */
  isOrder: boolean;
  /** Why the broker recommends it, in at most 15 characters. */
  reason: string | null;
};

export type PlanHouse = RoomListRecord & Recommendation & { roomStatusEnum?: string };
type PlanShareRoom = ShareRoomListRecord & Recommendation & { websiteName: string };
export type PlanRoom = PlanHouse | PlanShareRoom;

/** Houses and products never have the same id. */
export const planRoomId = (room: PlanRoom) => room.roomId ?? room.shareRoomId;

/** A search result by which the rooms for a plan can be filtered: a building, a tower or an outlet. */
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

export const MOST_PLAN_ROOMS = 25;

/**
 * The rooms that a broker recommends to a customer (看房方案). A customer has one plan at most. It is asked for by
 * his id and doesn't repeat it.
 */
export type ViewingPlanRecord = {
  id: string;
  planTitle: string;
  planStatus: PlanStatus;
  businessLeaseTypeEnum: BusinessLeaseType;
  updateTime: number;
  updateTimeDesc: string;
  /** In the order that the broker has chosen. */
  roomList: readonly PlanRoom[];
};
