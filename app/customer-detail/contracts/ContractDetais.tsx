/*
 * Shows the contracts that belong to one order. The ids come from the server or, until it has
 * answered, from the route, and each id becomes a `ContractPage` that loads its own details. One
 * contract fills the page, several get tabs, and none leaves a status view.
 */
import { useState } from 'react';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { useRecord } from '../../widgets/details/useRecord';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { ContractPage } from './ContractPage';

/**
 * Numbers the tabs up to ten. The eleventh has place 10, finds no numeral here and is called 合同11.
 */
const NUMERALS = '一二三四五六七八九十';

/** The contracts of the deals with a customer. */
export function ContractDetais({ route: { params } }: ScreenProps<'ContractDetais'>) {
  const contracts = useRecord('/security/contract/contract/queryContractDetail', { id: params.orderId });
  // `undefined` means no answer yet, so the ids from the route stand in. A `null` answer means
  // there are no contracts and replaces them with an empty list.
  const ids = contracts.record === undefined ? params.contractTabList : (contracts.record ?? []);
  const [index, setIndex] = useState(0);

  return (
    <Page title="合同信息">
      {!ids?.length ? (
        <StatusView
          loading={contracts.isLoading}
          status={contracts.status || 'no-data-found'}
          onRetry={contracts.retry}
        />
      ) : ids.length === 1 ? (
        <ContractPage id={ids[0]} />
      ) : (
        <PagedTabs
          tabs={ids.map((_, place) => `合同${NUMERALS[place] ?? place + 1}`)}
          index={index}
          onIndexChange={setIndex}
        >
          {ids.map((id) => (
            <ContractPage key={id} id={id} />
          ))}
        </PagedTabs>
      )}
    </Page>
  );
}
