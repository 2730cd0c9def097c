/*
 * Holds the share state of one recording and saves a change to it. A press first sets a local
 * wish, which the switch shows, and then posts it. A second request that reads the recordings is
 * there to find out whether the change arrived. The event emitted afterwards is one for which
 * `useFollowChanges` reloads.
 */
import { useState } from 'react';

import { emit } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { get, post } from '../../../core/http/request';
import { thenTell } from '../../../core/http/thenTell';
import { untilKnown } from '../../../core/http/untilKnown';
import { toastFailure } from '../../../core/toast';
import { listOf } from '../../../core/tool/arrays';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { RoomFollowRecord } from '../../../domain/houses/roomFollows';
import type { FollowSource } from './followSource';

/** More than a house ever gets. */
const recordings = { followInfoEnum: 'FOLLOW_AUDIO', pageSize: 100, currentPage: 1 } as const;

/** Whether other brokers may hear a recording. The switch moves at once, and back if the server refuses. */
export function useShareAudio(follow: RoomFollowRecord, source: FollowSource) {
  const { path, fields, roomId, hasShareRoom } = source;
  // Holds until the list is loaded again and brings a new record.
  const [wish, setWish] = useState<{ follow: RoomFollowRecord; isShared: boolean }>();
  const [isSaving, setIsSaving] = useState(false);
  // The record is compared by reference, not by id, so a reloaded copy of the same follow-up ends
  // the wish and its own `shareAudio` counts again.
  const isShared = wish?.follow === follow ? wish.isShared : !!follow.shareAudio;

  async function change(shareAudio: boolean) {
    if (isSaving) return;
    setWish({ follow, isShared: shareAudio });
    setIsSaving(true);
    sendBuryingPointAndSave('ROOM', 'ROOM_FOLLOW', 'SHARE_RECORDING', {
      房源ID: roomId,
      跟进id: follow.id,
      设置最终状态: shareAudio ? '共享' : '不共享',
    });
    try {
      const answer = post(APIS.changeShareAudio, { id: follow.id, shareAudio, hasShareRoom });
      const isChanged = async () => {
        const { items } = await get(path, { ...fields, ...recordings });
        // A missing `shareAudio` counts as not shared. If the follow-up isn't among the rows, the
        // change isn't confirmed.
        return listOf(items).some(({ id, shareAudio: isOn }) => id === follow.id && !!isOn === shareAudio);
      };
      await thenTell(untilKnown(answer, isChanged), () => emit('roomFollowInfoRefresh'));
    } catch (error) {
      // Without a wish the switch falls back to the value in the record.
      setWish(undefined);
      toastFailure(error);
    }
    setIsSaving(false);
  }

  return { isShared, change };
}
