/*
 * Draws the two tabs above the claim lists, the first of which also holds the region filter. The
 * parent owns the chosen position, and this bar only passes it to the panel and reports changes.
 */
import type { FilterOption } from '../../domain/filters/FilterOption';
import { DropdownFilterBar, TabPane } from '../../widgets/filters/bar/DropdownFilterBar';
import { AreaRequests } from '../../widgets/filters/places/AreaRequests';
import { PositionPanel } from '../../widgets/filters/places/PositionPanel';
import type { TabBarProps } from '../../widgets/page/tabs/SearchTabBar';

type Props = TabBarProps & {
  /** Height of everything below the page's title. */
  height: number;
  position: FilterOption;
  onPosition: (position: FilterOption) => void;
};

/**
 * Kept outside the component, so the panel gets the same function on each render.
 */
const areas = (regionId: string) => AreaRequests.getSquanData(regionId, true);

/** The tabs of `RentDropGardenTabs`. A second tap on the first one opens a filter for regions. */
export function PutRoomTabBar({ tabs, activeTab, goToPage, height, position, onPosition }: Props) {
  // The order is fixed: the first tab is page 0 and the second page 1. While page 0 is active the
  // first tab gets no goToPage, so a tap there is left to the filter.
  const [waiting, claimed] = tabs;
  return (
    <DropdownFilterBar height={height} inset={50} navActionText={{ [tabs[activeTab]]: tabs[activeTab] }}>
      <TabPane index={waiting} tab={waiting} goToPage={activeTab ? () => goToPage(0) : undefined}>
        <PositionPanel hasKinds={false} areas={areas} value={position} onChange={onPosition} />
      </TabPane>
      <TabPane index={claimed} tab={claimed} isPlain goToPage={() => goToPage(1)} />
    </DropdownFilterBar>
  );
}
