import type { Screens } from '../core/navigation/Screens';

export type GalleryRoutes = {
  /** Every shared piece in all its states; `section` opens one kind of them. */
  Gallery: { section?: string } | undefined;
};

export const screens: Screens<GalleryRoutes> = {
  load: {
    Gallery: () => require('./Gallery').Gallery,
  },
  swipeBack: [],
  needs: {},
};
