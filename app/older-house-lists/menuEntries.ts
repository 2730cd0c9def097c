/*
 * Defines the menu entries that lead from one older house list to another or to the form for a new
 * house. Two small builders make the entries, and the finished menus are looked up by lease. An
 * entry carries its own open function, so the code that shows a menu needs to know nothing about
 * routes or parameters.
 */
import { push } from '../core/navigation/navigation';
import type { IconName } from '../core/theme/iconGlyphs';
import type { HouseLease } from '../domain/houses/houses';
import type { Right } from '../domain/rights';

/** An entry of the menu from one of these lists to another. */
export type HouseMenuEntry = {
  /** The route name of the screen that it opens. */
  value: string;
  label: string;
  icon: IconName;
  /**
   * Plain data that neither builder looks at. One right may stand on several entries, as
   * INVALID_DATA_SELECT does in both menus.
   */
  right: Right;
  open: () => void;
};

const addHouse = (leaseType: HouseLease, right: Right): HouseMenuEntry => ({
  value: 'AddHouse',
  label: '新增房源',
  icon: 'zengjia',
  right,
  // The form is the same route for both leases; leaseType is what tells them apart.
  open: () => push('AddHouse', { pageType: 'add', leaseType, title: '新增房源' }),
});

/**
 * The value serves both as the entry's identity and as the route to push, so it can't be renamed
 * without the route.
 */
const list = (value: ListName, label: string, icon: IconName, right: Right): HouseMenuEntry => ({
  value,
  label,
  icon,
  right,
  open: () => push(value),
});

/**
 * Limits list() to these route names, so that a misspelt one fails the type check instead of the
 * navigation.
 */
type ListName =
  | 'RentGardenTabs'
  | 'RentInvalidGardenTabs'
  | 'RentResignationGardenTabs'
  | 'RentDropGardenTabs'
  | 'RentInvalidDataTabs'
  | 'SellListTabs'
  | 'SellInvalidTabs'
  | 'SellResignationTabs'
  | 'SaleInvalidDataTabs';

/**
 * The record type demands a menu for each lease. Only the rent menu has an entry for 投放房源.
 */
export const houseMenu: Record<HouseLease, HouseMenuEntry[]> = {
  RENT: [
    addHouse('RENT', 'KIV_ROOM_EXPAND_ADD'),
    list('RentGardenTabs', '在租房源', 'yuechi', 'KIV_ROOM_SELECT'),
    list('RentInvalidGardenTabs', '无效房源', 'bohui', 'KIV_ROOM_INVALID_SELECT'),
    list('RentResignationGardenTabs', '认领房源', 'lizhi', 'KIV_ROOM_QUIT_SELECT'),
    list('RentDropGardenTabs', '投放房源', 'jingjirenAPPicon-02', 'KIV_PUT_ROOM_SELECT'),
    list('RentInvalidDataTabs', '数据盘', 'shujupan', 'INVALID_DATA_SELECT'),
  ],
  SALE: [
    addHouse('SALE', 'KIV_SALE_ROOM_ADD'),
    list('SellListTabs', '在售房源', 'yuechi', 'KIV_SALE_ROOM_SELECT'),
    list('SellInvalidTabs', '无效房源', 'bohui', 'KIV_SALE_INVALID_ROOM_SELECT'),
    list('SellResignationTabs', '认领房源', 'lizhi', 'KIV_SALE_QUIT_ROOM_SELECT'),
    list('SaleInvalidDataTabs', '数据盘', 'shujupan', 'INVALID_DATA_SELECT'),
  ],
};
