import { practicePhone } from '../../../phone/practicePhone';
import { callsTo } from '../native/calls';
import { answerBackKey, answerEscape } from './hardwareBackHandlers';

export { useHardwareBack, useLeavingBack } from './hardwareBackHandlers';

const SPARE = 'spare';
let isOpen = true;

/** Closes the app; the page itself stays. */
export function leaveApp() {
  isOpen = false;
  callsTo(practicePhone).fire('leaveApp');
}

export function pressBackKey() {
  // As on a phone, an open window gets the key and the screens below it don't.
  const isCovered = !!document.querySelector('[aria-modal="true"][role="dialog"]');
  if (isCovered) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  else answerBackKey(leaveApp);
}

// The browser's back button leaves a page without history. So it gets an entry to spare, and returns to it after
// each press for as long as the app is open. It waits for the first touch, as browsers skip what came before.
const touches = ['pointerdown', 'keydown'];
function addSpareEntry() {
  for (const touch of touches) window.removeEventListener(touch, addSpareEntry, true);
  if (window.history.state !== SPARE) window.history.pushState(SPARE, '');
}
for (const touch of touches) window.addEventListener(touch, addSpareEntry, true);

window.addEventListener('popstate', ({ state }) => {
  if (state === SPARE) return;
  pressBackKey();
  if (isOpen) window.history.forward();
});

// Open windows hear Escape first, and don't pass it on. In the middle of a Chinese word it only drops that.
let isWriting = false;
window.addEventListener('keydown', ({ isComposing }) => void (isWriting = isComposing), true);
window.addEventListener('keyup', (event) => isWriting && event.isTrusted && event.stopPropagation(), true);
window.addEventListener('keyup', ({ key }) => key === 'Escape' && answerEscape());
