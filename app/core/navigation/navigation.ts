import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  StackActions,
} from '@react-navigation/native';

import { takeTap } from '../native/touch/doubleTaps';
import { hideKeyboard } from '../typing/hideKeyboard';

/** All screens with their parameters; `app/routes.ts` joins them from the areas. */
export type Routes = Pick<ReactNavigation.RootParamList, keyof ReactNavigation.RootParamList>;
export type RouteName = keyof Routes;
type Params<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]];

/** For code outside of screens. */
export const navigationRef = createNavigationContainerRef<Routes>();

/** Acts at once, or as soon as the first screen is there. */
export function whenReady(act: () => void) {
  if (navigationRef.isReady()) return act();
  const stop = navigationRef.addListener('ready', () => {
    stop();
    act();
  });
}

/** Returns to the open screen of that name, or opens it. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
  const stack = navigationRef.isReady() && navigationRef.getRootState();
  if (!stack) return;
  // "CustomerList" is a tab and also a screen of the stack. Here the screen is meant.
  const target = stack.routeNames.includes(name) ? stack.key : undefined;
  hideKeyboard();
  navigationRef.dispatch({ ...CommonActions.navigate(name, params, { pop: true }), target });
}

/** Always opens a new screen, also above another of the same name. A double tap opens one. */
export function push<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
  if (!navigationRef.isReady() || !takeTap()) return;
  hideKeyboard();
  navigationRef.dispatch(StackActions.push(name, params));
}

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** Whether a screen of that name stands anywhere in the stack. */
export const isOpen = (name: RouteName) =>
  navigationRef.isReady() && !!navigationRef.getRootState()?.routes.some((route) => route.name === name);

/** Closes every screen and starts again from this one. */
export function resetTo(name: RouteName) {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index: 0, routes: [{ name }] });
}

/** Closes the screen with this key and all above it, and opens another one in their place. */
export function replaceRoute<Name extends RouteName>(key: string, name: Name, ...[params]: Params<Name>) {
  const state = navigationRef.getRootState();
  const index = state?.routes.findIndex((route) => route.key === key) ?? -1;
  if (!state || index < 0) return push<RouteName>(name, params as never);
  const routes = [...state.routes.slice(0, index), { name, params }];
  navigationRef.dispatch({
    ...CommonActions.reset({ ...state, routes, index } as never),
    target: state.key,
  });
}

/**
 * Closes the screen with this key, and those below it down to `first`. Screens
 * that a notification has opened above it stay.
 */
export function closeRoute(key: string, first = key) {
  const state = navigationRef.getRootState();
  const place = (wanted: string) => state?.routes.findIndex((route) => route.key === wanted) ?? -1;
  const [bottom, top] = [place(first), place(key)];
  if (!state || bottom <= 0 || top < bottom) return;
  const isInFront = top === state.routes.length - 1;
  const payload = { count: top - bottom + 1, isClosing: true };
  const source = isInFront ? undefined : key;
  navigationRef.dispatch({ ...StackActions.pop(), payload, target: state.key, source });
}

/** Whether screens close by `closeRoute`: the app is done with them, so no form asks before. */
export const isClosing = ({ payload }: NavigationAction) => !!payload && 'isClosing' in payload;
