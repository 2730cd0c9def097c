import type { Told } from '../told.ts';
import type { RoomRecord } from './roomRecord.ts';

/** What a broker wrote about a house, or a call about it that was recorded. */
export type RoomFollowRecord = { id: string } & Told<{
  followInfo: string;
  /** Empty unless it is a recorded call. */
  audioFileUrl: string;
  /** Others may hear the recording, too. */
  shareAudio: boolean;
  /** It was the owner who called. */
  callBackAudio: boolean;
  /** Who was called. */
  contactName: string;
  phone: string;
  createOperatorId: string;
  createOperatorName: string;
  peopleOrgName: string;
  peoplePositionName: string;
  createTime: number;
  createTimeDesc: string;

  /** About shared offices the server has other names for the text and for the writer's team. */
  info: string;
  creator: string;
}>;

export type FollowedHouse = Pick<RoomRecord, 'roomId' | 'roomNo' | 'expandId' | 'dutyMaintainerVOS'>;

/** What is followed up: a house, or a shared office. */
export type Followed = FollowedHouse | { shareRoomId: string };

export const followerKinds = ['经纪人', '商务经理', '品质'] as const;
