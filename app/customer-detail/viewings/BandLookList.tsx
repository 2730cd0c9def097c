import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { Page } from '../../widgets/page/Page';
import { OrderViewings } from './OrderViewings';

export const BandLookList = ({ route }: ScreenProps<'BandLookList'>) => (
  <Page title="带看列表">
    <OrderViewings order={route.params.orderDetail} />
  </Page>
);
