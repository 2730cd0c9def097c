import type { Screens } from '../core/navigation/Screens';

export type GalleryRoutes = {
  /** `section` opens one kind of samples. */
  Gallery: { section?: string } | undefined;
};

export const screens: Screens<GalleryRoutes> = {
  load: {
    Gallery: () => require('./Gallery').Gallery,
  },
  swipeBack: [],
  needs: {},
};
