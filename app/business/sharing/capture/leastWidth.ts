/** In pixels. Pictures are looked at on other phones, too. */
export const LEAST_WIDTH = 1080;
