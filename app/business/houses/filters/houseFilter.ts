import type { FilterOption } from '../../../domain/filters/FilterOption';
import type { RoomSort } from '../../../domain/filters/sorts';
import type { ShareRoomType } from '../../../domain/houses/houseRecords';
import type { roomStatusFilters } from '../../../domain/houses/houses';
import type { FilterValues } from '../../../widgets/filters/more/sectionRules';
import type { PriceChoice } from '../../../widgets/filters/ranges/PriceRangePanel';
import type { Bound, RangeChoice } from '../../../widgets/filters/ranges/rangeRules';

export type HousePageType = 'house' | 'myHouse' | 'invalidHouse';

export type RoomStatusFilter = keyof typeof roomStatusFilters;

/** The chosen kind and size of shared offices. */
export type ShareTypes = {
  type?: ShareRoomType;
  /** The unit of a made-to-order space: "2" seats, "3" ㎡. */
  amountType?: '' | '2' | '3';
  minAmount?: Bound;
  maxAmount?: Bound;
  patternOffice?: string;
};

/** The broker's choices in the filter bar, by its tabs. `houseQuery` turns them into a query. */
export type HouseFilter = {
  position: FilterOption;
  price: PriceChoice;
  area: RangeChoice<'area'>;
  types: ShareTypes;
  /** By field. The page "更多" and the quick chips share these. */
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
