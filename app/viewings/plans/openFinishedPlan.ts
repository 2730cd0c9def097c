import { closeRoute, navigationRef, replaceRoute } from '../../core/navigation/navigation';
import { allowLeaving } from '../../widgets/forms/leaving/leaving';

/** Shows a plan in place of the screens where it was put together, the first of which has this key. */
export function openFinishedPlan(beginning: string, orderId: string) {
  allowLeaving(beginning);
  const routes = navigationRef.getRootState()?.routes ?? [];
  const before = routes[routes.findIndex(({ key }) => key === beginning) - 1];
  const isItsPage =
    before?.name === 'GenerateViewingPlan' && (before.params as { orderId?: string })?.orderId === orderId;
  if (isItsPage) closeRoute(routes.at(-1)!.key, beginning);
  else replaceRoute(beginning, 'GenerateViewingPlan', { orderId });
}
