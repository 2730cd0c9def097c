import { useState } from 'react';

import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import { thenTell } from '../../core/http/thenTell';
import { sumOf } from '../../core/tool/numbers';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { HouseLease } from '../../domain/houses/houses';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import { recordChanged } from '../recordChanged';

/** The note after a press on its praise button. A second press takes the praise back. */
function praised(note: RoomNoteRecord): RoomNoteRecord {
  const isTaken = note.roomNoteCommentTypeEnum === 'PRAISE';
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

  async function send() {
    const sent = post(APIS.saveRoomNoteComment, { roomNoteId, roomNoteCommentTypeEnum: 'PRAISE' });
    setPraise({ of: note, shown: praised(shown) });
    try {
      await thenTell(sent, () => {
        recordChanged.house(house.leaseTypeEnum);
        emit('thumbsNoteListUpdate');
      });
    } catch (error) {
      setPraise({ of: note, shown });
      throw error;
    }
    void sendBuryingPointAndSave('ROOM', 'ROOM_NOTE', 'FABULOUS_ROOM_NOTE', { 笔记id: roomNoteId });
  }

  return { note: shown, praise: send };
}
