import { AppState } from 'react-native';

/** The broker comes back to the app, as after a call. Who listens no more isn't told: it would start again. */
export function returnToApp() {
  const { calls, results } = jest.mocked(AppState.addEventListener).mock;
  const isHeard = (call: number) => !jest.mocked(results[call].value.remove).mock.calls.length;
  calls.forEach(([, hear], call) => isHeard(call) && hear('active'));
}
