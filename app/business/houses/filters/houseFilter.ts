import type { FilterOption } from '../../../domain/filters/FilterOption';
import type { RoomSort } from '../../../domain/filters/sorts';
import type { ShareRoomType } from '../../../domain/houses/houseRecords';
import type { roomStatusFilters } from '../../../domain/houses/houses';
import type { FilterValues } from '../../../widgets/filters/more/sectionRules';
import type { PriceChoice } from '../../../widgets/filters/ranges/PriceRangePanel';
import type { Bound, RangeChoice } from '../../../widgets/filters/ranges/rangeRules';

export type HousePageType = 'house' | 'myHouse' | 'invalidHouse';

export type RoomStatusFilter = keyof typeof roomStatusFilters;

/** What kind of shared office is wanted. */
export type ShareTypes = {
  type?: ShareRoomType;
  /** For a space made to order: "2" counts seats, "3" counts ㎡. */
  amountType?: '' | '2' | '3';
  minAmount?: Bound;
  maxAmount?: Bound;
  patternOffice?: string;
};

/** What the broker chose in the filter bar, by its tabs and as its panels keep it. `houseQuery` translates. */
export type HouseFilter = {
  position: FilterOption;
  price: PriceChoice;
  area: RangeChoice<'area'>;
  types: ShareTypes;
  /** By field: the page "更多" and the quick chips share it. */
  more: FilterValues;
  roomKivSortEnum: RoomSort;
};

export const noFilter: HouseFilter = {
  position: { value: 'quyu', label: '' },
  price: {},
  area: {},
  types: {},
  more: {},
  roomKivSortEnum: 'DEFAULT_SORT',
};
