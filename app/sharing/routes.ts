import type { Screens } from '../core/navigation/Screens';
import type { Sharing } from '../domain/sharing';

export type SharingRoutes = {
  PosterList: Sharing;
  /** `posterUrls` are the names of all designs, `posterIndex` says which of them is made. */
  MakePoster: Sharing & { posterIndex: number; posterUrls: string[] };
};

export const sharingScreens = {
  load: {
    PosterList: () => require('./posters/PosterList').PosterList,
    MakePoster: () => require('./posters/MakePoster').MakePoster,
  },
  swipeBack: ['PosterList', 'MakePoster'],
} satisfies Screens<SharingRoutes>;
