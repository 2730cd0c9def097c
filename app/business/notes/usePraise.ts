import { useRef, useState } from 'react';

import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { mayBeStored } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import { thenTell } from '../../core/http/thenTell';
import { untilKnown } from '../../core/http/untilKnown';
import { sumOf } from '../../core/tool/numbers';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { HouseLease } from '../../domain/houses/houses';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import { recordChanged } from '../recordChanged';

const isPraised = (note: RoomNoteRecord | null) => note?.roomNoteCommentTypeEnum === 'PRAISE';

/** The note after a press on its praise button. A second press takes the praise back. */
function praised(note: RoomNoteRecord): RoomNoteRecord {
  const isTaken = isPraised(note);
  return {
    ...note,
    praiseAmount: Math.max(sumOf([note.praiseAmount, isTaken ? -1 : 1]), 0),
    roomNoteCommentTypeEnum: isTaken ? null : 'PRAISE',
  };
}

/** Shows the praise before the server has answered, which can take seconds. */
export function usePraise({ note, house }: { note: RoomNoteRecord; house: { leaseTypeEnum: HouseLease } }) {
  const [praise, setPraise] = useState({ of: note, shown: note });
  const shown = praise.of === note ? praise.shown : note;
  const { roomNoteId } = note;
  /** The last press got no answer that tells whether it has counted. */
  const isInDoubt = useRef(false);

  async function send() {
    const next = praised(shown);
    setPraise({ of: note, shown: next });
    const isDone = async () =>
      isPraised(await get(APIS.selectRoomNoteCollect, { roomNoteId })) === isPraised(next);
    async function turn() {
      // The same request praises a note and takes that back.
      if (isInDoubt.current && (await isDone())) return;
      const press = { roomNoteId, roomNoteCommentTypeEnum: 'PRAISE' } as const;
      await untilKnown(post(APIS.saveRoomNoteComment, press), isDone);
    }
    try {
      await thenTell(turn(), () => {
        recordChanged.house(house.leaseTypeEnum);
        emit('thumbsNoteListUpdate');
      });
      isInDoubt.current = false;
    } catch (error) {
      isInDoubt.current ||= mayBeStored(error);
      setPraise({ of: note, shown });
      throw error;
    }
    sendBuryingPointAndSave('ROOM', 'ROOM_NOTE', 'FABULOUS_ROOM_NOTE', { 笔记id: roomNoteId });
  }

  return { note: shown, praise: send };
}
