import { RelateCustomer } from '../../business/customers/search/RelateCustomer';
import { globalToast } from '../../core/toast';
import { Page } from '../../widgets/page/Page';
import type { SamplesProps } from '../Samples';

/** Looks as in the sheet of a viewing plan. */
export const RelateCustomerSample = ({ title }: SamplesProps) => (
  <Page title={title}>
    <RelateCustomer
      intentionType="NORMAL"
      requirementTypeEnum="GARDEN"
      onRelate={({ linkManName, customerDemand }) => globalToast.show(`${linkManName}：${customerDemand}`)}
    />
  </Page>
);
