import { RelateCustomer } from '../../business/customers/search/RelateCustomer';
import { globalToast } from '../../core/toast';
import { Page } from '../../widgets/page/Page';
import type { SamplesProps } from '../Samples';

/** As the sheet of a viewing plan holds it. */
export const RelateCustomerSample = ({ title }: SamplesProps) => (
  <Page title={title}>
    <RelateCustomer
      intentionType="NORMAL"
      requirementTypeEnum="GARDEN"
      onRelate={({ linkManName, customerDemand }) => globalToast.show(`${linkManName}：${customerDemand}`)}
    />
  </Page>
);
