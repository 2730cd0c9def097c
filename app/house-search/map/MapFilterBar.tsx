/*
 * Offers position, price, area and further filters above the map, plus a search for a place. Three
 * panels open in the bar, while the further filters and the search open pages of their own.
 */
import { openPicker } from '../../core/navigation/openPicker';
import type { HouseKind } from '../../domain/houses/houseTypeTabs';
import { DropdownFilterBar, TabPane } from '../../widgets/filters/bar/DropdownFilterBar';
import { PositionPanel } from '../../widgets/filters/places/PositionPanel';
import { AreaRangePanel } from '../../widgets/filters/ranges/AreaRangePanel';
import { PriceRangePanel } from '../../widgets/filters/ranges/PriceRangePanel';
import type { MapFilters } from './useMapFilters';

/**
 * The parent owns the filters and the bar only reads and changes them through `panel`.
 */
type Props = {
  kind: HouseKind;
  /** Height of the map, including this bar. */
  height: number;
  filters: MapFilters;
  onSearch: () => void;
};

export function MapFilterBar({ kind, height, filters, onSearch }: Props) {
  // `panel` gives the value and the change handler for one filter by its name, so they can be
  // spread into a panel or used by hand, as below.
  const { panel, labels, isDrawing } = filters;

  // The page returns the whole set of further filters. An empty object gives an empty label, and
  // one with at least one key gives '多选', however many there are.
  function openMore() {
    const { value, onChange } = panel('more');
    openPicker('SelectMorePage', { ...kind, pageType: 'house', value }, (more) =>
      onChange(more, Object.keys(more).length ? '多选' : ''),
    );
  }

  return (
    <DropdownFilterBar height={height} navActionText={labels} inset={isDrawing ? 30 : 0}>
      {/* An area drawn on the map replaces the position. */}
      {!isDrawing && (
        <TabPane index="position" tab="位置">
          <PositionPanel unlimited {...panel('position')} />
        </TabPane>
      )}
      <TabPane index="price" tab="价格">
        <PriceRangePanel leaseTypeEnum={kind.leaseTypeEnum} {...panel('price')} />
      </TabPane>
      <TabPane index="area" tab="面积">
        <AreaRangePanel {...panel('area')} />
      </TabPane>
      <TabPane index="more" tab="更多" goToPage={openMore} />
      {!isDrawing && <TabPane index="search" tab="搜索地点" iconName="sousuo" goToPage={onSearch} />}
    </DropdownFilterBar>
  );
}
