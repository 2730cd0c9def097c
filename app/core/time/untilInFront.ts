import { AppState } from 'react-native';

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
