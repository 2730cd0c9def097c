import { AppState } from 'react-native';

import { pause } from './timers';

/** Waits while the broker is in another app. */
export const untilInFront = () =>
  new Promise<void>((done) => {
    if (AppState.currentState !== 'background') return done();
    const coming = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      coming.remove();
      done();
    });
  });

let isAway = false;
let leavings = 0;
AppState.addEventListener('change', (state) => {
  isAway = state === 'background';
  if (isAway) leavings++;
});

/** Returns a function that tells whether he has been in another app since, also if he already was. */
export function watchForLeaving() {
  const earlier = isAway ? leavings - 1 : leavings;
  return () => leavings !== earlier;
}

/** Waits until he has been in the app for so long (in ms) without leaving it. */
export async function untilInFrontFor(time: number) {
  let hasLeft: () => boolean;
  do {
    await untilInFront();
    hasLeft = watchForLeaving();
    await pause(time);
  } while (hasLeft());
}
