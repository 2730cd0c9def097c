import type { NavigationState, PartialState } from '@react-navigation/native';

import { navigationRef, type RouteName } from './navigation';

type State = NavigationState | PartialState<NavigationState>;

const stack = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** The screen in front, and the tab of it. */
function seenIn(state: State | undefined): string[] {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route?.key ? [route.key, ...seenIn(route.state)] : [];
}

/** The key of what the broker sees. */
export const frontScreen = () => seenIn(stack()).at(-1);

export const isInFront = (key: string) => seenIn(stack()).includes(key);

/** Whether the broker has the record with this id before him, on the screen of that name. */
export function isRecordInFront(name: RouteName, id: string) {
  const front = stack()?.routes.at(-1);
  return front?.name === name && Object.values(front.params ?? {}).includes(id);
}

/** A screen may be open several times, and what the phone reports is for the upper one. */
export function isUppermost({ key, name }: { key: string; name: string }) {
  return stack()?.routes.findLast((route) => route.name === name)?.key === key;
}

const isIn = (state: State | undefined, key: string): boolean =>
  !!state?.routes.some((route) => route.key === key || isIn(route.state, key));

/** Whether the screen is still there, in front or behind others. */
export const isStillOpen = (key: string) => isIn(stack(), key);

/**
 * Waits until the broker sees this screen again, before he is asked something about it. Once he has closed it, the
 * waiting never ends: nobody is left to ask.
 */
export function backAt(key: string | undefined) {
  return new Promise<void>((goOn) => {
    if (!key || !navigationRef.isReady() || isInFront(key)) return goOn();
    const stop = navigationRef.addListener('state', () => {
      const isBack = isInFront(key);
      if (isBack || !isStillOpen(key)) stop();
      if (isBack) goOn();
    });
  });
}
