import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { Page } from '../../widgets/page/Page';
import { OrderFollowUps } from './OrderFollowUps';

export const FollowList = ({ route }: ScreenProps<'FollowList'>) => (
  <Page title="跟进详情">
    <OrderFollowUps orderId={route.params.orderId} />
  </Page>
);
