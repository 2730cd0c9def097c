/*
 * Plays one narrow order of events for useScreens: a screen is requested after another has
 * arrived, but before the timer set by that arrival has run. The request has to survive that timer
 * and be opened once its own screen is there.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { navigationRef } from '../core/navigation/navigation';
import type { RouteTable } from '../routes';
import { useScreens } from './useScreens';

let arrive: (name: string) => void;
let complete: () => void;
jest.mock('../routes', () => ({
  fetchScreens: (tell: (screens: RouteTable) => void) =>
    new Promise<boolean>((done) => {
      // Each fetch replaces both functions, also the one that the request for "AddKey" starts.
      arrive = (name) => tell({ [name]: { screen: () => null, hasSwipeBack: false } });
      complete = () => done(true);
    }),
}));

it('opens a screen that is requested at the moment in which others arrive', async () => {
  const open = jest.spyOn(navigationRef, 'dispatch').mockImplementation(() => {});
  // The navigator knows only "TabHome", so the hook takes "AddKey" for missing and keeps the
  // action.
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routeNames: ['TabHome'] } as never);
  const { result } = await renderHook(useScreens);
  await waitFor(() => expect(arrive).toBeTruthy());

  jest.useFakeTimers();
  await act(async () => arrive('Setting'));
  const action = { type: 'NAVIGATE', payload: { name: 'AddKey' } };
  // Both steps share one act, so the timer still sees the empty list of the last render. Clearing
  // the whole list there would lose the new action.
  await act(async () => {
    result.current.onUnhandledAction(action);
    // Runs the timer of the actions that waited for "Setting" before the next render.
    jest.runOnlyPendingTimers();
  });
  expect(open).not.toHaveBeenCalled();

  await act(async () => arrive('AddKey'));
  await act(async () => complete());
  await act(async () => jest.runOnlyPendingTimers());
  expect(open.mock.calls).toEqual([[action]]);
  expect(result.current.isWaiting).toBe(false);
  jest.useRealTimers();
});
