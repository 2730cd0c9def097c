import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { Page } from '../../widgets/page/Page';
import { OrderFollowUps } from './OrderFollowUps';

/** All that was ever written about a customer. */
export const FollowList = ({ route }: ScreenProps<'FollowList'>) => (
  <Page title="跟进详情">
    <OrderFollowUps orderId={route.params.orderId} />
  </Page>
);
