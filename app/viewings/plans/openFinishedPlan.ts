import { closeRoute, navigationRef, replaceRoute } from '../../core/navigation/navigation';
import { allowLeaving } from '../../widgets/forms/leaving/leaving';

/** Closes the screens in which a plan was made, from the one with the key `beginning`, and shows the plan. */
export function openFinishedPlan(beginning: string, orderId: string) {
  allowLeaving(beginning);
  const routes = navigationRef.getRootState()?.routes ?? [];
  const before = routes[routes.findIndex(({ key }) => key === beginning) - 1];
  const isItsPage =
    before?.name === 'GenerateViewingPlan' && (before.params as { orderId?: string })?.orderId === orderId;
  if (isItsPage) closeRoute(routes.at(-1)!.key, beginning);
  else replaceRoute(beginning, 'GenerateViewingPlan', { orderId });
}
