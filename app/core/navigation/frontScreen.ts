import type { NavigationState, PartialState } from '@react-navigation/native';

import { navigationRef, type RouteName } from './navigation';
import { onSwipe, uncoveredBy } from './swipedBack';

type State = NavigationState | PartialState<NavigationState>;

const stack = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** The keys of the screen in front and, if it has tabs, of the open tab. */
function frontKeysIn(state: State | undefined): string[] {
  const last = state?.routes[state.index ?? state.routes.length - 1];
  const uncovered = uncoveredBy(last?.key);
  const route = state?.routes.find(({ key }) => key && key === uncovered) ?? last;
  return route?.key ? [route.key, ...frontKeysIn(route.state)] : [];
}

/** The key of the screen or tab that the broker sees. */
export const frontScreen = () => frontKeysIn(stack()).at(-1);

export const isInFront = (key: string) => frontKeysIn(stack()).includes(key);

/** Calls `changed` whenever another screen may have come to the front. */
export function onFront(changed: () => void) {
  const stops = [navigationRef.addListener('state', changed), onSwipe(changed)];
  return () => stops.forEach((stop) => stop());
}

/** The name of the screen in front, whichever of its tabs is open. */
export const frontName = () => stack()?.routes.at(-1)?.name;

/** Whether the screen in front has this name and shows the record with this id. With `below` 1, the one right behind it. */
export function isRecordInFront(name: RouteName, id: string, below = 0) {
  const route = stack()?.routes.at(-1 - below);
  return route?.name === name && Object.values(route.params ?? {}).includes(id);
}

/**
 * Whether no other screen of the same name lies above. Events of the phone reach
 * all of them but are meant for the upper one.
 */
export function isUppermost({ key, name }: { key: string; name: string }) {
  return stack()?.routes.findLast((route) => route.name === name)?.key === key;
}

const isIn = (state: State | undefined, key: string): boolean =>
  !!state?.routes.some((route) => route.key === key || isIn(route.state, key));

/** Whether the screen is still there, in front or behind others. */
export const isStillOpen = (key: string) => isIn(stack(), key);

/**
 * Calls `act` once the screen that is now opening has left the stack, whoever closes it. A parameter that only this one
 * has tells it from others. Returns the function that stops watching.
 */
export function whenClosed(parameter: string, value: unknown, act: () => void) {
  const isThere = () => stack()?.routes.some(({ params }) => Object(params)[parameter] === value);
  // At the app's start it may open late.
  let wasThere = false;
  const stop = navigationRef.addListener('state', () => {
    if (isThere()) wasThere = true;
    else if (wasThere) {
      stop();
      act();
    }
  });
  return stop;
}

/** Whether a picker lies above this screen, which has opened it. */
function hasPicker(key: string) {
  const routes = stack()?.routes ?? [];
  const above = routes[routes.findIndex((route) => route.key === key) + 1];
  return !!above && isStillOpen(key) && 'event' in (above.params ?? {});
}

/**
 * Settles when this screen waits for no picker: its answer is based on what stood there when it was opened.
 */
export function pickersClosed(key: string) {
  return new Promise<void>((goOn) => {
    if (!hasPicker(key)) return goOn();
    const stop = navigationRef.addListener('state', () => {
      if (hasPicker(key)) return;
      stop();
      // Some answer right after they have closed.
      setTimeout(goOn);
    });
  });
}

/**
 * Settles when the broker is back on this screen, so that no question about it
 * opens over another one. If he closes the screen, it never settles.
 */
export function backAt(key: string | undefined) {
  return new Promise<void>((goOn) => {
    if (!key || !navigationRef.isReady() || isInFront(key)) return goOn();
    const stop = onFront(() => {
      const isBack = isInFront(key);
      if (isBack || !isStillOpen(key)) stop();
      if (isBack) goOn();
    });
  });
}
