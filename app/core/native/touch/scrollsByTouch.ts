/**
 * Gestures keep a browser from scrolling under the finger. A view with this mark, whose gesture takes only sideways
 * moves or a finger that rests first, still scrolls up and down. The page's own styles see to it.
 */
export const scrollsByTouch = { dataSet: { scrolls: '' } };
/** For views with gestures further inside, too */
export const scrollsByTouchWithin = { dataSet: { scrolls: 'within' } };
