import { reloadNotes } from '../../business/notes/changeNotes';
import { APIS } from '../../core/http/apis';
import { needed } from '../../core/http/failures';
import { get } from '../../core/http/request';
import { loadPerson } from '../../core/session/person';
import type { DraftKey } from '../../core/storage/storageKeys';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { noteSections, noteTexts } from '../../domain/notes/noteSections';
import type { NoteTexts } from '../../domain/notes/roomNotes';
import { forgetDraft, loadDraft } from '../../widgets/forms/drafts/useDraft';

/** The stored texts, and a draft that was never saved. */
export type NoteOpening = { roomNoteId?: string; texts: NoteTexts; draft: NoteTexts | null };

export const draftOf = ({ roomId }: RoomRecord): DraftKey => `noteForm${roomId} `;

export async function loadNote(house: RoomRecord, pageType: 'ADD' | 'EDIT'): Promise<NoteOpening> {
  const note = pageType === 'EDIT' ? await loadOwn(house) : undefined;
  const texts = noteTexts(house, note ?? {});
  const draft = await loadDraft<NoteTexts>(draftOf(house));
  // A draft that equals the stored note was saved, though its answer was lost.
  const isOpen = !!draft && noteSections(house).some(({ field }) => draft[field] !== texts[field]);
  if (draft && !isOpen) await forgetDraft(draftOf(house));
  return { roomNoteId: note?.roomNoteId, texts, draft: isOpen ? draft : null };
}

/** The broker's stored texts. */
export const loadTexts = async (house: RoomRecord, signal: AbortSignal) =>
  noteTexts(house, await loadOwn(house, signal));

async function loadOwn({ roomNo, leaseTypeEnum }: RoomRecord, signal?: AbortSignal) {
  const { id: operatorId } = await loadPerson();
  const note = await get(APIS.selectRoomNoteCollect, { roomNo, operatorId }, signal);
  // A leader has deleted the note. The list that still shows it has to reload.
  if (!note) reloadNotes(leaseTypeEnum);
  return needed(note, '该笔记已被删除');
}
