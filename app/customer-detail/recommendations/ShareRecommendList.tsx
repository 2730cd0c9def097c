import { OutletListRow } from '../../business/houses/rows/OutletListRow';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { ListView } from '../../widgets/lists/ListView';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';

/** Shows the shared offices that the customer's page has already loaded. */
export const ShareRecommendList = ({ route }: ScreenProps<'ShareRecommendList'>) => (
  <Page title="推荐配盘">
    <ListView
      rows={route.params.data2 ?? []}
      rowKey="id"
      separator
      renderRow={(outlet) => <OutletListRow item={outlet} />}
      empty={<StatusView status="no-data-found" />}
    />
  </Page>
);
