import { isAndroid } from '../../../core/native/platform';
import { watchForLeaving } from '../../../core/time/untilInFront';

/** Whether he has seen the camera, album or list of files that was asked for last: it covers the app. */
let hasCome = () => true;

/**
 * An Android's camera or album may open slowly, or only once the phone has read what was picked before. A second one
 * that he asks for meanwhile would open above it, and the first one's photos would never arrive; a second list of files
 * would fail. So neither gets a turn: nothing is returned for it. Call what is returned for the first one when that has
 * answered.
 */
export function takePickerTurn() {
  if (!hasCome()) return;
  const comes = watchForLeaving();
  if (isAndroid) hasCome = comes;
  return () => {
    if (hasCome === comes) hasCome = () => true;
  };
}
