/*
 * Turns the two kinds of follow-ups into one object with the same keys, so that screens can load,
 * save and announce them without asking which kind they have. A `shareRoomId` decides between the
 * two. The paths and fields feed the requests, and `changed` names the event to which
 * `useFollowChanges` listens.
 */
import { useAppEvent } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { push } from '../../../core/navigation/navigation';
import type { Followed, RoomFollowRecord } from '../../../domain/houses/roomFollows';
import { useRecord } from '../../../widgets/details/useRecord';

/** Requests, events and texts for the follow-ups of houses or of shared offices. */
export function followSource(followed: Followed) {
  // Null and undefined both mean a house. An id of 0 would still count as a shared office.
  if (followed.shareRoomId != null) {
    const { shareRoomId } = followed;
    return {
      path: APIS.pageShareRoomFollow,
      fields: { shareRoomId },
      savePath: APIS.saveShareRoomFollowInfo,
      bodyOf: (info: string) => ({ info, shareRoomId }),
      /** The event after a new follow-up. */
      changed: 'ShareRoomFollowRefresh',
      emptyText: '请输入跟进信息',
      usage: { 房源ID: shareRoomId },
      roomId: shareRoomId,
      hasShareRoom: true,
      openAll: () => push('ShareFollow', { shareRoomId, entrance: 'more' }),
    } as const;
  }
  const { roomId, roomNo, expandId, dutyMaintainerVOS } = followed;
  return {
    path: APIS.pageRoomFollowInfo,
    fields: { roomId, roomNo, specialForAudit: true },
    savePath: APIS.saveRoomFollowInfo,
    bodyOf: (followInfo: string) => ({ followInfo, roomId, roomNo }),
    changed: 'roomFollowInfoRefresh',
    emptyText: '请输入跟进',
    usage: { 房源ID: roomId, 房源编号: roomNo },
    roomId,
    hasShareRoom: undefined,
    openAll: () => push('houseFollow', { roomId, roomNo, expandId, dutyMaintainerVOS }),
  } as const;
}

/**
 * A union of the two constant objects. A key used by every screen has to be in both, which is why
 * the house lists `hasShareRoom` as undefined.
 */
export type FollowSource = ReturnType<typeof followSource>;

export const useLatestFollows = ({ path, fields }: FollowSource) =>
  useRecord(path, { ...fields, pageSize: 20, currentPage: 1 });

/** The writer's role for the house, or "". */
export function writerRole({ createOperatorId: writer }: RoomFollowRecord, followed: Followed) {
  // Without this check a missing writer would equal a missing `expandId` and get a role. Someone
  // who is both `expandId` and a maintainer gets the first label.
  if (!writer || followed.shareRoomId != null) return '';
  if (writer === followed.expandId) return '(拓房人)';
  return followed.dutyMaintainerVOS?.some(({ maintainerId }) => maintainerId === writer) ? '(维护人)' : '';
}

/** Calls `reload` when a follow-up of any house was written or shared. */
export function useFollowChanges(reload: () => void) {
  useAppEvent('roomFollowInfoRefresh', reload);
  useAppEvent('ShareRoomFollowRefresh', reload);
}
