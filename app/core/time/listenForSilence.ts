import { AppState } from 'react-native';

const open = new Set<() => void>();
let isAway = false;

AppState.addEventListener('change', (state) => {
  isAway = state !== 'active';
  if (!isAway) open.forEach((hear) => hear());
});

/**
 * Calls `tell` once nothing has been heard for so long. A phone sleeps while the broker is in another app, and with it
 * whatever he waits for: the time begins anew when he returns.
 */
export function listenForSilence(longest: number, tell: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  // What was due meanwhile may ring before the app knows that it is back.
  const ring = () => !isAway && tell();
  function hear() {
    clearTimeout(timer);
    if (open.has(hear)) timer = setTimeout(ring, longest);
  }
  open.add(hear);
  hear();
  return {
    hear,
    end() {
      open.delete(hear);
      clearTimeout(timer);
    },
  };
}
