import { useState } from 'react';

import { emit } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { post } from '../../../core/http/request';
import { thenTell } from '../../../core/http/thenTell';
import { toastFailure } from '../../../core/toast';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { RoomFollowRecord } from '../../../domain/houses/roomFollows';
import type { FollowSource } from './followSource';

/** Whether other brokers may hear a recording. The switch moves at once, and back if the server refuses. */
export function useShareAudio(follow: RoomFollowRecord, { roomId, hasShareRoom }: FollowSource) {
  // Holds until the list is loaded again and brings a new record.
  const [wish, setWish] = useState<{ follow: RoomFollowRecord; isShared: boolean }>();
  const [isSaving, setIsSaving] = useState(false);
  const isShared = wish?.follow === follow ? wish.isShared : !!follow.shareAudio;

  async function change(shareAudio: boolean) {
    if (isSaving) return;
    setWish({ follow, isShared: shareAudio });
    setIsSaving(true);
    void sendBuryingPointAndSave('ROOM', 'ROOM_FOLLOW', 'SHARE_RECORDING', {
      房源ID: roomId,
      跟进id: follow.id,
      设置最终状态: shareAudio ? '共享' : '不共享',
    });
    try {
      const answer = post(APIS.changeShareAudio, { id: follow.id, shareAudio, hasShareRoom });
      await thenTell(answer, () => emit('roomFollowInfoRefresh'));
    } catch (error) {
      setWish(undefined);
      toastFailure(error);
    }
    setIsSaving(false);
  }

  return { isShared, change };
}
