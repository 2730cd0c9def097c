/*
 * Sets up the shared house tabs for the page type "invalidHouse", with fewer tabs and search kinds
 * than the full lists offer, and reports the visit once when the page opens.
 */
import { useEffect } from 'react';

import { sendBuryingPointAndSave } from '../core/usage';
import { houseTypeTabs, searchKinds } from '../domain/houses/houseTypeTabs';
import { Page } from '../widgets/page/Page';
import { HouseTabs } from './lists/tabs/HouseTabs';

/**
 * Drops the shops and also tabs without an actualUseEnum.
 */
const tabs = houseTypeTabs.filter(({ actualUseEnum }) => actualUseEnum && actualUseEnum !== 'SHOP');
const kinds = searchKinds.filter(({ value }) => ['GARDEN_NAME', 'COMPANY_NAME', 'ROOM_NO'].includes(value));

/** The data pool: houses whose data were found to be wrong. */
export function InvalidHouse() {
  useEffect(() => sendBuryingPointAndSave('ROOM', 'DATA_DISK', 'ENTER_ROOM_LIST'), []);

  return (
    <Page title="数据盘">
      <HouseTabs pageType="invalidHouse" tabs={tabs} selectData={kinds} from="数据盘" />
    </Page>
  );
}
