/*
 * Sets up the shared house tabs for the page type "myHouse", leaving out shared offices and
 * keeping two of the search kinds.
 */
import { houseTypeTabs, searchKinds } from '../domain/houses/houseTypeTabs';
import { Page } from '../widgets/page/Page';
import { HouseTabs } from './lists/tabs/HouseTabs';

const tabs = houseTypeTabs.filter(({ leaseTypeEnum }) => leaseTypeEnum !== 'SHARE');
const kinds = searchKinds.filter(({ value }) => ['GARDEN_NAME', 'ROOM_NO'].includes(value));

/** The houses for which the broker holds a role. */
export const MyHouse = () => (
  <Page title="我的角色">
    <HouseTabs pageType="myHouse" tabs={tabs} selectData={kinds} />
  </Page>
);
