/*
 * Turns the first five house types into tabs, each with its filter and the path for its lease
 * type.
 */
import { APIS } from '../../core/http/apis';
import { houseTypeTabs } from '../../domain/houses/houseTypeTabs';

const paths = { RENT: APIS.pageQueryRoomIm, SALE: APIS.pageSaleRoomIm, SHARE: APIS.pageQueryShareRoomIm };

/** Offices, shared offices and shops. */
export const chatKinds = houseTypeTabs.slice(0, 5).map(({ tabLabel, leaseTypeEnum, actualUseEnum }) => ({
  label: tabLabel,
  kind: { leaseTypeEnum, actualUseEnum },
  path: paths[leaseTypeEnum],
}));
