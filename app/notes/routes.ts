/*
 * Declares the note screens twice over: `NoteRoutes` types the parameters of each, and `screens`
 * tells the navigation how to load them and what they need. A new screen has to be entered in
 * both, under the same name.
 */
import type { Asked } from '../core/navigation/openPicker';
import type { Screens } from '../core/navigation/Screens';
import type { RoomRecord } from '../domain/houses/roomRecord';
import type { NotedHouse } from '../domain/notes/noteSections';
import type { NoteField, NoteTexts, RoomNoteRecord } from '../domain/notes/roomNotes';

/**
 * Routes with `Asked` give something back to the screen that opened them: `NoteFormItem` a field
 * with its text, `NoteCheckBoxList` a whole note.
 */
export type NoteRoutes = {
  NoteList: { roomKivDetail: RoomRecord };
  NoteForm: { roomKivDetail: RoomRecord; pageType: 'ADD' | 'EDIT' };
  /** A section of a note: its field, the allowed length and the text so far. */
  NoteFormItem: {
    roomId: string;
    title: string;
    type: NoteField;
    size: number;
    minSize?: number;
    inputed?: string;
    placeholderText: string;
  } & Asked<{ type: NoteField; name: string }>;
  NotePreview: NotedHouse & { noteForm: NoteTexts };
  NoteExamine: { roomId: string; roomNoteId: string };
  /** The house and the note that was picked before. */
  NoteCheckBoxList: NotedHouse & {
    roomKivDetail: { roomNo: string };
    /**
     * May be left out, null or without an id. The picker then starts with no chosen id.
     */
    noteItem?: { roomNoteId?: string } | null;
  } & Asked<RoomNoteRecord>;
};

/**
 * Each `require` sits in a function, so a screen's module is loaded when its function is called
 * and not along with this table. `needs` leaves out parameters that may be missing, such as
 * `minSize`, `inputed` and `noteItem`.
 */
export const screens: Screens<NoteRoutes> = {
  load: {
    NoteList: () => require('./list/NoteList').NoteList,
    NoteForm: () => require('./form/NoteForm').NoteForm,
    NoteFormItem: () => require('./form/NoteFormItem').NoteFormItem,
    NotePreview: () => require('./form/NotePreview').NotePreview,
    NoteExamine: () => require('./audit/NoteExamine').NoteExamine,
    NoteCheckBoxList: () => require('./pick/NoteCheckBoxList').NoteCheckBoxList,
  },
  swipeBack: ['NoteList', 'NoteForm', 'NoteFormItem', 'NotePreview', 'NoteExamine', 'NoteCheckBoxList'],
  needs: {
    NoteList: { roomKivDetail: true },
    NoteForm: { roomKivDetail: true, pageType: true },
    NoteFormItem: { roomId: true, title: true, type: true, size: true, placeholderText: true, event: true },
    NotePreview: { noteForm: true },
    NoteExamine: { roomId: true, roomNoteId: true },
    NoteCheckBoxList: { roomKivDetail: true, event: true },
  },
};
