import type { Screens } from '../core/navigation/Screens';
import type { Sharing } from '../domain/sharing';

export type SharingRoutes = {
  PosterList: Sharing;
  /** `posterUrls` are the names of all designs, `posterIndex` says which of them is made. */
  MakePoster: Sharing & { posterIndex: number; posterUrls: string[] };
  PuzzleList: Sharing;
  MultiList: Sharing;
};

export const sharingScreens = {
  load: {
    PosterList: () => require('./posters/PosterList').PosterList,
    MakePoster: () => require('./posters/MakePoster').MakePoster,
    PuzzleList: () => require('./photos/PuzzleList').PuzzleList,
    MultiList: () => require('./photos/MultiList').MultiList,
  },
  swipeBack: ['PosterList', 'MakePoster', 'PuzzleList', 'MultiList'],
} satisfies Screens<SharingRoutes>;
