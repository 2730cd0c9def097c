import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { needed } from '../../core/http/failures';
import { get } from '../../core/http/request';
import { loadPerson } from '../../core/session/person';
import { sameMeaning } from '../../core/tool/sameMeaning';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { noteTexts } from '../../domain/notes/noteSections';
import type { NoteTexts } from '../../domain/notes/roomNotes';

/** The note as it is stored. A new one has no id yet. */
export type NoteOpening = { roomNoteId?: string; texts: NoteTexts };

export async function loadNote(house: RoomRecord, pageType: 'ADD' | 'EDIT'): Promise<NoteOpening> {
  const note = pageType === 'EDIT' ? await loadOwn(house) : undefined;
  return { roomNoteId: note?.roomNoteId, texts: noteTexts(house, note ?? {}) };
}

/** The broker's stored texts. */
export const loadTexts = async (house: RoomRecord, signal: AbortSignal) =>
  noteTexts(house, await loadOwn(house, signal));

async function getOwn({ roomNo }: RoomRecord, signal?: AbortSignal) {
  const { id: operatorId } = await loadPerson();
  return get(APIS.selectRoomNoteCollect, { roomNo, operatorId }, signal);
}

/** The id of the broker's note, if it says this. */
export async function findOwn(house: RoomRecord, texts: NoteTexts, signal: AbortSignal) {
  const note = await getOwn(house, signal);
  return note && sameMeaning(noteTexts(house, note), noteTexts(house, texts)) ? note.roomNoteId : undefined;
}

async function loadOwn(house: RoomRecord, signal?: AbortSignal) {
  const note = await getOwn(house, signal);
  // A leader has deleted the note. The list that still shows it has to reload.
  if (!note) recordChanged.note(house.leaseTypeEnum);
  return needed(note, '该笔记已被删除');
}
