/*
 * Shows the viewings of one order on a page of their own. It leaves isPreview at false, so the
 * list loads 20 to a page and offers no button for all.
 */
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { Page } from '../../widgets/page/Page';
import { CustomerViewings } from './CustomerViewings';

export const BandLookList = ({ route }: ScreenProps<'BandLookList'>) => (
  <Page title="带看列表">
    <CustomerViewings order={route.params.orderDetail} />
  </Page>
);
