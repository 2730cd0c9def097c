/*
 * Declares the screens for sharing: what parameters each takes, how its code is loaded, whether a
 * swipe closes it and which parameters are checked. A new screen needs its entry in the type as
 * well as in the object below, under the same name.
 */
import type { Screens } from '../core/navigation/Screens';
import type { SharedPicture, Sharing } from '../domain/sharing';

/**
 * Screens that build on `Sharing` take its fields side by side with their own, and split them
 * again with a rest pattern. `EditPuzzle` and `Toucha` only show pictures and get no `Sharing`.
 */
export type SharingRoutes = {
  PosterList: Sharing;
  /** `posterUrls` are the names of all designs, `posterIndex` is the chosen one. */
  MakePoster: Sharing & { posterIndex: number; posterUrls: string[] };
  PuzzleList: Sharing;
  MultiList: Sharing;
  /** `selectPic` are up to nine photos in the broker's order. */
  MakePuzzle: Sharing & { selectPic: readonly SharedPicture[] };
  /**
   * `EditPuzzle` has layouts for one to five photos.
   */
  EditPuzzle: { selectPic: readonly SharedPicture[]; title?: string };
  Toucha: { uri: string };
};

export const screens: Screens<SharingRoutes> = {
  load: {
    // The `require` stands inside a function, so a screen's module is first run when the screen is
    // loaded, not when this list is.
    PosterList: () => require('./posters/PosterList').PosterList,
    MakePoster: () => require('./posters/MakePoster').MakePoster,
    PuzzleList: () => require('./photos/PuzzleList').PuzzleList,
    MultiList: () => require('./photos/MultiList').MultiList,
    MakePuzzle: () => require('./puzzles/MakePuzzle').MakePuzzle,
    EditPuzzle: () => require('./puzzles/EditPuzzle').EditPuzzle,
    Toucha: () => require('./puzzles/Toucha').Toucha,
  },
  swipeBack: ['PosterList', 'MakePoster', 'PuzzleList', 'MultiList', 'MakePuzzle', 'EditPuzzle'],
  needs: {
    PosterList: { sharePageType: true, shareData: true, personInfo: false, wechatCard: false },
    MakePoster: {
      sharePageType: true,
      shareData: true,
      posterUrls: true,
      personInfo: false,
      posterIndex: false,
      wechatCard: false,
    },
    PuzzleList: { sharePageType: true, shareData: true, personInfo: false, wechatCard: false },
    MultiList: { sharePageType: true, shareData: true, personInfo: false, wechatCard: false },
    MakePuzzle: {
      sharePageType: true,
      shareData: true,
      selectPic: true,
      personInfo: false,
      wechatCard: false,
    },
    EditPuzzle: { selectPic: true },
    Toucha: { uri: true },
  },
};
