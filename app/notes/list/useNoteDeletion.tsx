import { useRef, useState } from 'react';

import { changeNotes } from '../../business/notes/changeNotes';
import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import { useRights } from '../../core/session/permissions';
import { globalToast } from '../../core/toast';
import { beginUsage } from '../../core/usage';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import { confirm } from '../../widgets/dialogs/confirm';
import { LoadingOverlay } from '../../widgets/dialogs/LoadingOverlay';
import { useBusy } from '../../widgets/dialogs/useBusy';
import { ReasonPromptDialog } from '../../widgets/forms/reasons/ReasonPromptDialog';

/**
 * Brokers can delete their own note. With the right `ROOM_NOTE_DELETE` they can delete any note, but have to
 * give a reason.
 */
export function useNoteDeletion({ leaseTypeEnum }: RoomRecord) {
  const { holds } = useRights();
  const needsReason = holds('ROOM_NOTE_DELETE');
  const [note, setNote] = useState<RoomNoteRecord>();
  const [isAsking, setIsAsking] = useState(false);
  const { isBusy, whileBusy, onCancel } = useBusy();
  const endUsage = useRef<ReturnType<typeof beginUsage>>(undefined);

  async function remove({ roomNoteId, itself }: RoomNoteRecord, reasonDesc?: string, signal?: AbortSignal) {
    const path = itself ? APIS.deleteRoomNoteOfSelf : APIS.deleteRoomNote;
    try {
      await changeNotes(leaseTypeEnum, post(path, { roomNoteId, leaseTypeEnum, reasonDesc }, signal));
    } catch (error) {
      endUsage.current?.({ 笔记id: roomNoteId, 操作结果: '失败' });
      throw error;
    }
    setIsAsking(false);
    globalToast.show('删除成功', 2000);
    endUsage.current?.({ 笔记id: roomNoteId, 操作结果: '成功' });
  }

  return {
    canDelete: ({ itself }: RoomNoteRecord) => !!itself || needsReason,
    async ask(asked: RoomNoteRecord) {
      endUsage.current = beginUsage('ROOM', 'ROOM_NOTE', 'DELETE_ROOM_NOTE');
      if (!needsReason) {
        const isSure = await confirm({ title: '你确定删除这个笔记吗？' });
        return isSure && whileBusy((signal) => remove(asked, undefined, signal));
      }
      setNote(asked);
      setIsAsking(true);
    },
    dialog: (
      <>
        <ReasonPromptDialog
          visible={isAsking}
          title="确定删除笔记"
          placeholder="请输入原因"
          maxLength={200}
          subject={note?.roomNoteId ?? ''}
          onConfirm={(reason, signal) => remove(note!, reason, signal)}
          onCancel={() => {
            setIsAsking(false);
            endUsage.current?.({ 操作结果: '取消' });
          }}
        />
        <LoadingOverlay visible={isBusy} onCancel={onCancel} />
      </>
    ),
  };
}
