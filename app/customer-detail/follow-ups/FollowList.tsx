/*
 * The full list of follow-ups as a screen; without `isPreview` it shows the count and loads pages
 * of 30.
 */
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { Page } from '../../widgets/page/Page';
import { CustomerFollowUps } from './CustomerFollowUps';

export const FollowList = ({ route }: ScreenProps<'FollowList'>) => (
  <Page title="跟进详情">
    <CustomerFollowUps orderId={route.params.orderId} />
  </Page>
);
