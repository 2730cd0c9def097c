/** In pixels. */
export type PictureSize = { width: number; height: number };

/** The least width of a picture, because it may be seen on phones with more pixels. */
export const LEAST_WIDTH = 1080;
