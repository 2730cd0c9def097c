import type { HousePageType } from '../../../business/houses/filters/houseFilter';
import { navigate } from '../../../core/navigation/navigation';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';

const screens = { house: 'NewHouse', myHouse: 'MyHouse', invalidHouse: 'InvalidHouse' } as const;

/**
 * Shows the house lists of that page type with the tab of these houses, and closes the screens above them.
 */
export const openHouseTab = (pageType: HousePageType, { leaseTypeEnum, actualUseEnum }: HouseKind) =>
  navigate(screens[pageType], { leaseTypeEnum, actualUseEnum });
