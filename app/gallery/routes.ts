import type { Screens } from '../core/navigation/Screens';

export type GalleryRoutes = {
  /** Every shared piece in all its states; `section` opens one kind of them. */
  Gallery: { section?: string } | undefined;
};

export const galleryScreens = {
  load: {
    Gallery: () => require('./Gallery').Gallery,
  },
  swipeBack: [],
  needs: {},
} satisfies Screens<GalleryRoutes>;
