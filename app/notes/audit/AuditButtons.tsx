import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { changeNotes } from '../../business/notes/changeNotes';
import { APIS } from '../../core/http/apis';
import { Explained, Refused } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { closeRoute } from '../../core/navigation/navigation';
import { globalToast } from '../../core/toast';
import { useWork } from '../../core/useWork';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import type { Sent } from '../../domain/replies/replies';
import { LoadingOverlay } from '../../widgets/dialogs/LoadingOverlay';
import { useBusy } from '../../widgets/dialogs/useBusy';
import { FooterButtons } from '../../widgets/forms/page/FooterButtons';
import { ReasonPromptDialog } from '../../widgets/forms/reasons/ReasonPromptDialog';

/** The server's status if somebody else has decided, or the writer has changed the note meanwhile. */
const TOO_LATE = 'G1090';

export function AuditButtons({ note }: { note: RoomNoteRecord }) {
  const { key } = useRoute();
  const { isBusy, whileBusy, onCancel } = useBusy();
  const work = useWork();
  const [isAsking, setIsAsking] = useState(false);
  const { roomNoteId, updateTime, leaseTypeEnum, status } = note;

  const close = () => closeRoute(key);
  async function decide(decision: 'PASS' | 'REJECT', signal: AbortSignal, rejectReason?: string) {
    const answer: Sent<typeof APIS.auditRoomNote> = {
      roomNoteId,
      updateTime,
      rejectReason,
      roomNoteStatusEnum: decision,
    };
    try {
      const isDone = await changeNotes(leaseTypeEnum ?? 'RENT', post(APIS.auditRoomNote, answer, signal));
      if (!isDone) throw new Explained('操作失败');
    } catch (error) {
      if (error instanceof Refused && error.status === TOO_LATE) close();
      throw error;
    }
    globalToast.show('提交成功');
    close();
  }

  return (
    <>
      <FooterButtons
        buttons={[
          { text: '通过', onPress: () => void work(() => whileBusy((signal) => decide('PASS', signal))) },
          {
            text: '不通过',
            isRefusal: true,
            onPress: () =>
              status === 'PASS' || status === 'REJECT'
                ? globalToast.show('该房源笔记已经被审核')
                : setIsAsking(true),
          },
        ]}
      />
      <ReasonPromptDialog
        visible={isAsking}
        title="不通过原因"
        placeholder="请填写审核不通过原因"
        maxLength={100}
        subject={roomNoteId}
        onConfirm={(reason, signal) => decide('REJECT', signal, reason)}
        onCancel={() => setIsAsking(false)}
      />
      <LoadingOverlay visible={isBusy} onCancel={onCancel} />
    </>
  );
}
