/**
 * In a browser, a view with gestures can't be scrolled by touch. With this mark it
 * still scrolls up and down, by the styles in `public/index.html`. For gestures
 * that take only sideways moves or a finger that rests first.
 */
export const scrollsByTouch = { dataSet: { scrolls: '' } };
/** The same for a view that has such gestures further inside. */
export const scrollsByTouchWithin = { dataSet: { scrolls: 'within' } };
