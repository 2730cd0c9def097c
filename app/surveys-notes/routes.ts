import type { Screens } from '../core/navigation/Screens';

/** The screens of this folder, with their parameters. */
export type SurveyNoteRoutes = {
  /** Each record is one video. */
  VideoPlayModal: { fileData: readonly { accessoryUrl?: string | null }[] };
  AppointGuide: undefined;
};

export const surveyNoteScreens = {
  load: {
    VideoPlayModal: () => require('./surveys/VideoPlayModal').VideoPlayModal,
    AppointGuide: () => require('./surveys/AppointGuide').AppointGuide,
  },
  swipeBack: ['VideoPlayModal', 'AppointGuide'],
  needs: {
    VideoPlayModal: ['fileData'],
  },
} satisfies Screens<SurveyNoteRoutes>;
