/** Of a picture, in pixels */
export type PictureSize = { width: number; height: number };

/** Pictures are looked at on other phones, too. */
export const LEAST_WIDTH = 1080;
