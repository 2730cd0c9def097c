/*
 * Shows a page with two tabs, each filled by an AssistantTab that gets the address of its types,
 * the address of its records and a function that draws one record. The chosen tab is state of this
 * component, and PagedTabs reports a change through setIndex.
 */
import { useState } from 'react';

import { Page } from '../../widgets/page/Page';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { AssistantTab } from './AssistantTab';
import { PosterCell } from './PosterCell';
import { QuotationCell } from './QuotationCell';

/**
 * The titles stand in the same order as the children of PagedTabs: posters first, texts second.
 */
const tabs = ['获客海报', '文案精选'];

/** Pictures and texts for the broker's posts in his moments. */
export function AssistantTabs() {
  const [index, setIndex] = useState(0);
  return (
    <Page title="朋友圈助手">
      <PagedTabs tabs={tabs} index={index} onIndexChange={setIndex}>
        <AssistantTab
          typesPath="/openapi/combo/enums/queryPosterTypeEnum"
          path="/security/moments/pagePoster"
          pageSize={20}
          columns={2}
          draw={(poster) => <PosterCell poster={poster} />}
        />
        <AssistantTab
          typesPath="/openapi/combo/enums/queryQuotationTypeEnum"
          path="/security/moments/pageQuotation"
          draw={(quotation) => <QuotationCell quotation={quotation} />}
        />
      </PagedTabs>
    </Page>
  );
}
