import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';

/** The reason why brokers can't complain about this note now, if there is one. */
export const complaintObjection = async ({ roomNoteId }: RoomNoteRecord, house: { roomNo: string }) =>
  (await post(APIS.checkNoteVerify, { id: roomNoteId, name: house.roomNo }))
    ? '该笔记已被投诉，正在处理中'
    : undefined;
