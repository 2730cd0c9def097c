import type { Nullable } from '../nullable.ts';
import type { RoomRecord } from './roomRecord.ts';

/** A broker's note about a house, or a recorded call. */
export type RoomFollowRecord = { id: string } & Nullable<{
  followInfo: string;
  /** Set only for recorded calls. */
  audioFileUrl: string;
  /** Whether other brokers may hear the recording. */
  shareAudio: boolean;
  /** The owner called, not the broker. */
  callBackAudio: boolean;
  /** The contact who was called. */
  contactName: string;
  phone: string;
  createOperatorId: string;
  createOperatorName: string;
  peopleOrgName: string;
  peoplePositionName: string;
  createTime: number;
  createTimeDesc: string;

  /** For shared offices the server sends the text and the writer's team under these names. */
  info: string;
  creator: string;
}>;

export type FollowedHouse = Pick<RoomRecord, 'roomId' | 'roomNo' | 'expandId' | 'dutyMaintainerVOS'> & {
  shareRoomId?: null;
};

/** What a follow-up is about: a house, or a product of a shared office. */
export type Followed = FollowedHouse | { shareRoomId: string };

export const followerKinds = ['经纪人', '商务经理', '品质'] as const;
