/*
 * Sends a leader's verdict on a note from two footer buttons. Both verdicts share one request
 * builder and one set of outcome options: a pass goes out at once through the change hook, while a
 * refusal first opens a dialog and goes out with the reason typed there. The only state kept here
 * is whether that dialog is open.
 */
import { useState } from 'react';

import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { Refused } from '../../core/http/failures';
import { insist } from '../../core/http/request';
import { globalToast } from '../../core/toast';
import { noteName, type RoomNoteRecord } from '../../domain/notes/roomNotes';
import { useChange } from '../../widgets/changes/useChange';
import { FooterButtons } from '../../widgets/forms/page/FooterButtons';
import { ReasonPromptDialog } from '../../widgets/forms/reasons/ReasonPromptDialog';

/** The server's status if somebody else has decided, or the writer has changed the note meanwhile. */
const TOO_LATE = 'G1090';

export function AuditButtons({ note }: { note: RoomNoteRecord }) {
  const change = useChange();
  const [isAsking, setIsAsking] = useState(false);
  const { roomNoteId, updateTime, leaseTypeEnum, status } = note;

  // The record's updateTime goes along, so the request says which state of the note was judged. A
  // pass leaves rejectReason undefined, and JSON leaves such a key out.
  const decide = (roomNoteStatusEnum: 'PASS' | 'REJECT', signal: AbortSignal, rejectReason?: string) => {
    const decision = { roomNoteId, updateTime, rejectReason, roomNoteStatusEnum };
    return insist('post', APIS.auditRoomNote, decision, '操作失败', signal);
  };
  const decided = {
    about: noteName(note),
    doneText: '提交成功',
    // A note without a lease type is announced as a rental.
    tellOthers: () => recordChanged.note(leaseTypeEnum ?? 'RENT'),
    closes: true,
    // Only a refusal by the server with this status counts. Other failures, such as a timeout,
    // give false.
    ends: (error: unknown) => error instanceof Refused && error.status === TOO_LATE,
  };
  const pass = () =>
    change({
      ...decided,
      record: `note ${roomNoteId}`,
      act: 'pass',
      send: (signal) => decide('PASS', signal),
    });

  return (
    <>
      <FooterButtons
        buttons={[
          { text: '通过', onPress: () => void pass() },
          {
            text: '不通过',
            isRefusal: true,
            // The status is the one loaded with the note. If it already holds a verdict, the
            // dialog stays shut and no reason is typed in vain.
            onPress: () =>
              status === 'PASS' || status === 'REJECT'
                ? globalToast.show('该房源笔记已经被审核')
                : setIsAsking(true),
          },
        ]}
      />
      <ReasonPromptDialog
        {...decided}
        visible={isAsking}
        title="不通过原因"
        placeholder="请填写审核不通过原因"
        maxLength={100}
        subject={roomNoteId}
        onConfirm={(reason, signal) => decide('REJECT', signal, reason)}
        onCancel={() => setIsAsking(false)}
      />
    </>
  );
}
