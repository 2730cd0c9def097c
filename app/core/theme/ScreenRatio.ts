import { screen } from '../native/metrics';
import { isIOS } from '../native/platform';

const IPHONE6_WIDTH = 375;
const IPHONE6_HEIGHT = 667;
const HEIGHT_RATIO = screen.height / IPHONE6_HEIGHT;

/**
 * The window's width as a share of 375 points, at most 1. Multiply sizes by it
 * that would leave too little room beside them on narrow phones.
 */
export const NARROWNESS = Math.min(screen.width / IPHONE6_WIDTH, 1);

/** Scales a layout that was drawn for a screen of 375 by 667 points. New ones fit any width by themselves. */
export const ScreenRatio = {
  OS: isIOS ? 'ios' : 'android',
  IPHONE6_WIDTH,
  IPHONE6_HEIGHT,
  STANDARD_WIDTH: screen.width,
  STANDARD_HEIGHT: screen.height,
  WIDTH_RATIO: screen.width / IPHONE6_WIDTH,
  HEIGHT_RATIO,
  culHeight: (height: number) => Math.round(HEIGHT_RATIO * height),
};
