import { closeRoute, navigationRef } from '../core/navigation/navigation';

const beginnings = ['PosterList', 'PuzzleList'];

/** Closes the screen with this key and those in which the sharing began. */
export function leaveSharing(routeKey: string) {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const here = routes.findIndex(({ key }) => key === routeKey);
  // WeChat may answer long after the broker has left.
  if (here < 0) return;
  const beginning = routes.slice(0, here).findLast(({ name }) => beginnings.includes(name));
  closeRoute(routeKey, beginning?.key);
}
