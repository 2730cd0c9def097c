/*
 * Deletes a note along one of two paths, chosen by whether the broker holds `ROOM_NOTE_DELETE`.
 * Without the right, `ask` hands a plain question to `useChange`; with it, `ask` opens a dialog
 * that collects a reason. Both paths end in `remove`, which posts the request and ends the usage
 * record that `ask` began. The caller has to render `dialog`, or the second path shows nothing.
 */
import { useState } from 'react';

import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import { useRights } from '../../core/session/permissions';
import { beginUsage } from '../../core/usage';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { noteName, type RoomNoteRecord } from '../../domain/notes/roomNotes';
import { useChange } from '../../widgets/changes/useChange';
import { ReasonPromptDialog } from '../../widgets/forms/reasons/ReasonPromptDialog';

type Asked = { note: RoomNoteRecord; endUsage: ReturnType<typeof beginUsage> };

/**
 * Brokers can delete their own note. With the right `ROOM_NOTE_DELETE` they can delete any note, but have to
 * give a reason.
 */
export function useNoteDeletion({ leaseTypeEnum }: RoomRecord) {
  const { holds } = useRights();
  // `ask` looks at this flag alone, so a broker with the right gives a reason even for his own
  // note.
  const needsReason = holds('ROOM_NOTE_DELETE');
  // Stays set when `open` is cleared, so the hidden dialog still has the name and id of its note.
  const [asked, setAsked] = useState<Asked>();
  /** The note whose dialog is open. */
  const [open, setOpen] = useState<Asked>();
  const change = useChange();

  // `itself` picks the endpoint, not the right: a holder of the right still deletes his own note
  // through `deleteRoomNoteOfSelf`, with the reason sent along.
  async function remove({ note, endUsage }: Asked, signal: AbortSignal, reasonDesc?: string) {
    const { roomNoteId, itself } = note;
    const path = itself ? APIS.deleteRoomNoteOfSelf : APIS.deleteRoomNote;
    const removal = post(path, { roomNoteId, leaseTypeEnum, reasonDesc }, signal);
    const end = (result: string) => endUsage({ 笔记id: roomNoteId, 操作结果: result });
    // This branch handles success and failure alike, so it never rejects on account of the
    // request. A failure still reaches the caller through the `await` below.
    removal.then(
      () => end('成功'),
      () => end('失败'),
    );
    await removal;
  }
  const removed = {
    doneText: '删除成功',
    // Used by both paths, so other screens get the same news however the note was deleted.
    tellOthers: () => recordChanged.note(leaseTypeEnum),
  };

  return {
    canDelete: ({ itself }: RoomNoteRecord) => !!itself || needsReason,
    async ask(note: RoomNoteRecord) {
      const next = { note, endUsage: beginUsage('ROOM', 'ROOM_NOTE', 'DELETE_ROOM_NOTE') };
      if (!needsReason) {
        return change({
          ...removed,
          about: noteName(note),
          record: `note ${note.roomNoteId}`,
          act: 'delete',
          question: { title: '你确定删除这个笔记吗？' },
          send: (signal) => remove(next, signal),
        });
      }
      // Both states get the same object, because `onDone` compares them by identity. Asking again,
      // even about the same note, makes a new object.
      setAsked(next);
      setOpen(next);
    },
    dialog: (
      <ReasonPromptDialog
        {...removed}
        about={asked && noteName(asked.note)}
        visible={!!open}
        title="确定删除笔记"
        placeholder="请输入原因"
        maxLength={200}
        subject={asked?.note.roomNoteId ?? ''}
        onConfirm={(reason, signal) => remove(asked!, signal, reason)}
        // By then he may be writing why another note has to go.
        onDone={() => setOpen((now) => (now === asked ? undefined : now))}
        onCancel={() => {
          setOpen(undefined);
          asked?.endUsage({ 操作结果: '取消' });
        }}
      />
    ),
  };
}
