import type { Asked } from '../core/navigation/openPicker';
import type { Screens } from '../core/navigation/Screens';
import type { NotedHouse } from '../domain/notes/noteSections';
import type { RoomNoteRecord } from '../domain/notes/roomNotes';

/** The screens of this folder, with their parameters. */
export type SurveyNoteRoutes = {
  /** The house and its kind, and the note that was picked before. */
  NoteCheckBoxList: NotedHouse & {
    roomKivDetail: { roomNo: string };
    noteItem?: { roomNoteId?: string } | null;
  } & Asked<RoomNoteRecord>;

  /** Each record is one video. */
  VideoPlayModal: { fileData: readonly { accessoryUrl?: string | null }[] };
  AppointGuide: undefined;
};

export const screens: Screens<SurveyNoteRoutes> = {
  load: {
    NoteCheckBoxList: () => require('./notes/pick/NoteCheckBoxList').NoteCheckBoxList,
    VideoPlayModal: () => require('./surveys/VideoPlayModal').VideoPlayModal,
    AppointGuide: () => require('./surveys/AppointGuide').AppointGuide,
  },
  swipeBack: ['NoteCheckBoxList', 'VideoPlayModal', 'AppointGuide'],
  needs: {
    NoteCheckBoxList: ['roomKivDetail', 'event'],
    VideoPlayModal: ['fileData'],
  },
};
