export type GalleryRoutes = {
  /** Every shared piece in all its states; `section` opens one kind of them. */
  Gallery: { section?: string } | undefined;
};

export const galleryScreens = {
  Gallery: () => require('./Gallery').Gallery,
};
