import { AppState, type AppStateStatus } from 'react-native';

/** Who listens no more isn't told: it would start again. */
function tell(state: AppStateStatus) {
  const { calls, results } = jest.mocked(AppState.addEventListener).mock;
  const isHeard = (call: number) => !jest.mocked(results[call].value.remove).mock.calls.length;
  calls.forEach(([, hear], call) => isHeard(call) && hear(state));
}

/** The broker comes back to the app, as after a call. */
export const returnToApp = () => tell('active');

/** An Android's album or camera covers the app, and goes again. Its photos may still have to be read. */
export function visitPicker() {
  tell('background');
  tell('active');
}
